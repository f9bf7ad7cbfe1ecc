/*
 * Searches the store's workouts while the member types. The text in the field and the search asked
 * for are two states: typing changes the first at once and the second from the third letter on.
 * The catalogue hook turns the second into the rows of the list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { TextButton } from '@/ui/buttons/TextButton';
import { SearchField } from '@/ui/fields/SearchField';
import { KeyboardRoom } from '@/ui/layout/KeyboardRoom';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { ResultCard } from '../components/discover/ResultCard';
import { type CatalogueSearch, noFilters, searchFor } from '../searchFilters';
import { useCatalogue } from '../useCatalogue';

/** Searches all workouts of the store by a text of three letters or more. */
export function SearchProductsScene({ navigation }: ScreenProps<'searchProducts'>) {
  const [text, setText] = useState('');
  // Undefined means that nothing has been asked for. No list is drawn then, so its "no matches"
  // cannot show before a search.
  const [wanted, setWanted] = useState<CatalogueSearch>();
  const results = useCatalogue(wanted);

  function change(typed: string) {
    setText(typed);
    // A shorter text leaves the last search standing. Deleting letter by letter from "core" asks
    // for "cor" and then nothing more, so at "co" the results of "cor" are still there. Clearing
    // the field is what drops the search. With a text given, searchFor always returns a search, so
    // this line never unsets one.
    if (typed.length > 2) setWanted(searchFor(typed, noFilters, 'workout'));
  }
  return (
    <Screen edges={['top']}>
      <View style={styles.bar}>
        <SearchField
          text={text}
          placeholder={strings('discover.search_placeholder')}
          autoFocus
          onChangeText={change}
          onClear={() => setWanted(undefined)}
          style={styles.field}
        />
        <TextButton
          text={strings('cancel')}
          color={brand.colors.primary}
          showArrow={false}
          onPress={navigation.goBack}
        />
      </View>
      <KeyboardRoom>
        {wanted ? (
          <List
            {...results}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <ResultCard product={item} type="workout" />}
            empty={{ icon: 'search', title: strings('logging.no_matches'), style: { flexGrow: 0 } }}
            contentContainerStyle={styles.results}
          />
        ) : null}
      </KeyboardRoom>
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: brand.colors.container_background,
  },
  field: { flex: 1 },
  results: { gap: 12, padding: 16, paddingBottom: 20 },
});
