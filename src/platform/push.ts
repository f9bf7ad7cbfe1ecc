import type { NotificationResponse } from 'expo-notifications';
import { device } from './device';
import { keyValueStore } from './keyValueStore';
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

/** On the device from a sign-out until the phone's address is deleted, which Android can't without a connection. */
const LEFT = 'push/left';

async function deleteLeftToken(): Promise<void> {
  if (!(await keyValueStore.get(LEFT))) return;
  const push = await import('expo-notifications');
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
    const push = await import('expo-notifications');
    const handled = new Set<string>();
    const tap = (response: NotificationResponse | null) => {
      // The tap that starts the app may be told in both ways.
      if (!response || isOver || handled.has(response.notification.request.identifier)) return;
      handled.add(response.notification.request.identifier);
      push.clearLastNotificationResponse();
      onTap(sentAlong(response));
    };
    subscriptions.push(push.addNotificationResponseReceivedListener(tap));
    tap(push.getLastNotificationResponse());
  });

  /** Keeps nobody waiting: after a sign-out, the services' answer never comes. */
  const send = async (token: string): Promise<void> => {
    if (!isOver) void onToken(token).then((isKnown) => isKnown || tryLater(() => send(token)));
  };

  inTurn(async () => {
    if (isOver) return;
    // Else the phone would get the address again at which the last member is told.
    await deleteLeftToken();
    const push = await import('expo-notifications');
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
