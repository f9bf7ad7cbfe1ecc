/*
 * Follows one refresh through leaving its page and coming back, then starts another. The spinner's
 * state is noted after each stage and all four notes are compared at the end.
 */
import { act, render } from '@testing-library/react-native';
import { Platform, RefreshControl, type RefreshControlProps } from 'react-native';
import { PullToRefresh } from './PullToRefresh';
import { TabInView } from './useReturn';

/**
 * Reads the props of the mock's latest instance on every call, so the result must not be kept
 * across renders.
 */
const control = () => (RefreshControl as unknown as { latestRef: { props: RefreshControlProps } }).latestRef.props;

test('a refresh whose page was left does not turn again at the return on an iPhone, where it would be frozen', async () => {
  let end = () => {};
  // Each load stays pending until `end` is called, and a new load replaces `end` with its own
  // resolver.
  const load = () => new Promise<void>((resolve) => (end = resolve));
  const page = (isInView: boolean) => (
    <TabInView value={isInView}>
      <PullToRefresh onRefresh={load} />
    </TabInView>
  );
  const { rerender } = await render(page(true));
  const seen: boolean[] = [];
  const refresh = async () => {
    // `void` drops the returned promise, so `act` does not wait for a load that is still meant to
    // be pending.
    await act(async () => void control().onRefresh?.());
    seen.push(control().refreshing);
  };

  await refresh();
  await rerender(page(false));
  await rerender(page(true));
  seen.push(control().refreshing);
  await act(async () => end());
  seen.push(control().refreshing);
  await refresh();
  // The notes are: turning after the pull, hidden on iOS but still turning on Android after the
  // return, off once the load has settled, and turning again for a new pull. The last one shows
  // that having been left does not outlive the refresh it happened in.
  expect(seen).toEqual([true, Platform.OS === 'android', false, true]);
});
