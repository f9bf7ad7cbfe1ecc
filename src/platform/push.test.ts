/*
 * Drives receivePush by hand against a mocked expo-notifications. The listener it registers is
 * taken out of the mock and called directly, so the test decides when a tap is told, even after
 * the stop.
 */
import * as push from 'expo-notifications';
import { device } from './device';
import { receivePush } from './push';

/**
 * sentAlong reads the trigger's payload on iOS and the content's data on Android, so each shape
 * fills only the place its own system uses.
 */
const tapped = (id: string, data: object) => {
  const request =
    device.os === 'ios'
      ? { identifier: id, content: { data: null }, trigger: { type: 'push', payload: data } }
      : { identifier: id, content: { data }, trigger: null };
  return { notification: { request } } as unknown as push.NotificationResponse;
};

/**
 * receivePush returns before its queued steps have run; this gives them the time.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

test('a tap opens something only while its member is signed in, and the one that starts the app counts once', async () => {
  const launch = tapped('launch', { ref_id: 1 });
  jest.mocked(push.getLastNotificationResponse).mockReturnValueOnce(launch);
  const [onToken, onTap] = [jest.fn(), jest.fn()];
  const stop = receivePush({ onToken, onTap });
  await settled();
  const [tell] = jest.mocked(push.addNotificationResponseReceivedListener).mock.calls[0] ?? [];
  // It has the id of the response that started the app, so it is dropped as handled.
  tell?.(launch);
  tell?.(tapped('later', { ref_id: 2 }));
  expect(onTap.mock.calls).toEqual([[{ ref_id: 1 }], [{ ref_id: 2 }]]);
  expect(onToken).toHaveBeenCalledWith('token');

  // The next member signs in before the phone has let go of the last one's notifications.
  stop();
  const next = { onToken: jest.fn(), onTap: jest.fn() };
  receivePush(next);
  tell?.(tapped('too late', { ref_id: 3 }));
  await settled();
  expect(onTap).toHaveBeenCalledTimes(2);
  const [ended] = jest.mocked(push.unregisterForNotificationsAsync).mock.invocationCallOrder;
  expect(ended).toBeLessThan(jest.mocked(push.getDevicePushTokenAsync).mock.invocationCallOrder[1] ?? 0);
  expect(next.onToken).toHaveBeenCalledWith('token');
});
