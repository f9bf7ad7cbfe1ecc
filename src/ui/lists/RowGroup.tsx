import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListRow, type ListRowProps } from './ListRow';
import { RowsCard } from './RowsCard';
import { SectionHeader } from './SectionHeader';

export type Row = ListRowProps;

/** Anything under the heading of a group. */
export function Group({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <View role="group" aria-label={title}>
      {title ? <SectionHeader title={title} style={styles.heading} /> : null}
      {children}
    </View>
  );
}

/** A card of rows. False stands for a row that is left out. */
export function RowGroup({ title, rows }: { title?: string; rows: readonly (Row | false)[] }) {
  return (
    <Group title={title}>
      <RowsCard>{rows.map((row) => row && <ListRow key={row.title} {...row} />)}</RowsCard>
    </Group>
  );
}

const styles = StyleSheet.create({ heading: { paddingHorizontal: 0, paddingTop: 4 } });
