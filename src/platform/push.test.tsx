/*
 * Signs members in and out against mocked notifications and a connection that the tests switch by
 * hand, then checks what reaches the library and the members' callbacks. The queue and the failed
 * steps live in pushSteps and outlast a single test. Tests of a later start call playEdition and
 * import the modules again, while the marks on the device remain.
 */
import { playEdition } from '@test/device';
import { addNetworkStateListener } from 'expo-network';
import * as push from 'expo-notifications';
import { setBadgeCount } from './badge';
import { device } from './device';
import { endPush, receivePush } from './push';

jest.mock('expo-network', () => ({ addNetworkStateListener: jest.fn() }));

/**
 * Read while the file loads, because clearAllMocks wipes the recorded call before the first test.
 */
const [reportConnection] = jest.mocked(addNetworkStateListener).mock.calls[0] ?? [];

const tapped = (id: string, data: object) => {
  const request =
    device.os === 'ios'
      ? { identifier: id, content: { data: null }, trigger: { type: 'push', payload: data } }
      : { identifier: id, content: { data }, trigger: null };
  return { notification: { request } } as unknown as push.NotificationResponse;
};

const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

async function connect() {
  for (const isConnected of [false, true]) reportConnection?.({ isConnected });
  await settled();
}

/**
 * The services know the token unless a test says otherwise: after a false, push.ts would send it
 * again at the next connection.
 */
const member = () => ({ onToken: jest.fn(async () => true), onTap: jest.fn() });
const deletion = jest.mocked(push.unregisterForNotificationsAsync);
const asking = jest.mocked(push.getDevicePushTokenAsync);

beforeEach(() => jest.clearAllMocks());

test('a tap opens something only while its member is signed in, and the one that starts the app counts once', async () => {
  const launch = tapped('launch', { ref_id: 1 });
  jest.mocked(push.getLastNotificationResponse).mockReturnValueOnce(launch);
  const first = member();
  const stop = receivePush(first);
  await settled();
  const [tell] = jest.mocked(push.addNotificationResponseReceivedListener).mock.calls[0] ?? [];
  tell?.(launch);
  tell?.(tapped('later', { ref_id: 2 }));
  expect(first.onTap.mock.calls).toEqual([[{ ref_id: 1 }], [{ ref_id: 2 }]]);
  expect(first.onToken).toHaveBeenCalledWith('token');
  expect(push.setNotificationHandler).toHaveBeenLastCalledWith(null);

  // The next member signs in before the phone has let go of the last one's notifications.
  endPush();
  stop();
  const next = member();
  receivePush(next);
  // The first member's listener is called although its removal is only queued: stop sets isOver at
  // once, and that alone must silence it.
  tell?.(tapped('too late', { ref_id: 3 }));
  await settled();
  expect(first.onTap).toHaveBeenCalledTimes(2);
  // The first request for a token was the first member's, so index 1 is the next one's. If that
  // request never came, `?? 0` fails the comparison, as call orders start at 1.
  expect(deletion.mock.invocationCallOrder[0]).toBeLessThan(asking.mock.invocationCallOrder[1] ?? 0);
  expect(next.onToken).toHaveBeenCalledWith('token');
});

test('a sign-out without a connection deletes the token with the next one, and nobody gets it before', async () => {
  deletion.mockRejectedValueOnce(new Error('No connection')).mockRejectedValueOnce(new Error('No connection'));
  endPush();
  const next = member();
  receivePush(next);
  await settled();
  // The sign-out's own step fails first. The next member's token step still finds the mark, tries
  // the same deletion and fails there, before it can ask for a token.
  expect(deletion).toHaveBeenCalledTimes(2);
  expect(asking).not.toHaveBeenCalled();

  await connect();
  // The sign-out's step is tried again first and removes the mark, so the token step deletes
  // nothing and goes on to ask. Neither is left for another connection.
  expect(deletion).toHaveBeenCalledTimes(3);
  expect(next.onToken).toHaveBeenCalledWith('token');
  await connect();
  expect(deletion).toHaveBeenCalledTimes(3);
});

test('a token that the phone could not get, or the services did not hear of, is asked for or sent again', async () => {
  asking.mockRejectedValueOnce(new Error('No connection'));
  const one = member();
  one.onToken.mockResolvedValueOnce(false);
  const stop = receivePush(one);
  await settled();
  expect(one.onToken).not.toHaveBeenCalled();
  // The first connection gets the token, but onToken answers false. The second sends it again and
  // gets true. The third has nothing left to do, so the count stays at 2.
  for (const times of [1, 2, 2]) {
    await connect();
    expect(one.onToken).toHaveBeenCalledTimes(times);
  }
  stop();
});

test('the notifications beside the one that has opened the app stay', async () => {
  const setCount = jest.mocked(push.setBadgeCountAsync);
  // The start has counted nothing yet.
  for (const count of [0, 3, 0]) await setBadgeCount(count);
  // On Android, 0 takes them away.
  expect(setCount.mock.calls.flat()).toEqual(device.os === 'android' ? [3, 0] : [0, 3, 0]);
});

test('what a sign-out has left to do, the next start does', async () => {
  deletion.mockRejectedValueOnce(new Error('No connection'));
  endPush();
  await settled();
  playEdition('pelno');
  // The imports at the top still lead to the modules of the earlier start, so this one's have to
  // be fetched here.
  const [restarted, { unregisterForNotificationsAsync }] = [await import('./push'), await import('expo-notifications')];
  restarted.finishPushEnd();
  restarted.finishPushEnd();
  await settled();
  // The failed deletion left its mark on the device. The first call deletes the token and removes
  // the mark, the second finds none.
  expect(unregisterForNotificationsAsync).toHaveBeenCalledTimes(1);
});

test('Android tells of the notification that once started the app at later starts too, and it opens nothing more', async () => {
  const opened = async () => {
    const [{ receivePush }, { addNotificationResponseReceivedListener, getLastNotificationResponse }] = [
      await import('./push'),
      await import('expo-notifications'),
    ];
    jest.mocked(getLastNotificationResponse).mockReturnValueOnce(tapped('once', { ref_id: 1 }));
    const one = member();
    const stop = receivePush(one);
    await settled();
    // Its id is the same at both starts and still opens something each time: only the id of the
    // starting notification is kept on the device.
    jest.mocked(addNotificationResponseReceivedListener).mock.lastCall?.[0](tapped('later', { ref_id: 2 }));
    stop();
    return one.onTap.mock.calls.flat();
  };
  const [first, later] = [{ ref_id: 1 }, { ref_id: 2 }];
  expect(await opened()).toEqual([first, later]);
  playEdition('pelno');
  // An iPhone tells of a tap once, and a service may give all its notifications one id.
  expect(await opened()).toEqual(device.os === 'android' ? [later] : [first, later]);
});
