/*
 * Edits one set of a strength exercise, either an existing entry or a fresh one made from a
 * catalogue exercise. The set is held locally until Done, which hands it to the caller's callback
 * and remembers the mode used. That remembered mode is where the next fresh set starts.
 */
import { useState } from 'react';
import type { StrengthExercise } from '@/api/logging/catalogueRecords';
import type { ExecutionType, ExerciseData, ExerciseEntry } from '@/api/workouts/records';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setExerciseLoggerLastMode } from '@/store/logging/currentWorkout';
import { plannedSet } from '@/store/workouts/templateOf';
import { CommentBox } from '@/ui/fields/CommentBox';
import { EditorScreen } from '@/ui/layout/EditorScreen';
import { Text } from '@/ui/text/Text';
import { MinutesField, RepsField, SecondsField, WeightField } from '../components/strength/amountFields';
import { LastSets } from '../components/strength/LastSets';
import { ModeSwitch } from '../components/strength/ModeSwitch';

const firstSet = ({ id, name, video }: StrengthExercise, execution_type: ExecutionType): ExerciseEntry => ({
  type: 'exercise',
  video,
  data: { exercise_id: id, reps: 0, duration: 0, weight: 0, execution_type, name, comment: '' },
});

export function EditStrengthExerciseScene({ route: { params } }: ScreenProps<'editStrengthExercise'>) {
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const lastMode = useAppSelector((state) => state.training.exerciseLoggerMode);
  // Worked out again on each render, but the states below take only its first value, so a later
  // render does not reset what was typed.
  const item = 'exerciseTemplate' in params ? firstSet(params.exerciseTemplate, lastMode) : params.exercise;
  const [data, setData] = useState(item.data);
  // The duration is split for the two fields: 95 seconds become 1 minute and 35 seconds.
  const [minutes, setMinutes] = useState(Math.floor((item.data.duration ?? 0) / 60));
  const [seconds, setSeconds] = useState((item.data.duration ?? 0) % 60);
  const update = (fields: Partial<ExerciseData>) => setData((held) => ({ ...held, ...fields }));
  // For amounts and the mode: the held set goes through plannedSet first, and the new values are
  // laid over the result so that they win. A comment uses the plain `update`.
  const correct = (amounts: Partial<ExerciseData>) => setData((held) => ({ ...plannedSet(held), ...amounts }));
  // A set without a mode is treated as reps, and saved as such.
  const mode = data.execution_type ?? 'reps';

  const saveAndExit = () =>
    close(() => {
      // The time fields do not write to `data`, so its duration is replaced here: 1 minute and 35
      // seconds go back as 95.
      params.callback({ ...item, data: { ...data, execution_type: mode, duration: minutes * 60 + seconds } });
      dispatch(setExerciseLoggerLastMode(mode));
    });

  return (
    <EditorScreen
      title={strings('log_activity.exercise_details_title')}
      shadow
      action={{ text: strings('done'), onPress: saveAndExit }}
    >
      <Text role="heading" variant="h2" align="center">
        {data.name}
      </Text>
      <ModeSwitch value={mode} onChange={(execution_type) => correct({ execution_type })} />
      {mode === 'time' ? (
        <>
          <MinutesField value={minutes} onChange={setMinutes} />
          <SecondsField value={seconds} onChange={setSeconds} />
        </>
      ) : (
        <>
          <RepsField value={Number(data.reps) || 0} onChange={(reps) => correct({ reps })} />
          <WeightField value={Number(data.weight) || 0} onChange={(weight) => correct({ weight })} />
          <LastSets name={data.name} onPick={correct} />
        </>
      )}
      <CommentBox value={data.comment} onChange={(comment) => update({ comment })} />
    </EditorScreen>
  );
}
