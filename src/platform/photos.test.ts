/*
 * Checks, with a set of names in place of the phone's files, that pickPhoto removes both the
 * picked and the saved picture and still succeeds when they are gone.
 */
import { pickPhoto } from './photos';

/**
 * Jest lifts the mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock".
 */
const mockFiles = new Set<string>();

jest.mock('expo-file-system', () => ({
  File: class {
    readonly uri: string;
    constructor(uri: string) {
      this.uri = uri;
    }
    delete() {
      // Deleting a missing file must throw here, or the second half of the test would prove
      // nothing.
      if (!mockFiles.delete(this.uri)) throw new Error('It does not exist');
    }
  },
}));

jest.mock('expo-image-picker', () => ({
  async launchImageLibraryAsync() {
    mockFiles.add('picked.jpg');
    return { assets: [{ uri: 'picked.jpg' }] };
  },
}));

jest.mock('expo-image-manipulator', () => {
  const picture = {
    width: 40,
    height: 30,
    async saveAsync() {
      mockFiles.add('saved.jpg');
      return { base64: 'AAAA', uri: 'saved.jpg' };
    },
  };
  const edits = { crop: () => edits, resize: () => edits, renderAsync: async () => picture };
  return { SaveFormat: {}, ImageManipulator: { manipulate: () => edits } };
});

test('a photo leaves no copy on the phone, and one that the system has removed already does no harm', async () => {
  expect(await pickPhoto('library', {})).toEqual({ data: 'AAAA', width: 40, height: 30 });
  // pickPhoto does not wait for its deletions, so they get a turn to finish before the set is
  // looked at.
  await new Promise(setImmediate);
  expect([...mockFiles]).toEqual([]);

  // From here no file is ever noted, so both deletions fail, as if the system had been faster.
  mockFiles.add = () => mockFiles;
  expect(await pickPhoto('library', {})).toMatchObject({ data: 'AAAA' });
  await new Promise(setImmediate);
});
