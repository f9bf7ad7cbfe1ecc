/*
 * Asks what to do with an unfinished workout, showing its name and date and two buttons to start
 * over or go on. It keeps no state and changes nothing itself: a press goes straight to the
 * caller's handler, which decides what becomes of the workout. The buttons sit in the form's
 * footer, while the question and the workout's card are centred in its content.
 */
import PencilLine from 'lucide-react-native/icons/pencil-line';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { shownName } from '@/i18n/shownName';
import { strings } from '@/i18n/strings';
import type { CurrentWorkout } from '@/store/logging/state';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { FormScreen } from '@/ui/layout/FormScreen';
import { EmptyState } from '@/ui/lists/EmptyState';
import { Text } from '@/ui/text/Text';

interface Props {
  /**
   * Read for its activity and date alone, so that the member can recognise the entry before
   * choosing.
   */
  workout: CurrentWorkout;
  /**
   * Runs on the press itself. No confirmation is asked here, so one that is wanted has to come
   * from the caller.
   */
  onRestart: () => void;
  onContinue: () => void;
}

/** Offers to go on with a workout that was never saved. */
export function ContinueView({ workout, onRestart, onContinue }: Props) {
  // Built apart from the screen because FormScreen takes them as its footer prop and not among its
  // children.
  const buttons = (
    <>
      <OutlineButton
        text={strings('log_activity.button_text_restart')}
        size="large"
        color={brand.colors.primary}
        onPress={onRestart}
      />
      <GradientButton
        text={strings('log_activity.button_text_continue')}
        size="large"
        colorPreset="primary"
        onPress={onContinue}
      />
    </>
  );
  return (
    <FormScreen title={strings('log_activity.select_activity_title')} footer={buttons} contentStyle={styles.content}>
      <EmptyState
        icon={PencilLine}
        title={strings('log_activity.continue_workout_header')}
        text={strings('log_activity.continue_workout_text')}
        style={styles.question}
      />
      <View style={styles.workout}>
        <Text variant="h5" style={styles.name}>
          {shownName(workout.activity)}
        </Text>
        <Text color={brand.colors.light_text}>{dateText(workout.date, 'DD MMM')}</Text>
      </View>
    </FormScreen>
  );
}

/**
 * The name's flex takes the spare width, which pushes the date to the end of the row.
 */
const styles = StyleSheet.create({
  content: { justifyContent: 'center' },
  question: { flexGrow: 0, padding: 8 },
  workout: { ...brand.styles.field, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 20 },
  name: { flex: 1 },
});
