import { useEffect } from 'react';
import { device } from '@/platform/device';
import { receivePush } from '@/platform/push';
import { useAppDispatch } from '@/store/hooks';
import { sendPushToken } from '@/store/inbox/actions';
import { handleNotification } from '../handleNotification';
import { pushTarget } from '../pushTarget';

/** Draws nothing. Mounted for as long as a member is signed in, it receives their notifications. */
export function NotificationManager() {
  const dispatch = useAppDispatch();
  useEffect(
    () =>
      receivePush({
        onToken: (token) => dispatch(sendPushToken(token)),
        onTap(data) {
          const target = pushTarget(data, device.os);
          if (target) handleNotification(target.kind, target.id);
        },
      }),
    [dispatch],
  );
  return null;
}
