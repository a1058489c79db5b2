import { files } from '@/platform/files';

import { Recordings } from './Recordings';

const there = 'https://files.example/there.mp3';
const gone = 'https://files.example/gone.mp3';
const lost = 'https://files.example/lost.mp3';

test.each([
  ['the only recording of a part', [gone, gone], [false, false, true]],
  ['one of several', [there, gone], [false, true, true]],
  ['all of several', [gone, lost], [false, false, false, false]],
])('%s is missing: the test goes on when nothing else helps', async (_, addresses, outcomes) => {
  const server = jest.spyOn(globalThis, 'fetch');
  server.mockImplementation(async (address) =>
    address === there ? new Response('sound') : new Response('', { status: 404 }),
  );
  const recordings = new Recordings();
  const fetch = () =>
    recordings.fetch(
      addresses,
      () => {},
      () => false,
    );
  // A student who makes room on a full phone still hears them.
  const isPhoneFull = jest.spyOn(files, 'isPhoneFull').mockReturnValue(true);
  expect([await fetch(), await fetch(), await fetch()]).toEqual([false, false, false]);
  isPhoneFull.mockReturnValue(false);
  for (const outcome of outcomes) expect(await fetch()).toBe(outcome);
  server.mockRestore();
});
