/*
 * Lists achievement tiers in a grid of three columns. useAchievements supplies the records and the
 * other props of the list, sortedTiers brings the tiers into order, and each card learns whether
 * to show its own progress and whether its row begins with a tier under way.
 */
import Trophy from 'lucide-react-native/icons/trophy';
import { StyleSheet } from 'react-native';
import { PushedPage } from '@/features/common/components/PushedPage';
import { strings } from '@/i18n/strings';
import { List } from '@/ui/lists/List';
import { isUnderWay, sortedTiers } from '../achievements';
import { AchievementTierCard } from '../components/AchievementTierCard';
import { useAchievements } from '../useAchievements';

/**
 * The card width of 33.3% in the styles belongs to this number, so the two change together.
 */
const COLUMNS = 3;

/** Every achievement that the member has, or can reach next. */
export function AchievementsScene() {
  const { achievements, ...states } = useAchievements();
  // The cards rely on this order. index - (index % 3) is the first card of a row, so index 4 looks
  // at 3, and if that one is not under way, none beside it is.
  const tiers = sortedTiers(achievements);
  return (
    <PushedPage title={strings('gamification.my_achievements')} edges={['top']}>
      <List
        {...states}
        data={tiers}
        keyExtractor={({ title }, index) => `${title}${index}`}
        numColumns={COLUMNS}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.list}
        empty={{ icon: Trophy, title: strings('kit.empty') }}
        renderItem={({ item, index }) => (
          <AchievementTierCard
            achievement={item}
            displayProgress={isUnderWay(item)}
            // Those under way come first.
            isBesideBar={isUnderWay(tiers[index - (index % COLUMNS)])}
            style={styles.card}
          />
        )}
      />
    </PushedPage>
  );
}

const styles = StyleSheet.create({
  list: { gap: 20, paddingVertical: 16 },
  row: { paddingHorizontal: 12 },
  // A row that is not full keeps its cards as narrow as the others.
  card: { width: '33.3%', paddingHorizontal: 4 },
});
