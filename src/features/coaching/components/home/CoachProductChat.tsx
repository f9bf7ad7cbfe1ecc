/*
 * Draws the chat button with the number of unread messages on its corner. Pressing it opens the
 * chat with the coach and clears that number in the store for this program. The look depends on
 * the program's status, what the button does does not.
 */
import { StyleSheet, View } from 'react-native';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { resetNewMessagesForActiveCoachProduct } from '@/store/coaching/activeProgram';
import { useAppDispatch } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { NumberBadge } from '@/ui/feedback/NumberBadge';

/** Opens the chat with the coach. It is the main thing to press only while the program runs. */
export function CoachProductChat({ program }: { program: ActiveProgramRecord }) {
  const { id, coach, status, coach_chat, new_chat_messages: unread } = program;
  const dispatch = useAppDispatch();
  // Both are needed: the coach to address the chat, the other to allow it. The hook above has to
  // stay before this return, as hooks must run in the same order at each render.
  if (!coach || !coach_chat) return null;
  // Both buttons share these props. The const assertion keeps values such as 'medium' as literals,
  // which a plain object would widen to string.
  const button = {
    text: strings('home.active_program.chat'),
    size: 'medium',
    // The count is cleared on the press itself, without waiting for the chat to load.
    onPress: () => {
      ReactNavigationActions.chat({ userId: coach.user.id, recipientName: displayName(coach.user) });
      dispatch(resetNewMessagesForActiveCoachProduct(id));
    },
    style: styles.button,
  } as const;
  return (
    <View>
      {status === 'active' ? (
        <GradientButton {...button} colorPreset="primary" />
      ) : (
        <OutlineButton {...button} color={brand.colors.primary} />
      )}
      {unread > 0 ? (
        <View style={styles.badge}>
          <NumberBadge number={unread} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The badge overlaps the button and lets touches through, so a press on the number opens the chat
 * too.
 */
const styles = StyleSheet.create({
  button: { minWidth: 100, maxWidth: 130 },
  badge: { position: 'absolute', top: -8, right: -4, pointerEvents: 'none' },
});
