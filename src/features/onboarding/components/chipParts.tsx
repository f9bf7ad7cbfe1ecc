/*
 * Lays out chips in centred, wrapping rows, and shows the chosen ones under a heading in a panel
 * closed off by a thin line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Text } from '@/ui/text/Text';

export function ChipRows({ children }: { children: ReactNode }) {
  return <View style={styles.rows}>{children}</View>;
}

/** What has been chosen so far, or `emptyText`. */
export function ChosenPanel({
  heading,
  emptyText,
  children,
}: {
  heading: string;
  emptyText: string;
  children?: ReactNode;
}) {
  // The fallback text depends on `children` being falsy. An empty array or an element that draws
  // nothing would leave the panel blank.
  return (
    <View style={styles.panel}>
      <Text role="heading" variant="header" align="center">
        {heading}
      </Text>
      {children || (
        <Text color={brand.colors.light_text} align="center">
          {emptyText}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  panel: {
    gap: 12,
    paddingBottom: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: brand.colors.border,
  },
});
