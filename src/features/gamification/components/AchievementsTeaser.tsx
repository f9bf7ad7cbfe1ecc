import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { InModal } from '@/navigation/route';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { TextButton } from '@/ui/buttons/TextButton';
import { LoadingState } from '@/ui/lists/LoadStates';
import { achievementsInProgress } from '../achievements';
import { AchievementCard } from './AchievementCard';

/** Of a row of achievements, and the link below it. */
const HEIGHT = 165;

/** The achievements that are under way, and the way to all of them. While the first ones load, their place is kept. */
export function AchievementsTeaser({ isModal, loading }: InModal & { loading: boolean }) {
  const { zezo, active_crewlift } = useAppSelector(selectUser);
  const achievements = useAppSelector(({ home }) => home.achievements);
  if (!zezo.gamified || active_crewlift) return null;
  if (achievements.length === 0) return loading ? <LoadingState height={HEIGHT} /> : null;
  const underWay = achievementsInProgress(achievements);
  return (
    <View style={[styles.teaser, underWay.length === 0 && styles.linkOnly]}>
      <View style={styles.row}>
        {underWay.map((achievement, index) => (
          <AchievementCard key={`${achievement.title}${index}`} {...{ achievement, isModal }} style={styles.card} />
        ))}
      </View>
      <TextButton
        text={strings('show_more')}
        color={brand.colors.primary}
        onPress={() => ReactNavigationActions.gamification()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  teaser: {
    paddingTop: 16,
    marginBottom: -8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: brand.colors.border,
  },
  linkOnly: { paddingTop: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-evenly', gap: 4 },
  // The same with a title of one line as of two.
  card: { width: '32%', minHeight: 120 },
});
