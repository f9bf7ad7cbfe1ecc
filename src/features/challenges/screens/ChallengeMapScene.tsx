/*
 * Shows a challenge's journey as a map with cards over its lower part. The record comes with the
 * route and nothing is loaded here. Page holds the selected stop, which the map, the milestone
 * card and the list of stops share: a tap in the list sets it, and the page scrolls up to bring
 * the map into view. The fade and the back button are drawn after the page, so they stay above it
 * and do not scroll along.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ChallengeStats, Journey } from '@/api/challenges/statsRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { withOpacity } from '@/lib/color';
import type { ScreenProps } from '@/navigation/types';
import { BackButton } from '@/ui/bars/BackButton';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { Text } from '@/ui/text/Text';
import { JourneyMap } from '../components/journey/JourneyMap';
import { JourneyProgress } from '../components/journey/JourneyProgress';
import { MilestoneCard } from '../components/journey/MilestoneCard';
import { SubGoals } from '../components/journey/SubGoals';

/** The journey of a company challenge: its map, how far the company has come, and the stops. */
export function ChallengeMapScene({ route }: ScreenProps<'challengeMapScene'>) {
  // Without stats or a map only the fade and the back button are drawn, so there is still a way
  // out.
  const { stats } = route.params.challenge.participant_info;
  const insets = useSafeAreaInsets();
  return (
    <Screen edges={[]}>
      {stats?.map ? <Page stats={stats} journey={stats.map} /> : null}
      <LinearGradient colors={[page_background, withOpacity(page_background, 0)]} style={styles.fade} />
      <BackButton color={brand.colors.text.dark} style={[styles.back, { top: insets.top }]} />
    </Screen>
  );
}

/**
 * A component of its own, so that its hooks start only when there is a journey and can take their
 * first value from it.
 */
function Page({ stats, journey }: { stats: ChallengeStats; journey: Journey }) {
  // The stop where the current leg starts is the one last reached, and the page opens with it
  // selected.
  const reached = journey.current_leg.start_milestone;
  const [selected, setSelected] = useState(reached);
  const page = useRef<ScrollView>(null);
  const reducedMotion = useReducedMotion();
  // With no current week, the line is left out. In week 3 of a challenge of 8 it holds the numbers
  // 3 and 8 with their translated words.
  const week = stats.my_result.current_week?.week;

  // The card compares ids and not records, as a selected stop is a copy and would never be the
  // same object as the reached one.
  return (
    <ScrollView ref={page} showsVerticalScrollIndicator={false}>
      <JourneyMap journey={journey} selected={selected} />
      <View style={styles.cards}>
        <Card style={styles.progress}>
          <View>
            <Text role="heading" variant="header">
              {strings('challenges.our_journey')}
            </Text>
            {week ? (
              <Text color={brand.colors.light_text}>
                {`${strings('statistics.week')} ${week} ${strings('challenges.of')} ${stats.weeks}`}
              </Text>
            ) : null}
          </View>
          <JourneyProgress journey={journey} />
        </Card>
        <MilestoneCard milestone={selected} isReached={selected.id === reached.id} />
        <SubGoals
          journey={journey}
          selected={selected}
          onSelect={(milestone) => {
            // A record of its own, so that the map goes back to a stop that it was moved away from.
            setSelected({ ...milestone });
            // The list lies below the map, so without this the change on the map could go unseen.
            // With reduced motion the page jumps there at once.
            page.current?.scrollTo({ y: 0, animated: !reducedMotion });
          }}
        />
      </View>
    </ScrollView>
  );
}

/**
 * Read once when the module loads, which is before the first render, so the components above can
 * use it.
 */
const { page_background } = brand.colors;

/**
 * The negative margin pulls the cards 200 points up over the map. The fade covers the top 80
 * points but takes no touches, so the map can still be handled there.
 */
const styles = StyleSheet.create({
  fade: { position: 'absolute', top: 0, left: 0, right: 0, height: 80, pointerEvents: 'none' },
  back: { position: 'absolute', left: 0 },
  // They begin over the foot of the map.
  cards: { gap: 12, marginTop: -200, paddingHorizontal: 16, paddingBottom: 32 },
  progress: { gap: 12 },
});
