import type { NotificationResponse } from 'expo-notifications';
import { device } from './device';
import { keyValueStore } from './keyValueStore';
import { pushLibrary } from './pushLibrary';
import { requestPushPermission } from './pushPermission';
import { inTurn, tryLater } from './pushSteps';

export interface PushListeners {
  /** Hands the phone's address to the services, and tells whether they have it. */
  onToken: (token: string) => Promise<boolean>;
  /** The member has tapped a notification, which may have started the app. Gives what our service sent along. */
  onTap: (data: unknown) => void;
}

function sentAlong({ notification: { request } }: NotificationResponse): unknown {
  if (device.os === 'android') return request.content.data;
  return request.trigger && 'payload' in request.trigger ? request.trigger.payload : undefined;
}

/**
 * The last notification that started the app. Whenever Android has ended the app and starts it anew, it tells of that one
 * once more, also if others were opened meanwhile.
 */
const STARTER = 'push/starter';

/** On the device from a sign-out until the phone's address is deleted, which Android can't without a connection. */
const LEFT = 'push/left';

async function deleteLeftToken(): Promise<void> {
  if (!(await keyValueStore.get(LEFT))) return;
  const push = await pushLibrary();
  await push.dismissAllNotificationsAsync();
  await push.unregisterForNotificationsAsync();
  await keyValueStore.remove(LEFT);
}

/** For every sign-out: this phone is to show nothing more of the member's. */
export function endPush(): void {
  const noted = keyValueStore.set(LEFT, 'true');
  inTurn(async () => {
    await noted;
    await deleteLeftToken();
  });
}

/** For a start: the app may have been closed before a sign-out could be finished. */
export const finishPushEnd = (): void => inTurn(deleteLeftToken);

/** Receives the member's notifications until the returned function is called. */
export function receivePush({ onToken, onTap }: PushListeners): () => void {
  let isOver = false;
  const subscriptions: { remove(): void }[] = [];

  inTurn(async () => {
    await requestPushPermission();
    if (isOver) return;
    const push = await pushLibrary();
    const handled = new Set([device.os === 'android' && (await keyValueStore.get(STARTER))]);
    const tap = (response: NotificationResponse | null) => {
      if (!response || isOver) return;
      const id = response.notification.request.identifier;
      // The tap that starts the app may be told in both ways.
      if (handled.has(id)) return;
      handled.add(id);
      push.clearLastNotificationResponse();
      onTap(sentAlong(response));
    };
    subscriptions.push(push.addNotificationResponseReceivedListener(tap));
    const starter = push.getLastNotificationResponse();
    if (starter && !isOver) keyValueStore.set(STARTER, starter.notification.request.identifier).catch(() => {});
    tap(starter);
  });

  /** Keeps nobody waiting: after a sign-out, the services' answer never comes. */
  const send = async (token: string): Promise<void> => {
    if (!isOver) void onToken(token).then((isKnown) => isKnown || tryLater(() => send(token)));
  };

  inTurn(async () => {
    if (isOver) return;
    // Else the phone would get the address again at which the last member is told.
    await deleteLeftToken();
    const push = await pushLibrary();
    const { data } = await push.getDevicePushTokenAsync();
    subscriptions.push(push.addPushTokenListener((token) => send(String(token.data))));
    await send(String(data));
  });

  return () => {
    isOver = true;
    inTurn(async () => {
      for (const subscription of subscriptions) subscription.remove();
    });
  };
}
