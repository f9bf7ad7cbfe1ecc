/*
 * Renders the scores of one condition as a table with a column per style and a row per part,
 * closed by a row of sums. Header and data rows run through the same `columns`, so a number stands
 * under its own code whatever the order there. The sums are added up here from the three parts,
 * and so agree with the rows above them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LifoScoreDetails } from '@/api/surveys/lifo';
import { strings } from '@/i18n/strings';
import { ScalingText } from '@/ui/text/ScalingText';

/**
 * The order here is the order on screen. `as const` keeps the codes as literal types, so that they
 * can index the scores.
 */
const columns = [
  { code: 'SG', color: '#b1c4d8' },
  { code: 'CT', color: '#bb9f97' },
  { code: 'CH', color: '#c0ccb8' },
  { code: 'AD', color: '#ecdeb1' },
] as const;

/** What the scores of one condition are made of, and their sums. */
export function LifoTable({ result: { avsikt, beteende, effekt } }: { result: LifoScoreDetails }) {
  // Adds up the given parts per style. A single part comes out as it is, while parts of 7, 8 and 6
  // for one style give 21 in its cell.
  const getDataRow = (name: string, parts: (typeof avsikt)[]) => (
    <Row name={name}>
      {columns.map(({ code }) => (
        <View key={code} role="cell" style={styles.cell}>
          <ScalingText variant="h7" align="center">
            {parts.reduce((sum, scores) => sum + scores[code], 0)}
          </ScalingText>
        </View>
      ))}
    </Row>
  );
  return (
    <View role="table" style={styles.table}>
      <Row>
        {columns.map(({ code, color }) => (
          <View key={code} role="columnheader" style={[styles.cell, { backgroundColor: color }]}>
            <ScalingText variant="button" align="center">
              {code}
            </ScalingText>
          </View>
        ))}
      </Row>
      {getDataRow(strings('lifo.intention'), [avsikt])}
      {getDataRow(strings('lifo.behaviour'), [beteende])}
      {getDataRow(strings('lifo.effect'), [effekt])}
      {getDataRow(strings('lifo.sum'), [avsikt, beteende, effekt])}
    </View>
  );
}

/**
 * Without a `name`, as in the header, the first cell is still drawn, in grey. Leaving it out would
 * shift the codes one column to the left of their numbers.
 */
const Row = ({ name, children }: { name?: string; children: ReactNode }) => (
  <View role="row" style={styles.row}>
    <View role={name ? 'rowheader' : 'cell'} style={[styles.cell, !name && styles.blank]}>
      <ScalingText variant="button" size={10} align="right" numberOfLines={1} style={styles.name}>
        {name}
      </ScalingText>
    </View>
    {children}
  </View>
);

const LINE = '#dddddd';

/**
 * Cells draw only their top and left lines, and the table adds the right and bottom ones. This way
 * neighbouring cells don't double the line between them.
 */
const styles = StyleSheet.create({
  table: { borderRightWidth: 1, borderBottomWidth: 1, borderColor: LINE },
  row: { height: 20, flexDirection: 'row' },
  cell: { flex: 1, justifyContent: 'center', borderTopWidth: 1, borderLeftWidth: 1, borderColor: LINE },
  blank: { backgroundColor: '#D9D9D9' },
  name: { paddingRight: 4 },
});
