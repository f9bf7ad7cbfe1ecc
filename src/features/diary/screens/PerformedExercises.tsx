/*
 * Shows what was done in a workout as a list of sets, rests and blocks. The route brings the order
 * and the exercises, performedRows puts them into words in the member's weight unit, and Row draws
 * each result. A block draws its inner rows with Row again, so blocks may lie inside each other to
 * any depth. Nothing is loaded or stored here.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { useUnits } from '@/features/common/useUnits';
import { shownName } from '@/i18n/shownName';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { Text } from '@/ui/text/Text';
import { type PerformedRow, performedRows } from '../performedOrder';

const { highlight, onPrimary, light_text, border, grey_background, container_background } = brand.colors;

/**
 * Handles sets and rests first; what remains is a block, which is how TypeScript knows that the
 * title and inner rows exist below.
 */
function Row({ row }: { row: PerformedRow }) {
  if (row.kind === 'set') {
    return (
      <View style={styles.set}>
        <Text variant="subTitle" style={styles.wide}>
          {row.name}
        </Text>
        <Text color={light_text}>{row.text}</Text>
      </View>
    );
  }
  // The rest style stands after the pill style, as the later one wins: it turns the pill's
  // highlight colour grey.
  if (row.kind === 'rest') {
    return (
      <View style={[styles.pill, styles.rest]}>
        <Text variant="tabText">{row.text}</Text>
      </View>
    );
  }
  // The block's border and padding sit around its inner rows, so each level moves 17 further in: 3
  // for the line and 14 for the space. The comment and the rules are left out when empty, by a
  // ternary with null, because a bare empty text outside a Text component is an error in React
  // Native.
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <View style={styles.pill}>
          <Text variant="h8" color={onPrimary}>
            {strings('workout.block_x', { count: row.number })}
          </Text>
        </View>
        <Text variant="header" style={styles.wide}>
          {shownName(row.title)}
        </Text>
      </View>
      {row.comment ? <Text style={styles.note}>{row.comment}</Text> : null}
      {row.rules ? (
        <Text style={styles.note}>
          <Text variant="h7">{strings('notations.rules')}</Text>
          {row.rules}
        </Text>
      ) : null}
      {row.rows.map((inner, index) => (
        <Row key={index} row={inner} />
      ))}
    </View>
  );
}

/**
 * Only the outermost rows are items of the list; a block with all it holds is one item. Rows have
 * no id, and the same exercise can occur twice, so the index is the key. That suits rows that are
 * never moved or removed one by one. Missing parameters give an empty list.
 */
export function PerformedExercises({ route: { params } }: ScreenProps<'exercises'>) {
  const rows = performedRows(params.workoutOrder ?? [], params.exercises ?? [], useUnits().weight);
  return (
    <Screen background={container_background} edges={['top']}>
      <TopBar title={strings('notations.exercises')} />
      <List
        data={rows}
        keyExtractor={(_row, index) => String(index)}
        renderItem={({ item }) => <Row row={item} />}
        initialNumToRender={20}
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 20 },
  set: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: border,
  },
  wide: { flex: 1 },
  pill: { paddingHorizontal: 12, paddingVertical: 5, borderRadius: brand.pillRadius, backgroundColor: highlight },
  rest: { alignSelf: 'center', marginVertical: 10, backgroundColor: grey_background },
  block: { marginVertical: 10, paddingLeft: 14, borderLeftWidth: 3, borderLeftColor: highlight },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  note: { marginTop: 8, lineHeight: 20 },
});
