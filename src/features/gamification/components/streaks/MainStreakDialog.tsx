/*
 * Lets the member pick one of the followed streaks as the main one, in a bottom sheet. Whether the
 * question is due is kept in the store, while the choice is kept here. Closing sets the flag that
 * ends the question, and confirming does so only after the choice has been saved.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { showFailure } from '@/store/dialogs';
import { setMainStreakDialogDisplayed } from '@/store/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { Circle } from '@/ui/fields/Circle';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Text } from '@/ui/text/Text';
import { setMainStreak } from '../../streakActions';
import type { StreakEntry } from '../../streaks';

/** Asks who follows streaks but has left the main one for another. */
export function MainStreakDialog({ ongoing }: { ongoing: readonly StreakEntry[] }) {
  const dispatch = useAppDispatch();
  // A screen can stay mounted beneath another one, and its sheet must not appear over that.
  const isFocused = useIsFocused();
  const isDue = useAppSelector(({ home }) => home.mainStreakInitiated && !home.mainStreakDialogDisplayed);
  // Undefined while nothing is chosen, which disables the confirming button. Pressing the chosen
  // row again leads back to that.
  const [chosenId, setChosenId] = useState<string>();
  // False for an empty list as well, so nobody is asked who follows nothing. Two streaks without
  // `master` make it true, and a single one with it makes it false.
  const isMissing = ongoing.length > 0 && !ongoing.some(({ master }) => master);
  const close = () => void dispatch(setMainStreakDialogDisplayed(true));

  const confirm = useSubmit(async () => {
    // Looked up in the present list, which may have changed since the choice. If the streak is
    // gone, nothing is saved and the sheet just closes.
    const chosen = ongoing.find(({ id }) => id === chosenId);
    // Returns before `close`, so a failure leaves the flag unset and the choice in place for
    // another try.
    if (chosen && !(await dispatch(setMainStreak(chosen)))) return showFailure();
    close();
    setChosenId(undefined);
  });

  // `confirm.busy` holds the sheet open during the save: once `ongoing` contains the new main
  // streak, `isMissing` turns false and would hide the sheet too early.
  return (
    <BottomSheet
      visible={isFocused && isDue && (isMissing || confirm.busy)}
      onClose={close}
      title={strings('gamification.master_streak_dialog_title')}
    >
      <ScrollView bounces={false} contentContainerStyle={styles.choices}>
        <Text align="center">{strings('gamification.master_streak_dialog_info')}</Text>
        <Text variant="h7" align="center">
          {strings('gamification.master_streak_dialog_selection_question')}
        </Text>
        {ongoing.map(({ id, title, icon }) => (
          <Touchable
            key={id}
            role="radio"
            label={title}
            aria-checked={id === chosenId}
            onPress={() => setChosenId(id === chosenId ? undefined : id)}
            style={[styles.choice, id === chosenId && styles.chosen]}
          >
            <Circle active={id === chosenId} />
            <RemotePicture uri={icon} fit="contain" style={styles.icon} />
            <Text variant="h7" style={styles.title}>
              {title}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <GradientButton
          size="medium"
          colorPreset="primary"
          text={strings('gamification.master_streak_dialog_ok_btn')}
          disabled={!chosenId}
          loading={confirm.busy}
          onPress={confirm.run}
        />
        <TextButton
          text={strings('cancel')}
          color={brand.colors.linkText}
          showArrow={false}
          onPress={() => {
            close();
            // The component stays mounted behind the closed sheet, so the choice would otherwise
            // outlast it.
            setChosenId(undefined);
          }}
        />
      </View>
    </BottomSheet>
  );
}

/**
 * Each choice has a border from the start. Choosing it changes only the colour, and nothing
 * shifts.
 */
const styles = StyleSheet.create({
  choices: { gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  choice: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: brand.colors.border,
    borderRadius: brand.radius,
  },
  chosen: { borderColor: brand.colors.secondary },
  icon: { width: 32, height: 32 },
  title: { flex: 1, marginLeft: 8 },
  foot: { gap: 4, paddingHorizontal: 16, paddingVertical: 8 },
});
