import { StyleSheet, View } from 'react-native';
import type { AchievementRecord } from '@/api/gamification/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { InModal } from '@/navigation/route';
import { TextButton } from '@/ui/buttons/TextButton';
import { achievementsInProgress } from '../achievements';
import { AchievementCard } from './AchievementCard';

/** The achievements that are under way, and the way to all of them. */
export function AchievementsTeaser({
  achievements,
  isModal,
}: InModal & { achievements: readonly AchievementRecord[] }) {
  const underWay = achievementsInProgress(achievements);
  return (
    <View style={[styles.teaser, underWay.length === 0 && styles.linkOnly]}>
      <View style={styles.row}>
        {underWay.map((achievement) => (
          <AchievementCard key={achievement.title} {...{ achievement, isModal }} style={styles.card} />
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
  linkOnly: { gap: 0, paddingTop: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-evenly', gap: 8 },
  card: { width: '30%' },
  more: { fontSize: 14 },
});
