/*
 * Places the diary's home view in a refreshable scroll view, on a screen with only its top edge
 * set.
 */
import { HomeView } from '@/features/diary/components/HomeView';
import { Screen } from '@/ui/layout/Screen';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';

export function HomeViewPage() {
  return (
    <Screen edges={['top']}>
      <RefreshableScrollView>
        <HomeView />
      </RefreshableScrollView>
    </Screen>
  );
}
