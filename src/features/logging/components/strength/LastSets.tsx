/*
 * Reads the stored exercise history once after mounting and shows the sets of the named exercise
 * as chips. A tap passes that set's reps and weight to onPick. While the history is loading, or
 * when it has no entry for the name, nothing is rendered.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import {
  convertExerciseName,
  type ExerciseHistoryEntry,
  getExerciseDataFromStorage,
} from '@/store/logging/exerciseHistory';
import { selectPreferences } from '@/store/user/selectors';
import { Chip } from '@/ui/buttons/Chip';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { setText } from '../../setText';

interface Props {
  name: string | undefined;
  onPick: (set: { reps: number; weight: number }) => void;
}

/** The sets that were last saved of an exercise, to be taken over with one tap. */
export function LastSets({ name, onPick }: Props) {
  const unit = useAppSelector(selectPreferences).unit_weight;
  const [history, setHistory] = useState<ExerciseHistoryEntry[]>();
  // The void makes the effect return undefined; React would otherwise be handed a promise where it
  // expects a cleanup function.
  useEffect(() => void getExerciseDataFromStorage().then(setHistory), []);

  // Ids are compared with the converted name, so a raw name could miss its entry. A missing or
  // empty name finds nothing.
  const entry = name && history?.find(({ id }) => id === convertExerciseName(name));
  if (!entry) return null;
  // Makes numbers of stored values that may be text or missing: '12' becomes 12, while undefined
  // gives NaN and then 0.
  const sets = entry.data.map(({ reps, weight }) => ({ reps: Number(reps) || 0, weight: Number(weight) || 0 }));
  return (
    <View>
      <SectionHeader title={strings('workout.last_workout')} style={styles.heading} />
      <View style={styles.chips}>
        {sets.map((set, index) => (
          <Chip key={index} text={setText(set, unit)} onPress={() => onPick(set)} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 0, paddingTop: 0 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
