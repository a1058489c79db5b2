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

test('a name never leads out of the folder', async () => {
  server.mockClear().mockImplementation(async () => new Response('%PDF-1.4'));
  viewer.mockClear();
  for (const name of ['..', 'notes/..', 'notes/', '.', ''])
    await openDownload('https://files.example.org/1', name);
  expect(server).not.toHaveBeenCalled();

  await openDownload('https://files.example.org/1', '../secret.pdf');
  expect(await files.find('secret.pdf')).toBe('blob:file');
  expect(viewer).toHaveBeenCalledTimes(1);
});

test('documents whose names hold dates are kept apart, those of one name share their copy', async () => {
  viewer.mockClear();
  server.mockClear().mockImplementation(async () => new Response('%PDF-1.4'));
  for (const name of ['Week 12/03.pdf', 'Week 19/03.pdf', 'Week 12/03.pdf'])
    await openDownload('https://files.example.org/2', name);
  expect(server).toHaveBeenCalledTimes(2);
  expect(viewer).toHaveBeenCalledTimes(3);
});

const signIn = '\n<!DOCTYPE html><title>Hotel Wi-Fi</title>';
test.each([
  ['essay.pdf', '{"code": -1}', false],
  ['answer.mp3', signIn, false],
  ['answer.docx', '<HTML lang="en">', false],
  ['rules.html', signIn, true],
])('what comes in place of %s does not take its place: %s', async (name, content, isKept) => {
  viewer.mockClear();
  server.mockImplementation(async () => new Response(content));
  await openDownload(`https://files.example.org/${name}`);
  expect((await files.find(name)) !== undefined).toBe(isKept);
  expect(viewer).toHaveBeenCalledTimes(isKept ? 1 : 0);
});

test('a download that is not answered does not hold the student for ever', async () => {
  jest.useFakeTimers();
  server.mockImplementation(
    (_, { signal } = {}) =>
      new Promise((_resolve, reject) =>
        signal?.addEventListener('abort', () => reject(signal.reason)),
      ),
  );
  const opened = openDownload('https://files.example.org/slow.pdf');
  await jest.advanceTimersByTimeAsync(31_000);
  await opened;
  expect(await files.find('slow.pdf')).toBeUndefined();
});
