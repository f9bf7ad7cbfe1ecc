import { StyleSheet, View } from 'react-native';
import type { AchievementRecord } from '@/api/gamification/records';
import { style as brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { TextButton } from '@/ui/buttons/TextButton';
import { achievementsInProgress } from '../achievements';
import { AchievementCard } from './AchievementCard';

/** The achievements that are under way, and the way to all of them. */
export function AchievementsTeaser({ achievements }: { achievements: readonly AchievementRecord[] }) {
  return (
    <View style={styles.teaser}>
      <View style={styles.row}>
        {achievementsInProgress(achievements).map((achievement) => (
          <AchievementCard key={achievement.title} achievement={achievement} style={styles.card} />
        ))}
      </View>
      <TextButton
        text={strings('show_more')}
        color={brand.colors.primary}
        textStyle={styles.more}
        onPress={() => ReactNavigationActions.gamification()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  teaser: {
    gap: 8,
    paddingTop: 16,
    marginBottom: -8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: brand.colors.border,
  },
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  card: { width: '30%' },
  more: { fontSize: 14 },
});
