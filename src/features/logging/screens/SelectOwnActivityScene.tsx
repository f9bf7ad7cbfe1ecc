/*
 * Lists activities by category and replaces itself by a log screen when one is tapped. The route's
 * name picks a variant, which settles the log route, whether there is a search field and whether
 * the activity's name goes along. The stored categories are narrowed by the search and become
 * sections, and each row builds the activity for the log from its own item.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getActivityTypes } from '@/store/logging/torvane/actions';
import { TopBar } from '@/ui/bars/TopBar';
import { KeyboardRoom } from '@/ui/layout/KeyboardRoom';
import { Screen } from '@/ui/layout/Screen';
import { ListRow } from '@/ui/lists/ListRow';
import { SectionedList } from '@/ui/lists/SectionedList';
import { useLoad } from '@/ui/lists/useLoad';
import { SearchRow } from '../components/SearchRow';
import { filterCategories } from '../filters';
import { ownLogVariants } from '../ownLog';

/** The activity picker of Torvane and Morvanta. */
export function SelectOwnActivityScene({ route }: ScreenProps<'selectTorvaneActivity' | 'selectMorvantaActivity'>) {
  const { logRoute, searchable, showsName } = ownLogVariants[route.name];
  const dispatch = useAppDispatch();
  // Loading and failure reach the list only while there are no categories, so a failed refresh
  // does not hide those already stored.
  const { loading, failed, onRefresh } = useLoad(() => dispatch(getActivityTypes()));
  const { categories } = useAppSelector((state) => state.torvane.activityTypes);
  const [search, setSearch] = useState('');

  // Each activity gets its category's id and header_url, since a row is drawn from its item alone
  // and the log needs them.
  const sections = filterCategories(categories, search).map(({ id, name, header_url, activities }) => ({
    key: String(id),
    title: name,
    data: activities.map((activity) => ({ ...activity, categoryId: id, header_url })),
  }));

  return (
    <Screen background={brand.colors.container_background} edges={['top']}>
      <TopBar title={strings('log_activity.select_activity_title')} />
      {searchable ? <SearchRow text={search} onChange={setSearch} /> : null}
      <KeyboardRoom>
        <SectionedList
          sections={sections}
          keyExtractor={({ id }: (typeof sections)[number]['data'][number]) => String(id)}
          renderItem={({ item: { id, name, ...category } }) => {
            // Here category is the rest of the item, not a category. An item with id 7 and
            // categoryId 2 gives activity_id 7 and categoryId 2; its name is added only if
            // showsName is set, as spreading false adds nothing. The date stands after the spread,
            // so the route's value wins.
            const activity = { activity_id: id, ...category, date: route.params?.date, ...(showsName && { name }) };
            return (
              <ListRow title={name} divider onPress={() => ReactNavigationActions.replace(logRoute, { activity })} />
            );
          }}
          initialNumToRender={24}
          loading={loading && categories.length === 0}
          failed={failed && categories.length === 0}
          onRetry={onRefresh}
          empty={search ? { icon: 'search', title: strings('logging.no_matches'), style: { flexGrow: 0 } } : undefined}
          contentContainerStyle={styles.list}
        />
      </KeyboardRoom>
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 200 } });
