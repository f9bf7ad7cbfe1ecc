/*
 * Puts a title bar, with a way to the profile, above the news list. Loading, paging and the empty
 * state are left to the list, so the page holds no news of its own.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { useProfileItem } from '@/features/common/components/useProfileItem';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { NavBar } from '@/ui/bars/NavBar';
import { Screen } from '@/ui/layout/Screen';
import { Text } from '@/ui/text/Text';
import { NewsList } from '../components/NewsList';

/** The news of an edition that publishes articles. */
export function ArticlesScene() {
  const profile = useProfileItem(() => ReactNavigationActions.profileScene());
  // No shop id is given, so the list falls back to the member's gym. The content style travels
  // through its remaining props to the underlying list.
  return (
    <Screen background={brand.colors.container_background} edges={['top']}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <NavBar items={[profile]} />
      <View style={brand.styles.heroTopBar}>
        <Text role="heading" variant="h1">
          {strings('articles.title')}
        </Text>
      </View>
      <NewsList contentContainerStyle={styles.list} />
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 12 } });
