/*
 * Shows the workout order as a list that can be sorted, with one button for adding to it. No copy
 * is held here: the rows are derived from the store by toRows on each render, and changes go back
 * through toOrder. The status of the workout decides whether the button adds an exercise or a
 * block, or is left out.
 */
import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateCurrentWorkout } from '@/store/logging/currentWorkout';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { KeyboardRoom } from '@/ui/layout/KeyboardRoom';
import { Screen } from '@/ui/layout/Screen';
import { useKeyboardInsets } from '@/ui/layout/useKeyboardInsets';
import { EmptyState } from '@/ui/lists/EmptyState';
import { SortableList } from '@/ui/lists/SortableList';
import { ExerciseListCell } from '../components/strength/ExerciseListCell';
import { type ExerciseListRow, moveRow, newBlock, toOrder, toRows } from '../exerciseRows';
import { statusOf } from '../statusOf';

/** Every change goes to the current workout at once; the log screen beneath saves it. */
export function LogExercisesScene() {
  const dispatch = useAppDispatch();
  // Without a current workout the screen still renders, from an empty record.
  const workout = useAppSelector((state) => state.training.currentWorkout) ?? {};
  const automaticallyAdjustKeyboardInsets = useKeyboardInsets();
  const status = statusOf(workout);
  const rows = toRows(workout.workout_order);
  // Replaces the whole order, so callers must pass the complete list of rows and not just the
  // changed one.
  const store = (changed: readonly ExerciseListRow[]) =>
    dispatch(updateCurrentWorkout({ workout_order: toOrder(changed) }));

  const addExercise = {
    hint: strings('log_activity.log_exercises_empty_text'),
    text: strings('log_activity.add_exercise_button'),
    // The chosen exercise is added to the end of the rows as they were when the picker was opened.
    onPress: () => ReactNavigationActions.selectExercise({ callback: (exercise) => store([...rows, exercise]) }),
  };
  const addBlock = {
    hint: strings('log_activity.log_exercises_blocks_text'),
    text: strings('log_activity.add_block_button'),
    onPress() {
      // A missing or zero counter starts at 1. With a counter of 3, the new block gets 3 and 4 is
      // stored. `store` leaves the counter alone, so removing a block does not free its number for
      // the next one.
      const number = workout.blockNamingNumber || 1;
      const order = [...toOrder(rows), newBlock(number)];
      // Order and counter go in one update, so that no block is stored without its number being
      // used up.
      dispatch(updateCurrentWorkout({ workout_order: order, blockNamingNumber: number + 1 }));
    },
  };
  // A skipped workout, or one without a status, gets no button in the empty state or under the
  // list.
  const add = status && { performed: addExercise, planned: addBlock, template: addBlock, skipped: undefined }[status];

  // Rows are keyed by position, so after a move a key belongs to whichever row now stands there.
  return (
    <Screen edges={['top']}>
      <KeyboardRoom>
        <TopBar title={strings('log_activity.log_exercises_title')} shadow />
        {rows.length === 0 ? (
          <EmptyState
            icon="workouts"
            title={strings('log_activity.log_exercises_empty_title')}
            text={add?.hint}
            action={add}
          />
        ) : (
          <SortableList
            data={rows}
            keyExtractor={(_, index) => String(index)}
            renderItem={({ item, index }) => <ExerciseListCell row={item} index={index} rows={rows} onChange={store} />}
            // The dragged row has a shadow.
            shouldUpdateActiveItem
            onReorder={({ from, to }) => store(moveRow(rows, from, to))}
            initialNumToRender={16}
            automaticallyAdjustKeyboardInsets={automaticallyAdjustKeyboardInsets}
            contentContainerStyle={styles.list}
            ListFooterComponent={
              add && <GradientButton {...add} size="large" colorPreset="secondary" containerStyle={styles.add} />
            }
          />
        )}
      </KeyboardRoom>
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 12, paddingBottom: 32 },
  add: { marginHorizontal: 16, marginTop: 12 },
});
