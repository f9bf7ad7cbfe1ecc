/*
 * Draws one entry of the flat strength list, in which a block is a header row, its members and a
 * footer row. The cells of a block share a background, and header and footer carry the rounded
 * corners, so that separate rows look like one card. Changes are worked out from rows and index by
 * the list helpers, and the resulting rows go to onChange.
 */
import { StyleSheet, View } from 'react-native';
import { useIsActive } from 'react-native-reorderable-list';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { blockEndAfter, copyRow, type ExerciseListRow, moveRow, removeBlock, splice } from '../../exerciseRows';
import { LogExercisesItem } from './LogExercisesItem';
import { LogExercisesLapFooter } from './LogExercisesLapFooter';
import { LogExercisesLapHeader } from './LogExercisesLapHeader';
import { LogExercisesRest } from './LogExercisesRest';

interface Props {
  row: ExerciseListRow;
  index: number;
  rows: readonly ExerciseListRow[];
  onChange: (rows: readonly ExerciseListRow[]) => void;
}

/** One row of the list, on its share of a block's card or on a card of its own. */
export function ExerciseListCell({ row, index, rows, onChange }: Props) {
  // Called before the early returns, since a hook has to run whatever type the row has.
  const isDragged = useIsActive();
  const replace = (changed: ExerciseListRow) => onChange(splice(rows, index, 1, changed));
  const remove = () => onChange(splice(rows, index, 1));

  if (row.type === 'lap') {
    return (
      <View style={[styles.sides, styles.top]}>
        <LogExercisesLapHeader lap={row} updateLap={replace} />
      </View>
    );
  }
  // Adding splices at the footer's own index and removes nothing, so the new member lands just
  // above the footer, inside the block. Deleting goes through removeBlock because remove would
  // take out the footer row alone.
  if (row.type === 'lapend') {
    return (
      <View style={[styles.sides, styles.bottom]}>
        <LogExercisesLapFooter
          onAdd={(member) => onChange(splice(rows, index, 0, member))}
          onDelete={() => onChange(removeBlock(rows, index))}
        />
      </View>
    );
  }

  // A move past either end is dropped because rows has nothing there: at index 0 the move up has
  // to = -1, and rows[-1] is undefined.
  const moves = [
    { title: strings('logging.move_up'), to: index - 1 },
    { title: strings('logging.move_down'), to: index + 1 },
  ]
    .filter(({ to }) => rows[to])
    .map(({ title, to }) => ({ title, action: () => onChange(moveRow(rows, index, to)) }));
  // Undefined stands for a row outside a block. An exercise then rounds all four corners itself,
  // while a rest goes without a background.
  const inBlock = blockEndAfter(rows, index) !== undefined;

  return row.type === 'rest' ? (
    <View style={inBlock ? styles.sides : styles.bare}>
      <LogExercisesRest
        seconds={row.data.duration ?? 0}
        moves={moves}
        onChange={(duration) => replace({ ...row, data: { ...row.data, duration } })}
        onDelete={remove}
      />
    </View>
  ) : (
    <View style={[styles.sides, !inBlock && [styles.top, styles.bottom], isDragged && styles.dragged]}>
      <LogExercisesItem
        exercise={row}
        moves={moves}
        onChange={replace}
        copyItem={() => onChange(copyRow(rows, index))}
        deleteItem={remove}
      />
    </View>
  );
}

/**
 * Taken from the style that a dragged row gets, so lifting a lone card leaves its corners as they
 * were.
 */
const radius = brand.styles.shadowedRoundedCard.borderRadius;

const styles = StyleSheet.create({
  bare: { marginHorizontal: 16 },
  sides: { marginHorizontal: 16, backgroundColor: brand.colors.container_background },
  top: { marginTop: 5, borderTopLeftRadius: radius, borderTopRightRadius: radius },
  bottom: { marginBottom: 5, borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
  dragged: brand.styles.shadowedRoundedCard,
});
