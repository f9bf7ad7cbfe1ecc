import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { AppNavigation } from '@/navigation/AppNavigation';
import { CustomWebView } from './CustomWebView';

/**
 * Jest lifts `jest.mock` above the imports, and its factory may use an outer variable like this
 * only if the name starts with "mock".
 */
let mockView: {
  onShouldStartLoadWithRequest: (request: { url: string }) => boolean;
  onError: (event: object) => void;
  onLoadEnd: () => void;
};
jest.mock('react-native-webview', () => ({
  WebView: (props: typeof mockView) => {
    mockView = props;
    return null;
  },
}));

test.each([
  ['https://profile/42', false, '42'],
  ['https://profile/42/?from=list', false, '42'],
  ['https://profile/42abc', false, undefined],
  ['https://profile/../me', false, undefined],
  ['https://example.com/?next=https://profile/42', true, undefined],
  ['file:///etc/hosts', false, undefined],
  ['', false, undefined],
])('%j loads: %j, and opens the profile %j', async (url, loads, userId) => {
  const navigateTo = jest.spyOn(AppNavigation, 'navigateTo').mockReset().mockImplementation();
  await render(<CustomWebView source={{ uri: 'https://example.com/' }} />);
  // `shouldLoad` takes digits only up to a slash, a query, a hash or the end, so "42abc" names no
  // profile. It would let the last two addresses through; the view beneath has to refuse them.
  expect(mockView.onShouldStartLoadWithRequest({ url })).toBe(loads);
  expect(navigateTo.mock.calls).toEqual(userId ? [['friend', { userId }]] : []);
});

test('of the links that are no web pages, only mail addresses and phone numbers reach the system', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
  await render(<CustomWebView source={{ uri: 'https://example.com/' }} />);
  const loaded = ['mailto:help@example.com', 'tel:112233', 'intent://scan'].filter((url) =>
    mockView.onShouldStartLoadWithRequest({ url }),
  );
  expect(loaded).toEqual([]);
  expect(openURL.mock.calls).toEqual([['mailto:help@example.com'], ['tel:112233']]);
});

test('a page that cannot be loaded says so, and can be tried again', async () => {
  const uri = 'https://example.com/';
  await render(<CustomWebView source={{ uri }} />);
  await act(() => {
    mockView.onError({ nativeEvent: { url: uri, description: 'No such host' } });
    // The end of loading is reported after a failure too, and must not turn "failed" into
    // "loaded".
    mockView.onLoadEnd();
  });
  await fireEvent.press(screen.getByText('Retry'));
  expect(screen.queryByText('Retry')).toBeNull();
});
