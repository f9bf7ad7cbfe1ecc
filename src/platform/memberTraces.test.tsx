/*
 * Fills a fake device with one member's texts and files, erases them, and checks what is left. A
 * web page is rendered before and after, because on iOS the erasing shows in how later pages open,
 * and on Android in a call that clears the cookies.
 */
import { phone } from '@test/device';
import { render } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Platform, TurboModuleRegistry } from 'react-native';
import { eraseMemberTraces, memberTexts } from './memberTraces';
import { WebView } from './WebView';

/**
 * Holds the paths of the folders that exist. The name begins with "mock" because Jest lets a
 * hoisted mock factory use no other outside variables.
 */
const mockFolders = new Set<string>();

jest.mock('expo-file-system', () => ({
  Paths: { cache: 'cache' },
  Directory: class {
    readonly path: string;
    constructor(...parts: string[]) {
      this.path = parts.join('/');
    }
    get exists() {
      return mockFolders.has(this.path);
    }
    delete() {
      mockFolders.delete(this.path);
    }
  },
}));

jest.mock('expo-image', () => ({
  Image: { clearMemoryCache: jest.fn(async () => true), clearDiskCache: jest.fn(async () => true) },
}));

const page = <WebView source={{ uri: 'https://example.com/' }} label="A page" />;

test('the next member meets nothing of the last one, but no hint twice', async () => {
  // Calls back at once, so that whoever waits for the cookies to be cleared can go on.
  const networking = { getConstants: () => ({}), clearCookies: jest.fn((done: () => void) => done()) };
  jest.spyOn(TurboModuleRegistry, 'getEnforcing').mockReturnValue(networking);
  // None of these keys begins with an entry of KEYS, so they must survive. The duration key set
  // below is erased by its beginning, whatever number follows.
  const held = { root: '{}', staticTutorialShownForsocial: 'true', IMAGE_NOTATION_INFO_SHOWN: 'true' };
  for (const [key, text] of Object.entries(held)) phone.storage.set(key, text);
  await memberTexts.set('EXERCISE_DATA', '[]');
  await memberTexts.set('DURATION_FOR_EXERCISE_WITH_ID_12', '1800');
  mockFolders.add('cache/ImagePicker').add('cache/other');
  const before = await render(page);
  expect((await before.findByLabelText('A page')).props.incognito).toBe(false);

  await eraseMemberTraces();

  const onIos = Platform.OS === 'ios';
  // On iOS one more key appears, which outlasts the erasing and goes with the page being incognito
  // afterwards.
  expect(Object.fromEntries(phone.storage)).toEqual(onIos ? { ...held, webPagesKeepNothing: 'true' } : held);
  expect([...mockFolders]).toEqual(['cache/other']);
  expect(Image.clearDiskCache).toHaveBeenCalled();
  expect(networking.clearCookies).toHaveBeenCalledTimes(onIos ? 0 : 1);
  const after = await render(page);
  expect((await after.findByLabelText('A page')).props.incognito).toBe(onIos);
});
