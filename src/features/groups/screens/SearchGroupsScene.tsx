/*
 * Searches groups while the member types. The typed text settles into wanted, which drives the
 * paged load, the clearing of old results and the choice of the empty text.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useSettled } from '@/lib/useSettled';
import { clearGroupSearchResult, searchForGroups } from '@/store/groups/lists/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { SearchField } from '@/ui/fields/SearchField';
import { KeyboardRoom } from '@/ui/layout/KeyboardRoom';
import { Screen } from '@/ui/layout/Screen';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { GroupGrid } from '../components/lists/GroupGrid';
import { GroupsEmpty } from '../components/lists/GroupsEmpty';

/**
 * A pause in typing, in milliseconds, before the text counts as wanted: each search is a request,
 * so one per letter would be wasteful.
 */
const PAUSE_MS = 1000;

export function SearchGroupsScene() {
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  // Every page is asked for with the text that was searched, and not with what has been typed since.
  const wanted = useSettled(text, PAUSE_MS).trim();
  const groups = useAppSelector((state) => state.social.groupSearchResult);
  const next = useAppSelector((state) => state.social.groupSearchNextOffset);
  // A blank search has no loader at all, so nothing is requested for it. Since wanted is trimmed,
  // adding a space after a word does not start another search.
  const paging = usePagedLoad(next, wanted ? (offset) => dispatch(searchForGroups(wanted, offset)) : null, wanted);

  // This also runs on mount, when wanted is still empty, and so drops results left in the store by
  // an earlier visit. The grid is given an empty list for a blank search as well, because an
  // effect runs after the render and old groups would otherwise show for a moment.
  useEffect(() => {
    if (!wanted) dispatch(clearGroupSearchResult());
  }, [dispatch, wanted]);

  return (
    <Screen edges={['top']}>
      <TopBar title={strings('shop.search')} />
      <SearchField
        text={text}
        placeholder={strings('shop.search_channel_hint')}
        onChangeText={setText}
        autoFocus
        style={styles.search}
      />
      <KeyboardRoom>
        <GroupGrid
          {...paging}
          cards
          data={wanted ? groups : []}
          loading={paging.loading && wanted !== ''}
          onRefresh={undefined}
          empty={
            // At the top, clear of the keyboard.
            <View>
              <GroupsEmpty text={strings(wanted ? 'logging.no_matches' : 'social.empty_groups_search')} />
            </View>
          }
        />
      </KeyboardRoom>
    </Screen>
  );
}

const styles = StyleSheet.create({ search: { marginHorizontal: 16, marginTop: 16 } });
