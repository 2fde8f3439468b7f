import { files } from './files';

const mockKept = new Set<string>();

jest.mock('expo-file-system', () => ({
  Paths: {},
  File: class {
    name: string;

    constructor(_folder: string, name: string) {
      this.name = name;
    }

    get exists() {
      return mockKept.has(this.name);
    }

    delete() {
      mockKept.delete(this.name);
    }

    static downloadFileAsync(_address: string, { name }: { name: string }) {
      mockKept.add(name);
      return Promise.reject(new Error('The network went away.'));
    }
  },
}));

test('a download that breaks off leaves nothing on the phone', async () => {
  await expect(files.download('https://nuvelle.example/sleep.mp3', 'mp3')).rejects.toThrow(
    'went away',
  );
  expect(mockKept.size).toBe(0);
});
