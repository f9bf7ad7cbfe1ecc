/*
 * Provides the frame for a page of samples: a bar, a scrolling body of titled groups, and a status
 * line under it. The page that uses the frame owns the report text and passes it down, so the
 * frame itself keeps no state.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { Text } from '@/ui/text/Text';

/** `report` is what the page's parts last told their owner. */
export function KitPage({ title, report, children }: { title: string; report?: string; children: ReactNode }) {
  // An empty report counts as none, so the status line is left out until there is text. It stands
  // outside the ScrollView and stays visible while the groups scroll.
  return (
    <Screen>
      <TopBar title={title} shadow />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {children}
      </ScrollView>
      {report ? (
        <Text role="status" color="white" style={styles.report}>
          {report}
        </Text>
      ) : null}
    </Screen>
  );
}

interface GroupProps {
  title: string;
  row?: boolean;
  dark?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function Group({ title, row, dark, style, children }: GroupProps) {
  // Later styles win: `dark` replaces the group's background, and the caller's `style` can
  // override everything before it.
  return (
    <>
      <SectionHeader title={title} />
      <View style={[styles.group, row && styles.row, dark && styles.dark, style]}>{children}</View>
    </>
  );
}

/**
 * Given as a Group's `style`, this removes the padding and the background, while the gap of 10
 * between children stays.
 */
export const edgeToEdge = { padding: 0, backgroundColor: 'transparent' };

const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  group: { gap: 10, padding: 16, backgroundColor: brand.colors.container_background },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  dark: { backgroundColor: brand.colors.dark_background },
  report: { padding: 12, backgroundColor: brand.colors.dark_background },
});
