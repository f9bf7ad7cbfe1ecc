/*
 * Shows one logged exercise as a draggable row with a menu button beside it. Pressing the row
 * opens the exercise editor, which is given onChange as its callback, and the menu runs the copy,
 * move and delete actions passed in. Whether the menu is open is the one thing kept here; the list
 * itself is changed by the owner.
 */
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ExerciseEntry } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppSelector } from '@/store/hooks';
import { selectPreferences } from '@/store/user/selectors';
import { IconButton } from '@/ui/buttons/IconButton';
import { DraggableRow } from '@/ui/lists/DraggableRow';
import { BottomMenu, type MenuItem } from '@/ui/sheets/BottomMenu';
import { setText } from '../../setText';
import { ExerciseSummary } from './ExerciseSummary';

interface Props {
  exercise: ExerciseEntry;
  /**
   * One array serves both the menu and DraggableRow, so the two offer the same moves.
   * ExerciseListCell leaves out a move that would pass an end of the list, so there may be fewer
   * than two.
   */
  moves: readonly MenuItem[];
  onChange: (exercise: ExerciseEntry) => void;
  copyItem: () => void;
  deleteItem: () => void;
}

export function LogExercisesItem({ exercise, moves, onChange, copyItem, deleteItem }: Props) {
  const unit = useAppSelector(selectPreferences).unit_weight;
  const [displayMenu, setDisplayMenu] = useState(false);
  // The empty default keeps the word "undefined" out of the spoken labels.
  const { name = '' } = exercise.data;
  // Shown under the name and also read out in the row's label, with the member's weight unit
  // applied.
  const detail = setText(exercise.data, unit);
  // Built anew at each render, so the actions belong to the row's current position and not to an
  // earlier one.
  const menu = [
    { title: strings('copy'), action: copyItem },
    // A keyboard can neither drag nor reach an accessibility action.
    ...moves,
    { title: strings('delete'), action: deleteItem, color: brand.colors.error },
  ];

  return (
    <View style={styles.row}>
      <DraggableRow
        label={`${name}, ${detail}`}
        moves={moves}
        onPress={() => ReactNavigationActions.editStrengthExercise({ exercise, callback: onChange })}
      >
        <ExerciseSummary name={name} video={exercise.video} detail={detail} />
      </DraggableRow>
      <IconButton
        icon={EllipsisVertical}
        label={strings('logging.actions_for', { name })}
        size={20}
        onPress={() => setDisplayMenu(true)}
        style={styles.menu}
      />
      <BottomMenu menu={menu} display={displayMenu} onCloseCB={() => setDisplayMenu(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  menu: { width: 48, height: 56 },
});
