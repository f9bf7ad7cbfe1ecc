/*
 * Shows rewards that turn up while the app is in use. The first page hands fixed cards straight to
 * a popup. On the other two, most rows post an event to the sandbox, which is to send it over the
 * socket, so the overlay hears of it through the app's own connection. One row on each of these
 * two takes a shorter way: the import calls the overlay through its ref, and the look at the
 * friends is dispatched to the store.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { settings } from '@/config/settings';
import { ZezoLvlUpOverlayView } from '@/features/gamification/live/components/levelUp/ZezoLvlUpOverlayView';
import {
  type GamificationOverlay,
  GamificationOverlayView,
} from '@/features/gamification/live/components/overlay/GamificationOverlayView';
import { ZezoPopup } from '@/features/gamification/live/components/ZezoPopup';
import type { ZezoPopupItem } from '@/features/gamification/live/news';
import { triggerTutorialStep } from '@/store/gamification/actions';
import { useAppDispatch } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { EmptyState } from '@/ui/lists/EmptyState';
import { RowGroup } from '@/ui/lists/RowGroup';

/**
 * Gives a full address, while the mission and the tier sent as events further down carry only the
 * path of their icon.
 */
const badge = (name: string) => `${settings.sandboxUrl}/media/badge/${name}`;

/**
 * The cards differ in what they carry: points, nothing extra, a subtitle, or a streak's count and
 * unit in place of an icon.
 */
const prizes: ZezoPopupItem[] = [
  { type: 'achievement', title: 'Creature of habit', icon: badge('dumbbell'), xpReward: 100 },
  { type: 'mission', title: 'Summer challenge', icon: badge('mountain') },
  { type: 'missionPart', title: 'Summer challenge', icon: badge('mountain'), subTitle: 'Run twice' },
  { type: 'streak_iteration_complete', title: 'Something every day', streak: 5, unit: 'day' },
];

export function PrizesPage() {
  // Closing unmounts the popup, so the button mounts a new one with fresh state.
  const [shown, setShown] = useState(true);
  return (
    <Screen>
      <TopBar title="Live prizes" />
      <EmptyState icon="star" action={{ text: 'Show them again', onPress: () => setShown(true) }} />
      {shown ? <ZezoPopup cards={prizes} onClosed={() => setShown(false)} /> : null}
    </Screen>
  );
}

/** Lets the platform send an event over its older socket. */
const tell = (name: string, data: object) =>
  void fetch(`${settings.sandboxUrl}/_sandbox/sockets`, {
    method: 'POST',
    body: JSON.stringify({ path: '/socket.io/', message: [name, data] }),
  });

/**
 * Goes out with a new level on both event pages, and with the milestone.
 */
const rewards = [
  { currency: 'xp', amount: 100 },
  { currency: 'coin', amount: 50 },
];
const currentMission = {
  title: 'Summer challenge',
  description: 'Ten runs before autumn.',
  icon: '/media/badge/mountain',
};
/**
 * The milestone event sends this as the single entry of newState.tiers, along with tierCompleted:
 * 1.
 */
const tier = { title: 'Creature of habit', description: 'Reach 50 workouts.', icon: '/media/badge/dumbbell' };

export function OverlayPage() {
  // Empty until the overlay below has mounted, which is why the import row calls it with ?. and
  // does nothing before that.
  const overlay = useRef<GamificationOverlay>(null);
  return (
    <Screen>
      <TopBar title="Live overlay" />
      <ScrollView contentContainerStyle={styles.page}>
        <RowGroup
          title="Let the platform tell of"
          rows={[
            { title: 'Points', onPress: () => tell('character-stepProgressed', { update: { pointChange: 20 } }) },
            {
              title: 'A new level',
              onPress: () => tell('character-stepChanged', { update: { rewardsForStepChange: rewards } }),
            },
            {
              title: 'A milestone',
              onPress: () =>
                tell('achievement-tierCompleted', {
                  update: { tierCompleted: 1, rewardsForCompletion: rewards },
                  newState: { tiers: [tier] },
                }),
            },
            { title: 'A challenge', onPress: () => tell('mission-missionCompleted', { newState: { currentMission } }) },
            { title: 'An import', onPress: () => overlay.current?.onActivityImported('2 workouts imported') },
          ]}
        />
      </ScrollView>
      <GamificationOverlayView ref={overlay} />
    </Screen>
  );
}

/**
 * Two rows send the same 'mission' event and differ in its data: completed is true with a reward
 * of 150 for the mission, and false without a reward for the objective.
 */
export function LevelUpPage() {
  const dispatch = useAppDispatch();
  return (
    <Screen>
      <TopBar title="Levels and the guide" />
      <ScrollView contentContainerStyle={styles.page}>
        <RowGroup
          title="Let the platform tell of"
          rows={[
            { title: 'A new level', onPress: () => tell('level', { levelUp: true, level: 9, rewards }) },
            { title: 'A mission', onPress: () => tell('mission', { completed: true, reward: 150 }) },
            { title: 'A look at the friends', onPress: () => dispatch(triggerTutorialStep('friends')) },
            { title: 'An objective', onPress: () => tell('mission', { completed: false }) },
          ]}
        />
      </ScrollView>
      <ZezoLvlUpOverlayView />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { padding: 16 } });
