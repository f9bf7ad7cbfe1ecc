/*
 * Lets the member pick a friend in a bottom sheet, sends that friend the workout, and then swaps
 * the sheet for a message naming the recipient. The chooser hands the friend to `send`; only a
 * successful send fills `sent`, and that state decides which of the two is drawn. Both ways out
 * end in the parent's `onClose`, since the parent owns the visibility.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { SocialUser } from '@/api/social/records';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { capitalize } from '@/lib/text';
import { useSubmit } from '@/lib/useSubmit';
import { useAppDispatch } from '@/store/hooks';
import type { TemplateKey } from '@/store/player/state';
import { shareWorkout } from '@/store/workouts/copyRequests';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { MessageDialog } from '@/ui/feedback/MessageDialog';
import { Picture } from '@/ui/Picture';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { FriendChooser } from './FriendChooser';

interface Props {
  modalVisible?: boolean;
  workoutId: TemplateKey | undefined;
  onClose: () => void;
}

/** The sheet in which the member sends a workout to one friend. */
export function FriendsList({ modalVisible = false, workoutId, onClose }: Props) {
  const dispatch = useAppDispatch();
  // Keeps the workout beside the name, so the message shows only for the workout that was sent. If
  // the parent passes another `workoutId`, the chooser is back without a reset.
  const [sent, setSent] = useState<{ workoutId: TemplateKey; name: string }>();

  const send = useSubmit(async (friend: SocialUser) => {
    // A falsy result leaves `sent` unset, so the sheet stays open and the member can try again.
    if (workoutId === undefined || !(await dispatch(shareWorkout(friend.id, 'workout', workoutId)))) return;
    // Each word is capitalized by itself, because the name goes into the middle of a translated
    // sentence, where the text style used in the friend rows cannot reach it alone.
    setSent({ workoutId, name: displayName(friend).split(' ').map(capitalize).join(' ') });
  });
  // `sent` has to be cleared as well: this component can stay mounted while hidden, and sharing
  // the same workout again would otherwise open on the old message.
  const finish = () => {
    setSent(undefined);
    onClose();
  };

  if (modalVisible && sent && sent.workoutId === workoutId) {
    return (
      <MessageDialog
        picture={<Picture name="stars" width={160} height={110} />}
        title={strings('workout.sent_workout_successful')}
        text={strings('workout.recipient_receive_notification', { user_name: sent.name })}
        onClose={finish}
      >
        <GradientButton text={strings('done')} size="medium" colorPreset="primary" onPress={finish} />
      </MessageDialog>
    );
  }
  return (
    <BottomSheet visible={modalVisible} title={strings('shop.send_workout')} onClose={onClose} style={styles.sheet}>
      <FriendChooser sending={send.busy} onSend={send.run} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ sheet: { flex: 1, marginTop: 100 } });
