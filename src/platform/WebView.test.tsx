/*
 * Tests which addresses the web view lets a page go to, and what it does when the system drops the
 * page. A plain element takes the native view's place, so the tests find it by its label and call
 * the handlers in its props. `openPage` wraps this for a payment page whose `shouldLoad` turns
 * down one address, and gathers what the app was asked and told.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebView } from './WebView';

const mockStopLoading = jest.fn();
const mockReload = jest.fn();

jest.mock('react-native-webview', () => {
  const { createElement, useImperativeHandle } = require('react');
  return {
    WebView({ ref, ...props }: { ref: object }) {
      // Fills the ref that the view under test holds, so that its calls to stop or reload the page
      // can be counted.
      useImperativeHandle(ref, () => ({ stopLoading: mockStopLoading, reload: mockReload }));
      return createElement('WebView', props);
    },
  };
});

const START = 'https://example.com/pay';
const DONE = 'http://payment_done/?id=1';

/** The native view's handlers, called as it calls them. */
async function openPage() {
  const shouldLoad = jest.fn((address: string) => !address.startsWith('http://payment_done'));
  const onNavigationStateChange = jest.fn();
  const onError = jest.fn();
  await render(
    <WebView source={{ uri: START }} label="Payment" {...{ shouldLoad, onNavigationStateChange, onError }} />,
  );
  // Waits for the element, as the view draws nothing while `usePagesKeepNothing` still gives
  // undefined.
  const { props } = await screen.findByLabelText('Payment');
  const preventDefault = jest.fn();
  return {
    asks: (url: string): boolean => props.onShouldStartLoadWithRequest({ url }),
    arrives: (url: string) => props.onNavigationStateChange({ url }),
    /** As an iPhone and as Android tell of it. */
    isDropped: () => [props.onContentProcessDidTerminate(), props.onRenderProcessGone()],
    fails: (url: string) => props.onError({ nativeEvent: { url, description: 'No such host' }, preventDefault }),
    judged: () => shouldLoad.mock.calls.flat(),
    arrivals: () => onNavigationStateChange.mock.calls.map(([{ url }]) => url),
    shownFailures: () => onError.mock.calls.length,
  };
}

test('a page that loads before the app has answered is judged once', async () => {
  const page = await openPage();
  // The page's own address may load without `shouldLoad` being asked.
  page.arrives(START);
  // The refusal is kept under its address. The arrival and the failure below find it there, so
  // neither asks again nor reaches the app.
  expect(page.asks(DONE)).toBe(false);
  page.arrives(DONE);
  page.fails(DONE);
  expect(page.judged().filter((url) => url === DONE)).toHaveLength(1);
  expect(page.arrivals()).toEqual([START]);
  expect(page.shownFailures()).toBe(0);
  expect(mockStopLoading).toHaveBeenCalled();
});

test('a page that the app was never asked about is judged when it arrives or fails', async () => {
  // Each event gets a page of its own, because the first would leave its answer behind for the
  // second.
  for (const event of ['arrives', 'fails'] as const) {
    const page = await openPage();
    page[event](DONE);
    expect(page.judged()).toEqual([DONE]);
    expect([page.arrivals(), page.shownFailures()]).toEqual([[], 0]);
  }
});

test('a link is judged at each press, and a page that may load fails in view', async () => {
  const page = await openPage();
  page.asks(DONE);
  // A request does not use the kept answer, unlike an arrival, so `shouldLoad` hears of both
  // presses.
  page.asks(DONE);
  expect(page.judged()).toEqual([DONE, DONE]);
  page.fails('https://example.com/gone');
  expect(page.shownFailures()).toBe(1);
});

test('a page that the system has dropped behind another app loads again, or says that it is gone', async () => {
  const page = await openPage();
  // Calls both handlers: the iPhone's reloads the page, and Android's, with no `onDropped` given,
  // reports a failure. Hence one of each.
  page.isDropped();
  expect(mockReload).toHaveBeenCalledTimes(1);
  expect(page.shownFailures()).toBe(1);
});

test("a video's page that the system has dropped is drawn anew", async () => {
  await render(<WebView source={{ html: '<iframe></iframe>' }} label="Video" autoplay />);
  for (const event of ['onContentProcessDidTerminate', 'onRenderProcessGone']) {
    // Looked up in each round, since the round before has replaced the element.
    const dropped = await screen.findByLabelText('Video');
    await act(() => dropped.props[event]());
    // With `autoplay`, either handler raises the view's key, and React then builds a new element.
    // A reload would have kept the old one.
    expect(screen.getByLabelText('Video')).not.toBe(dropped);
  }
});

// Each row has the address the page asks for and the one handed to the system. The intent address
// gets its scheme from the part behind `#Intent` and keeps its query, so it becomes the same
// address as in the first row. A scheme outside `appSchemes` opens nothing, and no app is reported
// missing for it.
test.each([
  ['bankid:///?autostarttoken=1', 'bankid:///?autostarttoken=1'],
  ['intent:///?autostarttoken=1#Intent;scheme=bankid;package=com.bankid.bus;end', 'bankid:///?autostarttoken=1'],
  ['evil://steal', undefined],
])('a payment page that leads to %s', async (url, opened) => {
  // Opening fails as if no app were there, so each try has to end in `onAppMissing`.
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockRejectedValue(new Error('No app'));
  const onAppMissing = jest.fn();
  await render(<WebView source={{ uri: START }} label="Payment" appSchemes={['bankid']} onAppMissing={onAppMissing} />);
  const { props } = await screen.findByLabelText('Payment');
  // A bank's page often stands in a frame.
  for (const isTopFrame of [true, false]) expect(props.onShouldStartLoadWithRequest({ url, isTopFrame })).toBe(false);
  // The page gets its false at once, while opening goes on in promises. They have to settle before
  // the calls are counted.
  await act(async () => {});
  // Two calls, one for the top frame and one for the frame inside it.
  const calls = opened ? [[opened], [opened]] : [];
  expect(openURL.mock.calls).toEqual(calls);
  expect(onAppMissing).toHaveBeenCalledTimes(calls.length);
});

test('a touch that ends on the page has used it, but not a swipe that goes back', async () => {
  const onUse = jest.fn();
  await render(<WebView source={{ uri: START }} label="Payment" onUse={onUse} />);
  const view = await screen.findByLabelText('Payment');
  // A swipe that goes back ends in a cancel, and the view listens for the end of a touch alone.
  for (const event of ['touchStart', 'touchCancel']) await fireEvent(view, event);
  expect(onUse).not.toHaveBeenCalled();
  for (const event of ['touchStart', 'touchEnd']) await fireEvent(view, event);
  expect(onUse).toHaveBeenCalledTimes(1);
});
