import { useState } from 'react';
import { settings } from '@/config/settings';
import { ZezoPopup } from '@/features/gamification/live/components/ZezoPopup';
import type { ZezoPopupItem } from '@/features/gamification/live/news';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { EmptyState } from '@/ui/lists/EmptyState';

const badge = (name: string) => `${settings.sandboxUrl}/media/badge/${name}`;

const prizes: ZezoPopupItem[] = [
  { type: 'achievement', title: 'Creature of habit', icon: badge('dumbbell'), xpReward: 100 },
  { type: 'mission', title: 'Summer challenge', icon: badge('mountain') },
  { type: 'missionPart', title: 'Summer challenge', icon: badge('mountain'), subTitle: 'Run twice' },
  { type: 'streak_iteration_complete', title: 'Something every day', streak: 5, unit: 'day' },
];

export function PrizesPage() {
  const [shown, setShown] = useState(true);
  return (
    <Screen>
      <TopBar title="Live prizes" />
      <EmptyState icon="star" action={{ text: 'Show them again', onPress: () => setShown(true) }} />
      {shown ? <ZezoPopup cards={prizes} onClosed={() => setShown(false)} /> : null}
    </Screen>
  );
}
