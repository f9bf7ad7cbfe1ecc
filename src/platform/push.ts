import type { NotificationResponse } from 'expo-notifications';
import { device } from './device';
import { requestPushPermission } from './pushPermission';
import { reportError } from './reports';

export interface PushListeners {
  /** The phone's address for the services. */
  onToken: (token: string) => void;
  /** The member has tapped a notification, which may have started the app. Gives what our service sent along. */
  onTap: (data: unknown) => void;
}

function sentAlong({ notification: { request } }: NotificationResponse): unknown {
  if (device.os === 'android') return request.content.data;
  return request.trigger && 'payload' in request.trigger ? request.trigger.payload : undefined;
}

/** In turn: the end of one member's notifications must not end the next one's, who has just signed in. */
let lastStep: Promise<unknown> = Promise.resolve();

function inTurn(step: () => Promise<unknown>): void {
  lastStep = lastStep.then(step).catch((error) => reportError('Could not set up the notifications', error));
}

/** Receives the member's notifications until the returned function is called, which every sign-out must do. */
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

    const token = await push.getDevicePushTokenAsync();
    subscriptions.push(push.addPushTokenListener(({ data }) => isOver || onToken(String(data))));
    if (!isOver) onToken(String(token.data));
  });

  return () => {
    isOver = true;
    inTurn(async () => {
      for (const subscription of subscriptions) subscription.remove();
      const push = await import('expo-notifications');
      await Promise.all([push.unregisterForNotificationsAsync(), push.dismissAllNotificationsAsync()]);
    });
  };
}
