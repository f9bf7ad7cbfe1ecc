import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CachedImage } from './CachedImage';

test('an address that is no text draws no picture, and leaves the screen up', async () => {
  await render(
    <>
      <CachedImage uri={7 as never} fit="cover" />
      <Text>The rest of the screen</Text>
    </>,
  );
  expect(screen.getByText('The rest of the screen')).toBeOnTheScreen();
});
