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
  for (const outcome of outcomes)
    expect(
      await recordings.fetch(
        addresses,
        () => {},
        () => false,
      ),
    ).toBe(outcome);
  server.mockRestore();
});
