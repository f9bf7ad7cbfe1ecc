import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { WorkoutSaveResult, WorkoutTemplate } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { withOpacity } from '@/lib/color';
import type { Day } from '@/lib/days';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { showFailure } from '@/store/alerts';
import { isBusy } from '@/store/busy';
import { putWorkoutTemplateInState } from '@/store/home/workouts/actions';
import { saveWorkoutTemplate, savingPlayedWorkout } from '@/store/home/workouts/saves';
import { templateKeyOf } from '@/store/home/workouts/state';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { planTemplate } from '@/store/training/saveWorkouts';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { DatePicker } from '@/ui/sheets/DatePicker';

interface Props {
  workout: WorkoutTemplate;
  canPlan: boolean;
  onPerformed: (result: WorkoutSaveResult) => void;
}

const MARGIN = 16;
const FADE = 24;
const { buttons, container_background: ground } = brand.colors;

/** Floats over the foot of the page: starts the workout or saves it as performed, and plans it. */
export function WorkoutButtons({ workout, canPlan, onPerformed }: Props) {
  const dispatch = useAppDispatch();
  // Some editions open the page over the tab bar, down to the system's own bar.
  const insets = useSafeAreaInsets();
  const saving = useAppSelector((state) => isBusy(state, savingPlayedWorkout));
  const [datePickerVisible, setDatePickerVisible] = useState(false);
  const templateId = templateKeyOf(workout);
  const hasItems = !!workout.workout_order?.length;

  const start = () => {
    if (templateId === undefined) return;
    // A page in another tab may since have put its own record under the same key.
    dispatch(putWorkoutTemplateInState(workout));
    const fallbackImage = workout.header_url;
    ReactNavigationActions.performWorkoutList({ templateId, fallbackImage, isVideoModeAvailable: true });
  };
  const saveAsPerformed = async () => {
    const result = await dispatch(saveWorkoutTemplate(workout));
    if (result) onPerformed(result);
  };
  const plan = async (day: Day) => {
    setDatePickerVisible(false);
    if (templateId === undefined || !(await dispatch(planTemplate(templateId, day)))) showFailure();
  };

  return (
    <View style={[styles.row, { paddingBottom: Math.max(MARGIN, insets.bottom + 8) }]}>
      <LinearGradient colors={[withOpacity(ground, 0), ground]} locations={[0, 0.25]} style={styles.fade} />
      <GradientButton
        text={strings(hasItems ? 'workout.perform_workout' : 'workout.save_as_performed')}
        colorPreset="primary"
        size={canPlan ? 'medium' : 'large'}
        loading={!hasItems && saving}
        onPress={hasItems ? start : saveAsPerformed}
        style={styles.button}
        textStyle={styles.title}
      />
      {canPlan ? (
        <GradientButton
          text={strings('workout.plan_workout')}
          colors={[buttons.dark.start, buttons.dark.end]}
          size="medium"
          onPress={() => setDatePickerVisible(true)}
          style={styles.button}
          textStyle={[styles.title, { color: buttons.dark.title }]}
        />
      ) : null}
      <DatePicker visible={datePickerVisible} onConfirm={plan} onCancel={() => setDatePickerVisible(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 20,
    paddingTop: FADE,
    pointerEvents: 'box-none',
  },
  fade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  button: { flex: 1, minWidth: 0, paddingHorizontal: 6 },
  title: { fontFamily: brand.fonts.header.fontFamily, fontSize: 15, lineHeight: 17 },
});
