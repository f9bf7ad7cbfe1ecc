/*
 * Shows groups that the member might join, under a banner with the search. The edition chooses one
 * of two bodies: two rows, of popular and of latest groups, or one paged list of groups by name.
 * Both load into the store and draw from it. The rows load separately, so one can fail or be empty
 * while the other shows its groups.
 */
import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SocialGroupRecord } from '@/api/groups/records';
import { config } from '@/config/config';
import { MORVANTA, VOLLARO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { loadLatestGroups, loadPopularGroups } from '@/store/groups/lists/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { TopBar } from '@/ui/bars/TopBar';
import { TextButton } from '@/ui/buttons/TextButton';
import { Screen } from '@/ui/layout/Screen';
import { TitleRow } from '@/ui/layout/TitleRow';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { Text } from '@/ui/text/Text';
import { GroupBanner } from '../components/lists/GroupBanner';
import { GroupListCard } from '../components/lists/GroupListCard';
import { GroupListItem } from '../components/lists/GroupListItem';

/**
 * Lies under the status bar and makes room for it itself, as the screen keeps no edges. The inset
 * is a margin of the centred heading: with 40 at the top, the title's middle is at 110 of the 180.
 * The bar is placed absolutely, so it does not push the title down.
 */
function Banner() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.banner}>
      <FocusAwareStatusBar barStyle={isWL(MORVANTA) ? 'dark-content' : 'light-content'} />
      <GroupBanner />
      <Text role="heading" variant="h1" color={brand.groupBanner.ink} style={{ marginTop: top }}>
        {strings('social.groups')}
      </Text>
      <View style={[styles.bar, { top }]}>
        <TopBar
          transparent
          contentColor={brand.groupBanner.ink}
          buttons={[
            { label: strings('shop.search'), icon: 'search', action: () => ReactNavigationActions.searchGroups() },
          ]}
        />
      </View>
    </View>
  );
}

/**
 * What differs between the two rows; the loading and the states around it are the same.
 */
interface RowProps {
  title: string;
  groups: readonly SocialGroupRecord[];
  /**
   * Its result is not used here: the groups come back through the store as the groups prop.
   */
  load: () => Promise<unknown>;
  emptyText: string;
  onShowAll: () => void;
  draw: (group: SocialGroupRecord) => ReactElement;
}

/**
 * Loads on its own and again when the screen comes back into view.
 */
function GroupsRow({ title, groups, load, emptyText, onShowAll, draw }: RowProps) {
  const { loading, failed, onRefresh } = useLoad(load);
  useReturn(onRefresh);
  // Decides the row's whole shape. Without groups the list is neither horizontal nor scrollable,
  // so that the texts for empty and failed have the full width, and there is no button to show
  // all. With groups, a later load or failure leaves them in place.
  const hasGroups = groups.length > 0;
  return (
    <View>
      <TitleRow title={title} style={styles.heading}>
        {hasGroups ? (
          <TextButton text={strings('home.show_all')} color={brand.colors.primary} onPress={onShowAll} />
        ) : null}
      </TitleRow>
      <List
        horizontal={hasGroups}
        scrollEnabled={hasGroups}
        data={groups}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => draw(item)}
        loading={loading && !hasGroups}
        failed={failed && !hasGroups}
        onRetry={onRefresh}
        empty={
          <Text align="center" color={brand.colors.light_text} style={styles.empty}>
            {emptyText}
          </Text>
        }
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

function GroupRows() {
  const dispatch = useAppDispatch();
  const popular = useAppSelector((state) => state.social.popularGroups);
  const latest = useAppSelector((state) => state.social.latestGroups);
  // Two short rows need no virtualising down the page, so a plain scroll view carries them along
  // with the banner.
  return (
    <ScrollView contentContainerStyle={styles.rows}>
      <Banner />
      <GroupsRow
        title={strings('social.popular_groups')}
        groups={popular}
        load={() => dispatch(loadPopularGroups())}
        emptyText={strings('social.discovery_no_popular_groups')}
        onShowAll={() => ReactNavigationActions.popularGroups()}
        draw={(group) => <GroupListCard group={group} />}
      />
      <GroupsRow
        title={strings('social.latest_groups')}
        groups={latest}
        load={() => dispatch(loadLatestGroups())}
        emptyText={strings('social.discovery_no_groups')}
        onShowAll={() => ReactNavigationActions.latestGroups()}
        draw={(group) => <GroupListItem group={group} />}
      />
    </ScrollView>
  );
}

/** Vollaro lists the groups of its own people, by name. */
function OwnGroups() {
  // Reads the same popularGroups as the rows do. The two uses do not meet, since an edition draws
  // one body or the other.
  const dispatch = useAppDispatch();
  const groups = useAppSelector((state) => state.social.popularGroups);
  const next = useAppSelector((state) => state.social.popularGroupsNextOffset);
  // The store keeps the offset of the next page and the hook hands one to each load. The order by
  // name and the admins' ids must go with every page, or the offsets would count through a
  // different list.
  const paging = usePagedLoad(next, (offset) => dispatch(loadPopularGroups(offset, 'name', config.groupAdminIds)));
  // The banner is the list's header here, so it scrolls away with the groups as it does above the
  // rows.
  return (
    <List
      {...paging}
      data={groups}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <View style={styles.wide}>
          <GroupListCard fullWidth group={item} />
        </View>
      )}
      ListHeaderComponent={<Banner />}
      empty={{ icon: 'tabbar_social', text: strings('social.discovery_no_popular_groups') }}
    />
  );
}

export function DiscoverGroupsScene() {
  // No edges, so that the banner's picture reaches the top of the screen.
  return <Screen edges={[]}>{isWL(VOLLARO) ? <OwnGroups /> : <GroupRows />}</Screen>;
}

const BANNER = 180;

const styles = StyleSheet.create({
  banner: { height: BANNER, alignItems: 'center', justifyContent: 'center', marginBottom: 16, overflow: 'hidden' },
  bar: { position: 'absolute', left: 0, right: 0 },
  rows: { gap: 8, paddingBottom: 32 },
  heading: { paddingHorizontal: 16 },
  // Room for the cards' shadows.
  row: { gap: 12, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 20 },
  empty: { paddingVertical: 32 },
  wide: { paddingHorizontal: 16, paddingBottom: 12 },
});
