/*
 * Lists the stops of a journey as rows joined by a vertical line, and reports the one that is
 * pressed. The parent holds the selection, so a press changes nothing here until a new `selected`
 * comes back. Progress is drawn from the index of the current leg's start, apart from the
 * selection.
 */
import { StyleSheet, View } from 'react-native';
import type { Journey, Milestone } from '@/api/challenges/statsRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { Card } from '@/ui/layout/Card';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  journey: Journey;
  selected: Milestone;
  onSelect: (milestone: Milestone) => void;
}

/** All stops, one below the other. The way to each is coloured as far as the company has come. */
export function SubGoals({ journey, selected, onSelect }: Props) {
  const { milestones, current_leg, percent } = journey;
  // It is -1 if the leg's start is not among the stops, and then nothing is coloured, as no index
  // is below it.
  const current = milestones.findIndex(({ id }) => id === current_leg.start_milestone.id);
  const last = milestones.length - 1;

  // The first stop is tested before the last, so a lone stop gets the start marker. The end marker
  // goes by the percentage and not by `current`.
  function markOf(index: number) {
    if (index === 0) return <Picture name="start_marker" size={MARK} />;
    if (index === last) return <Picture name={percent === 100 ? 'red_end_marker' : 'grey_end_marker'} size={MARK} />;
    return <View style={[styles.dot, index < current && styles.passed]} />;
  }

  // A row draws the line that leads down from it, so the last has none. With `current` at 2, the
  // lines of rows 0 and 1 are coloured, and the colour ends at stop 2.
  return (
    <Card padded={false} style={styles.card}>
      <Text role="heading" variant="header" style={styles.title}>
        {strings('challenges.sub_goals')}
      </Text>
      {milestones.map((milestone, index) => {
        const isSelected = milestone.id === selected.id;
        return (
          <Touchable
            key={milestone.id}
            label={milestone.name}
            aria-current={isSelected}
            onPress={() => onSelect(milestone)}
            style={styles.row}
          >
            {index === last ? null : <View style={[styles.line, index < current && styles.passed]} />}
            <View style={styles.mark}>{markOf(index)}</View>
            <Text variant={isSelected ? 'h5' : 'large_body'} style={styles.name}>
              {milestone.name}
            </Text>
          </Touchable>
        );
      })}
    </Card>
  );
}

/**
 * These may stand below the component, which reads them when it is drawn, but must stay above the
 * styles, which read them as the module loads.
 */
const MARK = 28;
const ROW = 56;
const { highlight, border } = brand.colors;

/**
 * The line's left edge is 16 + 28 / 2 - 1 = 29, which centres its 2 points on the mark. The 16 is
 * the row's padding. Rows need a fixed height with no gap between them, as the line starts at 28
 * and runs 56 down, to the middle of the next.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 16 },
  title: { paddingHorizontal: 16, paddingBottom: 4 },
  row: { height: ROW, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  mark: { width: MARK, alignItems: 'center' },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: border },
  // From the middle of this mark to that of the next, under both.
  line: { position: 'absolute', left: 16 + MARK / 2 - 1, top: ROW / 2, width: 2, height: ROW, backgroundColor: border },
  passed: { backgroundColor: highlight },
  name: { flex: 1 },
});
