/*
 * Shows a searchable list of people: the rows it is given while no search is active, and the users
 * found once one is. The search state comes from useUserSearch, and one object gathers data,
 * loading, failure, retry and empty message for whichever source is current, so List never mixes
 * the two. The caller supplies the key and the drawing of a row for both sources. The heading
 * gives way during a search, and a note appears when the match count passes the limit.
 */
import SearchX from 'lucide-react-native/icons/search-x';
import Users from 'lucide-react-native/icons/users';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SocialUser } from '@/api/social/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { SearchField } from '@/ui/fields/SearchField';
import { KeyboardRoom } from '@/ui/layout/KeyboardRoom';
import { List } from '@/ui/lists/List';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { Text } from '@/ui/text/Text';
import { useUserSearch } from './useUserSearch';

/**
 * The note needs more than this: a count of 100 shows none, 101 shows it. The limit does not
 * shorten the list itself.
 */
const MAX_MATCHES = 100;

interface Props<Row> {
  /** The friends, and whatever else stands among them. */
  rows: readonly (SocialUser | Row)[];
  /**
   * Gets found users as well as the given rows, so keys of both kinds must not clash.
   */
  keyOf: (row: SocialUser | Row) => string;
  draw: (row: SocialUser | Row) => ReactElement;
  loading: boolean;
  failed: boolean;
  onRetry: () => void;
  /** Above the friends. */
  heading?: string;
  placeholder?: string;
  /** How long the typing rests before a search, in milliseconds. */
  pause?: number;
  /** Of those who are found. */
  isShown?: (user: SocialUser) => boolean;
  /** The member has turned to the search, or cleared it. */
  onSearch?: () => void;
}

/** The member's friends, and the search for others. */
export function PeopleList<Row = never>(props: Props<Row>) {
  // Without isShown every found user stays. The filter touches search results only, so rows that
  // should be hidden have to be left out by the caller.
  const { rows, keyOf, draw, loading, failed, onRetry, heading, isShown = () => true, onSearch } = props;
  const search = useUserSearch(props.pause);
  // The given rows report loading only while there are none: a reload with 12 rows in place keeps
  // them on screen, and only a first load shows as loading. A search passes its loading state on
  // as it is.
  const contents = search.isActive
    ? {
        data: search.result.filter(isShown),
        loading: search.loading,
        failed: search.failed,
        onRetry: search.retry,
        empty: {
          icon: SearchX,
          title: strings('feed.no_matches'),
          text: strings('feed.no_matches_hint'),
          style: { flexGrow: 0 },
        },
      }
    : {
        data: rows,
        loading: loading && rows.length === 0,
        failed,
        onRetry,
        empty: { icon: Users, title: strings('feed.no_friends'), text: strings('feed.no_friends_hint') },
      };

  return (
    <View style={styles.page}>
      <SearchField
        text={search.text}
        placeholder={props.placeholder ?? strings('social.search_user_hint')}
        onChangeText={search.change}
        onFocus={onSearch}
        onClear={onSearch}
        style={styles.field}
      />
      <KeyboardRoom>
        <List<SocialUser | Row>
          {...contents}
          keyExtractor={keyOf}
          renderItem={({ item }) => draw(item)}
          showsVerticalScrollIndicator={false}
          ListHeaderComponent={
            <>
              {heading && !search.isActive ? <SectionHeader title={heading} /> : null}
              {search.count > MAX_MATCHES ? (
                <Text variant="subTitle" style={styles.note}>
                  {strings('social.search_max_reached')}
                </Text>
              ) : null}
            </>
          }
        />
      </KeyboardRoom>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: brand.colors.container_background },
  field: { marginHorizontal: 16, marginTop: 16, marginBottom: 8 },
  note: { paddingHorizontal: 16, paddingVertical: 10 },
});
