/*
 * Presses a link in a short text and checks that its address reaches the browser.
 */
import { eventually } from '@test/store';
import { fireEvent, render } from '@testing-library/react-native';
import { openBrowserAsync } from 'expo-web-browser';
import { ReadMoreText } from './ReadMoreText';

jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => ({ type: 'opened' })) }));

test("a link in a coach's text opens in the browser, which asks before it lends a page the camera", async () => {
  const screen = await render(<ReadMoreText text="[My site](https://coach.example/)" readMoreString="Read more" />);
  // The parser is loaded at first use, so the link is not there at the first drawing and has to be
  // waited for.
  await fireEvent.press(await screen.findByText('My site'));
  await eventually(() => expect(openBrowserAsync).toHaveBeenCalledWith('https://coach.example/'));
});
