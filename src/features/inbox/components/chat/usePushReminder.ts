import { useEffect, useEffectEvent, useRef } from 'react';
import { OSTAVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { showAlert } from '@/platform/alert';
import { device } from '@/platform/device';
import { pushReminder, requestPushPermission } from '@/platform/pushPermission';

// Ostavo's members write to each other, and those of other editions to their coach.
const question = isWL(OSTAVO) ? 'groups.push_question' : 'chat.permission_alert_question';

/** On iOS, reminds the member once to turn notifications on, when `due`. */
export function usePushReminder(due: boolean): void {
  const wasShown = useRef(false);

  const remind = useEffectEvent(async () => {
    const { isOff, canAsk } = await pushReminder();
    if (!isOff || wasShown.current) return;
    wasShown.current = true;
    showAlert(strings('chat.permission_alert_title'), strings(question), [
      { text: strings('cancel'), style: 'cancel' },
      ...(canAsk ? [{ text: strings('chat.settings'), onPress: () => void requestPushPermission() }] : []),
    ]);
  });

  useEffect(() => {
    if (due && device.os === 'ios') void remind();
  }, [due]);
}
