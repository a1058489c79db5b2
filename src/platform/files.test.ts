import { files } from './files';

let mockIsFull = false;
type Progress = (told: { bytesWritten: number; totalBytes: number }) => void;

jest.mock('expo-file-system', () => ({
  Paths: { document: 'file:///documents' },
  File: class {
    static async downloadFileAsync(
      _: string,
      __: unknown,
      { onProgress }: { onProgress: Progress },
    ) {
      onProgress({ bytesWritten: 500, totalBytes: -1 });
      onProgress({ bytesWritten: 500, totalBytes: 1000 });
    }
    parentDirectory = {
      create() {
        if (mockIsFull) throw new Error('No space left');
      },
    };
    moveSync() {}
  },
}));
jest.mock('react-native-file-viewer-turbo', () => ({}));

test('a download tells that it goes on, also when nobody knows its length', async () => {
  const told: (number | undefined)[] = [];
  await files.download('https://files.example.org/1.pdf', '1.pdf', (share) => told.push(share));
  expect(told).toEqual([undefined, 0.5]);
});

test('a copy for which there is no room fails as a promise does: whoever awaits it goes on', async () => {
  mockIsFull = true;
  const copy = files.copy('file:///cache/1.wav', 'answers/1.wav');
  await expect(copy).rejects.toThrow('No space left');
});
