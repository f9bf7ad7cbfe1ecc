/*
 * Puts a search bar above a page and swaps the page's own contents for results once there is
 * something to search for. Typing and the filter sheet both end in searchFor, whose answer is kept
 * in wanted and handed to useCatalogue. As long as wanted is undefined, the children stay on
 * screen. The sheet writes each change straight into filters, but a search starts only when it
 * reports done.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ShopKind } from '@/api/shop/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TextButton } from '@/ui/buttons/TextButton';
import { SearchField } from '@/ui/fields/SearchField';
import { KeyboardRoom } from '@/ui/layout/KeyboardRoom';
import { List } from '@/ui/lists/List';
import { countFilters, noFilters, searchFor } from '../../searchFilters';
import { useCatalogue } from '../../useCatalogue';
import { ResultCard } from './ResultCard';
import { SearchFilterSheet } from './SearchFilterSheet';

interface Props {
  /** The kind that every search on this page is limited to. */
  type?: ShopKind;
  /** The page's own contents, which a search takes the place of. */
  children: ReactNode;
}

/** A typed text that is shorter finds too much. */
const SHORTEST = 3;

export function SearchProducts({ type, children }: Props) {
  const [text, setText] = useState('');
  const [filters, setFilters] = useState(noFilters);
  const [choosing, setChoosing] = useState(false);
  // Undefined until the first search, and again whenever searchFor gives undefined; both bring the
  // children back.
  const [wanted, setWanted] = useState<ReturnType<typeof searchFor>>();
  const results = useCatalogue(wanted);
  // Follows the filters while the sheet is still open, so with a count of 2 the button already
  // ends in "(2)" before anything is searched.
  const count = countFilters(filters, type);

  function change(typed: string) {
    setText(typed);
    // Takes typed, not text, because the state set just above is not readable until the next
    // render. With SHORTEST at 3, "ab" is searched as an empty text while "abs" goes through as
    // typed; the field shows both in full.
    setWanted(searchFor(typed.length < SHORTEST ? '' : typed, filters, type));
  }
  function applyFilters() {
    setChoosing(false);
    setWanted(searchFor(text, filters, type));
  }

  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <SearchField
          text={text}
          placeholder={strings('discover.search_placeholder')}
          onChangeText={change}
          style={styles.field}
        />
        <TextButton
          text={strings('discover.filter') + (count > 0 ? ` (${count})` : '')}
          color={brand.colors.linkText}
          showArrow={false}
          onPress={() => setChoosing(true)}
        />
      </View>
      {/* The results come while the keyboard is up, of which only who was there before is told. */}
      <KeyboardRoom>
        {wanted ? (
          <List
            {...results}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <ResultCard product={item} />}
            empty={{ icon: 'search', title: strings('logging.no_matches'), style: { flexGrow: 0 } }}
            keyboardDismissMode="on-drag"
            contentContainerStyle={styles.results}
          />
        ) : (
          children
        )}
      </KeyboardRoom>
      <SearchFilterSheet
        visible={choosing}
        filters={filters}
        type={type}
        onChange={setFilters}
        onDone={applyFilters}
        onClose={() => setChoosing(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  field: { flex: 1 },
  results: { gap: 12, paddingHorizontal: 16, paddingBottom: 20 },
});
