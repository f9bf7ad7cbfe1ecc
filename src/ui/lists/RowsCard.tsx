/*
 * Puts its children on a card without padding and hands them to `LongRows`, so a long group is
 * drawn in batches.
 */
import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { Card } from '../layout/Card';
import { Hairline } from '../layout/Hairline';
import { LongRows } from './LongRows';

/** A card of rows with lines between them. Nothing without rows. */
export function RowsCard({ children }: { children: ReactNode }) {
  // `toArray` drops null, undefined and booleans, so a row left out as `false` gets no line and
  // does not count towards an empty card.
  const rows = Children.toArray(children);
  if (rows.length === 0) return null;
  // The index runs on across batches: the first row of the second batch has index 30, not 0, and
  // so still gets its line above.
  return (
    <Card padded={false}>
      <LongRows
        items={rows}
        renderRow={(row, index) => (
          <Fragment key={index}>
            {index > 0 ? <Hairline style={styles.rule} /> : null}
            {row}
          </Fragment>
        )}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  rule: { marginLeft: 16, backgroundColor: brand.colors.border },
});
