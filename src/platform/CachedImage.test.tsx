/*
 * Feeds CachedImage an address of the wrong type and a capturable picture, and checks which
 * element comes out. The last test leaves the component aside and calls mediaAddress with
 * `__DEV__` on and then off.
 */
import { render, screen } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { CachedImage } from './CachedImage';
import { mediaAddress } from './mediaAddress';

test('an address that is no text draws no picture, and leaves the screen up', async () => {
  await render(
    <>
      <CachedImage uri={7 as never} fit="cover" />
      <Text>The rest of the screen</Text>
    </>,
  );
  expect(screen.getByText('The rest of the screen')).toBeOnTheScreen();
});

// The expected element depends on the platform the suite runs as: React Native's own Image on
// Android, expo-image's elsewhere.
test("a picture that is to be captured is none of Android's that can't be", async () => {
  await render(<CachedImage uri="https://pictures.example.com/a.png" fit="contain" capturable />);
  expect(screen.toJSON()).toMatchObject({
    type: expect.stringMatching(Platform.OS === 'android' ? /^Image$/ : /ExpoImage/),
  });
});

test('a release asks for a picture of an open line by https', () => {
  const open = 'http://pictures.example.com/a.jpg';
  expect(mediaAddress(open)).toBe(open);
  Object.assign(globalThis, { __DEV__: false });
  const read = [open, 'http://localhost:8080/a.jpg', 'file:///a.jpg'].map(mediaAddress);
  // Set back before the assertion, so a failed one can't leave `__DEV__` off.
  Object.assign(globalThis, { __DEV__: true });
  expect(read).toEqual(['https://pictures.example.com/a.jpg', 'http://localhost:8080/a.jpg', 'file:///a.jpg']);
});
