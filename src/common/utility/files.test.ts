import { APPConfig } from '../appConfig';
import {
  compressImage,
  downloadAudioFile,
  fileSizeFormat,
  getFileName,
  getLocalPathname,
  isUrl,
  replaceImageLink,
  validateDirectory,
  VideoUrl,
} from './files';

const server = jest.spyOn(globalThis, 'fetch');
const answer = (status: number) => async () => new Response('sound', { status });

test('a question is downloaded once, and from then on plays offline', async () => {
  const address = 'https://files.example.org/q/17.mp3?v=2';
  server.mockImplementation(answer(404));
  expect(await downloadAudioFile(address)).toBeUndefined();

  server.mockClear().mockImplementation(answer(200));
  const both = [downloadAudioFile(address), downloadAudioFile(address)];
  await validateDirectory(); // a mock test begins to load: what is on its way must arrive
  expect(await Promise.all(both)).toEqual(['blob:file', 'blob:file']);
  expect(server).toHaveBeenCalledTimes(1);

  server.mockRejectedValue(new TypeError('Network request failed'));
  expect(await downloadAudioFile(address)).toBe('blob:file');
  expect(getLocalPathname(address)).toBe('blob:file');
  expect(await downloadAudioFile('https://files.example.org/q/18.mp3')).toBeUndefined();
});

test('the sign-in page of a hotel is not kept as a recording', async () => {
  const address = 'https://files.example.org/q/19.mp3';
  server.mockImplementation(async () => new Response('<!doctype html><title>Wi-Fi</title>'));
  expect(await downloadAudioFile(address)).toBeUndefined();
  server.mockImplementation(answer(200));
  expect(await downloadAudioFile(address)).toBe('blob:file');
});

test('no address leads out of the folder of the audio', async () => {
  server.mockClear().mockImplementation(answer(200));
  for (const address of ['https://x.org/..', 'https://x.org/.', 'https://x.org/', 'audio/1.mp3'])
    expect(await downloadAudioFile(address)).toBeUndefined();
  expect(server).not.toHaveBeenCalled();
  expect(['a/..', 'a/', '1.mp3', 'a/%2F..%2Fb'].map(getLocalPathname)).toEqual([
    'audio/_',
    'audio/_',
    'audio/1.mp3',
    'audio/%2F..%2Fb',
  ]);
});

test('links and names', () => {
  const texts = ['see https://a.b now', 'http://x', 'https://', 'https:// a', 'HTTP://a.b', 'a.b'];
  expect(texts.map(isUrl)).toEqual([true, true, false, false, false, false]);
  expect(getFileName('https://a.b/c/d.png?e=1')).toBe('d.png?e=1');
  expect([1048576, 524288, 0].map(fileSizeFormat)).toEqual(['1.00', '0.50', '0.00']);

  const videos = {
    'https://www.youtube.com/watch?v=dQ_4-x&t=3': 'dQ_4-x',
    'youtu.be/abc?t=3 and more': 'abc?t=3',
    'http://youtu.be/abc&x': 'abc',
    'https://example.org/watch?v=abc': undefined,
    'https://youtubeXcom/abc': undefined,
    '': undefined,
  };
  const ids = Object.keys(videos).map((video_link) => VideoUrl({ video_link })?.[1]);
  expect(ids).toEqual(Object.values(videos));
});

test('only testers see the pictures of the test storage', () => {
  const { fileHost, testFileHost } = APPConfig;
  const link = `https://${fileHost}/a.png`;
  expect(replaceImageLink(link)).toBe(link);
  jest.replaceProperty(APPConfig, 'isUAT', true);
  expect(replaceImageLink(link)).toBe(`https://${testFileHost}/a.png`);
});

test('photos that cannot be made smaller stay as they are', async () => {
  expect(await compressImage(['no-photo.png', 'b.png'])).toEqual(['no-photo.png', 'b.png']);
});
