import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { cellWithRoom } from '@/ui/lists/spacedCells';
import { ROOM } from './sizes';

const SHADOW = 12;

interface Props<Item> {
  items: readonly Item[];
  keyOf: (item: Item, index: number) => string;
  renderCard: (item: Item) => ReactElement;
  onEndReached?: () => void;
}

/** A row of cards that scrolls sideways. */
export function CardStrip<Item>({ items, keyOf, renderCard, onEndReached }: Props<Item>) {
  return (
    <FlatList
      horizontal
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderCard(item)}
      onEndReached={onEndReached}
      CellRendererComponent={cellWithRoom(10, true)}
      initialNumToRender={2}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    />
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginTop: -SHADOW, marginBottom: ROOM - SHADOW },
  // The last card brings its own room. The cards' shadows reach over what stands above and below.
  cards: { paddingLeft: 16, paddingRight: 6, paddingVertical: SHADOW },
});
