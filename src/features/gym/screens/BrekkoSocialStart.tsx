/*
 * Makes up the first page of a news tab built here and three tabs from the social feature. The
 * banner and the heading are the header of the news list, so they scroll along with the news. The
 * tab components are made once at module level; made during a render, they would be new types each
 * time and React would mount them afresh.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { config } from '@/config/config';
import { brand } from '@/config/style';
import { useBellItem } from '@/features/common/components/useBellItem';
import { useProfileItem } from '@/features/common/components/useProfileItem';
import { NewsList } from '@/features/news/components/NewsList';
import { flowTab, friendsTab, groupsTab, SocialStart, type SocialTab } from '@/features/social/components/SocialStart';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/**
 * The start colour holds down to 0.55 of the banner and then runs over into the end colour. At a
 * height of 180, the change begins at 99 and ends at the foot.
 */
const { start, end } = brand.colors.gradients.cardtint;
// The people on the picture stay bright.
const belowPeople = [0.55, 1] as const;

/**
 * The order within the banner matters: the gradient lies over the picture, and the logotype comes
 * last so that the gradient does not dim it.
 */
const NewsTab = () => (
  <View style={styles.page}>
    <NewsList
      ListHeaderComponent={
        <View style={styles.header}>
          <View style={styles.banner}>
            <Picture name="gym_background" fill style={styles.picture} />
            <LinearGradient
              colors={[start, end]}
              locations={belowPeople}
              style={[StyleSheet.absoluteFill, styles.picture]}
            />
            <Picture name="logotype" label={config.appName} width={140} height={36} />
          </View>
          <Text role="heading" variant="h2">
            {strings('gym.news_title')}
          </Text>
        </View>
      }
      contentContainerStyle={styles.news}
    />
  </View>
);

const tabs: SocialTab[] = [{ name: 'News', label: 'news.title', component: NewsTab }, flowTab, friendsTab, groupsTab];

/** Brekko's first tab: what is new at the gym, and among friends. */
export function BrekkoSocialStart() {
  const profile = useProfileItem(() => ReactNavigationActions.profileScene());
  // The bell's hook is called right in the props, which is allowed because this line runs on every
  // render without a condition.
  return <SocialStart title="tabbar.home_title" tabs={tabs} picture={profile} button={useBellItem('right')} />;
}

/**
 * The picture and the gradient both take the card's own radius, so their corners match the
 * banner's.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: brand.colors.page_background },
  header: { gap: 20, paddingHorizontal: 16, paddingBottom: 12 },
  banner: { height: 180, justifyContent: 'flex-end', padding: 16, ...brand.styles.pictureCard },
  picture: { borderRadius: brand.styles.pictureCard.borderRadius },
  news: { paddingTop: 16 },
});
