import { ScrollView } from 'react-native';
import { HomeView } from '@/features/diary/components/HomeView';
import { Screen } from '@/ui/layout/Screen';

export function HomeViewPage() {
  return (
    <Screen>
      <ScrollView>
        <HomeView />
      </ScrollView>
    </Screen>
  );
}
