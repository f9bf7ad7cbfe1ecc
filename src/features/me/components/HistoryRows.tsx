/*
 * Draws a measure's history in two parts: a card with the curve and its figures, and a table of
 * headings and rows. Each part takes the changes as stored and leaves units to the scale it is
 * given, so the curve, the figures and the rows agree. Headings and rows share one row style and
 * the same column styles, which keeps them aligned.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { changeText } from '@/features/diary/testValues';
import { strings } from '@/i18n/strings';
import { GeneralLineGraph } from '@/ui/charts/GeneralLineGraph';
import { Card } from '@/ui/layout/Card';
import { Figures } from '@/ui/layout/StatsCard';
import { Text } from '@/ui/text/Text';
import type { MeasuredChange } from '../measureHistory';
import { rangeFigures } from '../rangeFigures';
import type { Scale } from '../useScale';

/** The curve over a history, and what it comes to. */
export function HistorySummary(props: { name: string; changes: readonly MeasuredChange[]; scale: Scale }) {
  const { name, changes, scale } = props;
  // The figures get the values in the opposite order to the curve. The map has already made a new
  // array, so reversing it leaves the caller's list as it was.
  const values = changes.map(({ value }) => value).reverse();
  return (
    <Card style={styles.summary}>
      <GeneralLineGraph
        label={name}
        notations={changes.map(({ date, value }) => ({ date, value: scale.inUnit(value) }))}
      />
      <Figures columns={4} figures={rangeFigures(values, scale.text)} />
    </Card>
  );
}

const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/**
 * Each key serves as text key and as style name, so a new column needs an entry in both.
 */
export const HistoryHeadings = () => (
  <Row>
    {(['date', 'value', 'change'] as const).map((key) => (
      <Text key={key} size={12} color={brand.colors.light_text} style={styles[key]}>
        {strings(key)}
      </Text>
    ))}
  </Row>
);

/**
 * The change is converted to the shown unit before it is put into words, while the value goes to
 * the scale unconverted.
 */
export function HistoryRow({ date, value, change, scale }: MeasuredChange & { scale: Scale }) {
  return (
    <Row>
      <Text variant="h7" style={styles.date}>
        {date}
      </Text>
      <Text variant="h7" style={styles.value}>
        {scale.text(value)}
      </Text>
      <Text variant="h7" style={styles.change}>
        {changeText(scale.inUnit(change), scale.unit)}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 16 },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: brand.colors.border,
  },
  date: { flex: 1.2 },
  value: { flex: 1, textAlign: 'right' },
  change: { flex: 1, textAlign: 'right' },
});
