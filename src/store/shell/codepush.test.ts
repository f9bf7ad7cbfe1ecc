/*
 * Runs the update checks against a mocked expo-updates and a real store. What counts is what the
 * store held while the download ran, and whether the app was reloaded afterwards. A progress of 0
 * means that the member is waiting for the update, and null that the app is uncovered. Each test
 * sets its own answer for the download, which also notes the progress at that moment.
 */
import { startStore } from '@test/store';
import * as Updates from 'expo-updates';
import { navigationRef } from '@/navigation/AppNavigation';
import { initCodepush, performCodePushCheck, setStaging } from './actions';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  isEmbeddedLaunch: false,
  updateId: '1a2b3c4d-0000',
  setUpdateRequestHeadersOverride: jest.fn(),
  checkForUpdateAsync: jest.fn(async () => ({ isAvailable: true })),
  addUpdatesStateChangeListener: () => ({ remove() {} }),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
}));

const updates = jest.mocked(Updates);

/** A development build takes no updates. */
const setDevelopment = (__DEV__: boolean) => void Object.assign(globalThis, { __DEV__ });
beforeEach(() => {
  setDevelopment(false);
  // This forgets the calls but keeps the implementations, so a download set by one test stays
  // until the next one sets its own.
  jest.clearAllMocks();
});
afterEach(() => setDevelopment(true));

// The numbers are the duration of the download, the progress seen at its end, and the reloads. At
// start, 0 ms gives 0 and one reload, while 10,000 ms gives null and none.
test.each([
  ['at start is shown and installed', initCodepush, 0, 0, 1],
  ['at start over a slow line uncovers the app, and waits for the next start', initCodepush, 10_000, null, 0],
  ['on choosing the other deployment is waited for', () => setStaging(true), 10_000, 0, 1],
  ['on coming back waits for the next start', performCodePushCheck, 0, null, 0],
])('an update found %s', async (_when, check, takesMs, progress, restarts) => {
  const store = await startStore();
  let shown: unknown;
  updates.checkForUpdateAsync.mockImplementationOnce(async () => {
    // The clock is faked only from here on, since the store has to start on real timers. The
    // download can then take ten seconds without a wait.
    jest.useFakeTimers();
    return { isAvailable: true } as Updates.UpdateCheckResult;
  });
  updates.fetchUpdateAsync.mockImplementation(async () => {
    jest.advanceTimersByTime(takesMs);
    jest.useRealTimers();
    shown = store.getState().codepush.progress;
    return { isNew: true } as Updates.UpdateFetchResult;
  });
  await store.dispatch(check());
  expect(shown).toBe(progress);
  expect(updates.reloadAsync).toHaveBeenCalledTimes(restarts);
});

test('an update that is found once the member has moved on waits for the next start, uncovered', async () => {
  const store = await startStore();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  // The current route and the root state have to change together, so that the page counts as
  // another one however it is looked up.
  const open = (key: string) => {
    jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key, name: 'logActivity' });
    jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ index: 0, routes: [{ key }] } as never);
  };
  open('start');
  updates.checkForUpdateAsync.mockImplementationOnce(async () => {
    open('chat');
    return { isAvailable: true } as Updates.UpdateCheckResult;
  });
  let shown: unknown;
  updates.fetchUpdateAsync.mockImplementation(async () => {
    shown = store.getState().codepush.progress;
    return { isNew: true } as Updates.UpdateFetchResult;
  });
  await store.dispatch(initCodepush());
  // The spies on the navigation go before the expectations, so that a failed one does not leave
  // them to later tests.
  jest.restoreAllMocks();
  expect(shown).toBeNull();
  expect(updates.reloadAsync).not.toHaveBeenCalled();
});

test('the staging choice outlives a restart, and a failed download gives the app back', async () => {
  updates.fetchUpdateAsync.mockRejectedValue(new Error('Offline'));
  const first = await startStore();
  await first.dispatch(setStaging(true));
  expect(first.getState().codepush).toEqual({
    staging: true,
    progress: null,
    versionString: ' Staging 1.0.0-1 1a2b3c4d',
  });

  // This second store is not told of staging, so it can only know the choice from what the first
  // one saved.
  await (await startStore()).dispatch(initCodepush());
  expect(updates.setUpdateRequestHeadersOverride).toHaveBeenLastCalledWith({ 'expo-channel-name': 'staging' });
  expect(updates.reloadAsync).not.toHaveBeenCalled();
});
