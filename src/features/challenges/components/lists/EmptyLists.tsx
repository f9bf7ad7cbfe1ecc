/*
 * Centres the `challenges_empty` picture and places the caller's children beneath it, with
 * `flexGrow: 1` letting the block take up the height its container has left.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/Picture';

/** Stands in place of a list without challenges. */
export const EmptyLists = ({ children }: { children: ReactNode }) => (
  <View style={styles.empty}>
    <Picture name="challenges_empty" width={200} height={160} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
});
