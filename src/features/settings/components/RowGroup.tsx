/*
 * Draws titled groups of rows on a card, with a divider between neighbours but none after the
 * last.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/layout/Card';
import { ListRow, type ListRowProps } from '@/ui/lists/ListRow';
import { SectionHeader } from '@/ui/lists/SectionHeader';

export type Row = ListRowProps;

export function Section({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <View role="group" aria-label={title}>
      {title ? <SectionHeader title={title} style={styles.heading} /> : null}
      {children}
    </View>
  );
}

/** A card of rows. False stands for a row that is left out. */
export function RowGroup({ title, rows }: { title?: string; rows: readonly (Row | false)[] }) {
  // Filtered before the dividers are set, since they go by index: of [A, false, B] two remain, A
  // gets a divider and B none. Titles serve as keys, so they must differ within a group.
  const shown = rows.filter((row) => row !== false);
  return (
    <Section title={title}>
      <Card padded={false}>
        {shown.map((row, index) => (
          <ListRow key={row.title} divider={index < shown.length - 1} {...row} />
        ))}
      </Card>
    </Section>
  );
}

const styles = StyleSheet.create({ heading: { paddingHorizontal: 4, paddingTop: 4 } });
