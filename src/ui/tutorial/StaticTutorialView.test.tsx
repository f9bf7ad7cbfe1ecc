/*
 * Checks how the guide's text reads with a name, an empty name and none: without one, the comma
 * and space before the placeholder go too.
 */
import { render, screen } from '@testing-library/react-native';
import { StaticTutorialView } from './StaticTutorialView';

test.each([
  ['Hei, >username<!', 'Maja', 'Hei, Maja!'],
  ['Hei, >username<!', '', 'Hei!'],
  ['Hello >username<!', undefined, 'Hello!'],
])('the guide reads "%s" to "%s" as "%s"', async (text, username, read) => {
  await render(<StaticTutorialView text={text} username={username} close={() => {}} />);
  expect(screen.getByText(read)).toBeOnTheScreen();
});
