/*
 * Offers a group's notification setting as a hook, and as a sheet with one switch built on that
 * hook. The setting is read from the group record, so the switch settles on whatever status the
 * record has once the request is over.
 */
import { StyleSheet } from 'react-native';
import type { SocialGroupRecord } from '@/api/groups/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { turnOffGroupNotifications, turnOnGroupNotifications } from '@/store/groups/group/actions';
import { useAppDispatch } from '@/store/hooks';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Text } from '@/ui/text/Text';

/** Turns the group's notifications on or off. It resolves to the reloaded group, which shows what the service holds. */
export function useNotificationSwitch({ id, notification_status }: SocialGroupRecord) {
  const dispatch = useAppDispatch();
  // Any status but "on", also none at all, counts as off.
  const isOn = notification_status === 'on';
  const { busy, run } = useSubmit(() => dispatch(isOn ? turnOffGroupNotifications(id) : turnOnGroupNotifications(id)));
  // While busy the switch shows the side it is going to: off and busy gives true, on and busy
  // gives false. Afterwards it is isOn again, so if the status has not changed the switch goes
  // back by itself.
  return { isOn, toggle: run, value: isOn !== busy };
}

interface Props {
  group: SocialGroupRecord;
  visible: boolean;
  onClose: () => void;
}

export function NotificationSheet({ group, visible, onClose }: Props) {
  const { toggle, value } = useNotificationSwitch(group);
  // The title follows value too, so the word changes along with the switch during the request.
  return (
    <BottomSheet canBePulled visible={visible} onClose={onClose} title={strings('home.notifications')}>
      <SwitchRow title={strings(value ? 'on' : 'off')} value={value} onValueChange={toggle} />
      <Text color={brand.colors.light_text} style={styles.text}>
        {strings('social.group.notification_settings')}
      </Text>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 20, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 32 },
});
