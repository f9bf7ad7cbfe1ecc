import { render, screen } from '@testing-library/react-native';
import { Text } from './Text';

test('what is no text is left out, and the rest still reads', async () => {
  const odd = { id: 1 } as unknown as string;
  await render(
    <Text>
      {odd}Squat, {Number.NaN}
      {[3, odd]} x <Text>10</Text>
    </Text>,
  );
  expect(screen.getByText('Squat, 3 x 10')).toBeVisible();
});
