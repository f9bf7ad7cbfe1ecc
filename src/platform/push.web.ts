import { device } from './device';
import type * as Phone from './push';

/** No notification reaches a browser from outside. */
export const endPush: typeof Phone.endPush = () => {};

export const finishPushEnd: typeof Phone.finishPushEnd = () => {};

/** The window's event `push` plays a notification: `{ detail: { data, userInteraction } }`. */
export const receivePush: typeof Phone.receivePush = ({ onToken, onTap }) => {
  const onPush = (event: Event) => {
    const { detail } = event as CustomEvent<{ data?: unknown; userInteraction?: boolean }>;
    if (detail?.userInteraction) onTap(detail.data);
  };
  window.addEventListener('push', onPush);
  void onToken(`browser-${device.os}-${crypto.randomUUID()}`);
  return () => window.removeEventListener('push', onPush);
};
