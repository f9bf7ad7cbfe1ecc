/*
 * Shows the achievements that `milestones` picks as a grid, with a button that leads to the page
 * of achievements. If there are none, SectionState appears above the grid, and the button stays in
 * place.
 */
import { StyleSheet, View } from 'react-native';
import type { AchievementRecord } from '@/api/gamification/records';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Card } from '@/ui/layout/Card';
import { milestones } from '../../achievements';
import { AchievementCard } from '../AchievementCard';
import { SectionState, type SectionStates } from '../SectionState';

interface Props extends SectionStates {
  achievements: readonly AchievementRecord[];
}

/**
 * The position is part of each card's key, so that two achievements with the same title still get
 * different keys.
 */
export function Milestones({ achievements, ...states }: Props) {
  return (
    <Card style={styles.card}>
      {achievements.length === 0 ? <SectionState {...states} /> : null}
      <View style={styles.grid}>
        {milestones(achievements).map((achievement, index) => (
          <AchievementCard key={`${achievement.title}${index}`} achievement={achievement} style={styles.milestone} />
        ))}
      </View>
      <GradientButton
        size="medium"
        colorPreset="secondary"
        text={strings('show_more')}
        onPress={() => ReactNavigationActions.achievements()}
      />
    </Card>
  );
}

/**
 * Three times 33.3% is 99.9%, so three cards fit in a row and the fourth wraps. The space between
 * them is padding within each share: a column gap would push the third card down.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, alignItems: 'center', gap: 20 },
  grid: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
  milestone: { width: '33.3%', paddingHorizontal: 4 },
});
