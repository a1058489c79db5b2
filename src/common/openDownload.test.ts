import { files } from '@/platform/files';

import { openDownload } from './openDownload';

const server = jest.spyOn(globalThis, 'fetch');
const viewer = jest.spyOn(files, 'open');

test('a recording opens once it is whole, and from then on without a connection', async () => {
  const address = 'https://files.example.org/answers/q1u5.mp3';
  viewer.mockResolvedValue();
  server.mockResolvedValueOnce(new Response('half', { status: 500 }));
  await openDownload(address);
  expect(viewer).not.toHaveBeenCalled();

  server.mockResolvedValueOnce(new Response('sound'));
  await openDownload(address);
  server.mockRejectedValue(new TypeError('Network request failed'));
  await openDownload(address);
  expect(viewer.mock.calls).toEqual([['blob:file'], ['blob:file']]);
});
