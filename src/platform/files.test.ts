import { files } from './files';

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
    parentDirectory = { create() {} };
    moveSync() {}
  },
}));
jest.mock('react-native-file-viewer-turbo', () => ({}));

test('a download tells that it goes on, also when nobody knows its length', async () => {
  const told: (number | undefined)[] = [];
  await files.download('https://files.example.org/1.pdf', '1.pdf', (share) => told.push(share));
  expect(told).toEqual([undefined, 0.5]);
});
