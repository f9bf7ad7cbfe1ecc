import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TopBar } from '@/ui/bars/TopBar';
import { CheckMark } from '@/ui/fields/Checkbox';
import { SearchField } from '@/ui/fields/SearchField';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { ListRow } from '@/ui/lists/ListRow';

interface Choice {
  id: number | string;
  name: string;
}

interface Props<Item> {
  title: string;
  placeholder: string;
  /** What it says when nothing is found. */
  emptyText: string;
  choices: readonly Item[];
  isChosen: (choice: Item) => boolean;
  onToggle: (choice: Item, chosen: boolean) => void;
  onClear: () => void;
}

/** Picks any number of gyms, instructors and the like. Each tap counts at once. */
export function FilterPicker<Item extends Choice>(props: Props<Item>) {
  const { title, placeholder, emptyText, choices, isChosen, onToggle, onClear } = props;
  const [search, setSearch] = useState('');
  const found = choices.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase()));
  return (
    <Screen background={brand.colors.container_background}>
      <TopBar title={title} height={64} buttons={[{ text: strings('clear'), action: onClear }]} />
      <SearchField
        text={search}
        placeholder={placeholder}
        onChangeText={setSearch}
        onClear={() => setSearch('')}
        style={styles.search}
      />
      <List
        data={found}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => {
          const chosen = isChosen(item);
          return (
            <ListRow
              role="checkbox"
              aria-checked={chosen}
              title={item.name}
              onPress={() => onToggle(item, !chosen)}
              right={<CheckMark round checked={chosen} />}
              divider
            />
          );
        }}
        empty={{ icon: 'search', text: emptyText }}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ search: { marginHorizontal: 16, marginBottom: 8 } });
