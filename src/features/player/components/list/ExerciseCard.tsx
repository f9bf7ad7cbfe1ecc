/*
 * Shows one exercise as a row of the workout list, and below it the set inputs or a countdown
 * while the row is selected. Presses on the row or its contents select the item and report the
 * pick, and the check box stores the set values along with the completion.
 */
import type { ExerciseItem } from '@/store/player/items';
import { CountdownBar } from '../../timer/CountdownBar';
import { useItemActions } from '../../useItemActions';
import { useSetValues } from '../../useSetValues';
import { PlayerExerciseInfo } from '../exercise/PlayerExerciseInfo';
import { RepsInputView } from '../exercise/RepsInputView';
import { RowFrame } from './RowFrame';
import { useRowTimer } from './useRowTimer';

interface Props {
  item: ExerciseItem;
  index: number;
  selected: boolean;
  /** The member has chosen this exercise by hand. */
  onPicked: () => void;
}

export function ExerciseCard({ item, index, selected, onPicked }: Props) {
  const { select, setCompleted, changeExercise } = useItemActions(index);
  const { values, storeValues } = useSetValues(item, index, selected);
  // The controls of the selected card only; its countdown keeps its time while another is selected.
  const kind = selected ? item.data.execution_type : undefined;
  // Called for a counted exercise too, since hooks must run in the same order in each render. The
  // timer then gets false for both flags and does not run.
  const bar = useRowTimer(index, item.data.duration, kind === 'time', kind === 'time');
  // Both elements are created, but only the one under `kind` is handed on and mounted.
  const controls = { reps: <RepsInputView {...{ item, index, values }} />, time: <CountdownBar {...bar} /> };

  const pick = () => {
    select();
    onPicked();
  };
  // Ticking and unticking both store the values, before the completion changes.
  const check = (completed: boolean) => {
    storeValues();
    setCompleted(completed);
  };

  return (
    <RowFrame
      name={item.exercise?.name ?? ''}
      selected={selected}
      completed={item.completed}
      showSideBar={item.showSideBar}
      onPress={pick}
      onCheck={check}
      controls={kind && controls[kind]}
    >
      <PlayerExerciseInfo
        {...{ item, values, selected }}
        enablePopup={selected}
        onSelect={pick}
        changeExercise={selected ? changeExercise : undefined}
      />
    </RowFrame>
  );
}
