/*
 * Draws one tab's entries through the shared list and decides which load that list reports on.
 * While there are no entries, its loading, failure and retry come from the `hub` prop, which
 * stands for the first pages. Once there are entries, they come from the paging kept here.
 * Reaching the end dispatches loadMore for the tab's sources as long as selectHasMore finds more
 * of them. The caller draws each entry, and must do so to match `isList`, which sets the number of
 * columns here.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { isBusy } from '@/store/busy';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { hubPageLoading } from '@/store/workouts/hub/actions';
import { hubItemKey } from '@/store/workouts/hub/state';
import { List } from '@/ui/lists/List';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { type Entry, loadMore, type Source, selectHasMore } from '../../hubLists';

/** How the load of all first pages went, and the way to repeat it. */
export interface HubLoad {
  loading: boolean;
  failed: boolean;
  onRefresh: () => void;
}

interface Props {
  entries: readonly Entry[];
  sources: readonly Source[];
  hub: HubLoad;
  isList: boolean;
  draw: (entry: Entry) => ReactElement;
  header?: ReactElement | null;
  emptyText?: string;
  emptyAction?: ReactElement | null;
}

/** The entries of one tab, as rows or as a grid, with their paging. */
export function HubList({ entries, sources, hub, isList, draw, header, emptyText, emptyAction }: Props) {
  const dispatch = useAppDispatch();
  const paging = useAppSelector((state) => isBusy(state, ...sources.map((source) => hubPageLoading[source])));
  const [pageFailed, setPageFailed] = useState(false);
  // A falsy result of loadMore sets the flag and a truthy one clears it, so a retry that succeeds
  // takes the error away again. The same function serves the end of the list and the retry.
  const nextPage = async () => setPageFailed(!(await dispatch(loadMore(sources))));
  const hasMore = useAppSelector((state) => selectHasMore(state, sources));
  // Also hides the header, so a caller may pass one button as both `header` and `emptyAction`
  // without it showing twice.
  const isEmpty = entries.length === 0;

  return (
    <List
      // A list cannot change its number of columns while it is mounted.
      key={isList ? 'rows' : 'grid'}
      numColumns={isList ? 1 : 2}
      data={entries}
      keyExtractor={hubItemKey}
      renderItem={({ item }) => draw(item)}
      ListHeaderComponent={isEmpty ? null : header}
      loading={isEmpty ? hub.loading : paging}
      failed={isEmpty ? hub.failed : pageFailed}
      onRetry={isEmpty ? hub.onRefresh : nextPage}
      onEndReached={hasMore ? nextPage : undefined}
      empty={
        <View style={styles.empty}>
          <Picture name="notation_placeholder" width={200} height={150} />
          {emptyText ? (
            <Text align="center" color={brand.colors.light_text} style={styles.emptyText}>
              {emptyText}
            </Text>
          ) : null}
          {emptyAction}
        </View>
      }
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 11 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 18, padding: 20 },
  emptyText: { maxWidth: 280, lineHeight: 21 },
});
