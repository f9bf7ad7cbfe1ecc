/*
 * Shows the tests in a page that can be pulled to refresh.
 */
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { loadTests } from '@/store/diary/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { useLoad } from '@/ui/lists/useLoad';
import { TorvaneTests } from './TorvaneTests';

/** Torvane's tab of tests. */
export function Lifo() {
  const dispatch = useAppDispatch();
  // What is drawn comes from `home.tests` in the store, not from what the load returns. The load
  // just dispatches, and a change in the store draws the page again.
  const tests = useAppSelector(({ home }) => home.tests);
  const { onRefresh } = useLoad(() => dispatch(loadTests()));
  return (
    <RefreshableScrollView onRefresh={onRefresh} style={styles.ground} contentContainerStyle={styles.page}>
      <TorvaneTests tests={tests} />
    </RefreshableScrollView>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: brand.colors.page_background },
  page: { gap: 20, paddingVertical: 16 },
});
