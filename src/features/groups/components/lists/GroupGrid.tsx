/*
 * Lays groups out as a grid of two columns of cards or three of tiles, and passes what else it is
 * given on to the shared list.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SocialGroupRecord } from '@/api/groups/records';
import { List } from '@/ui/lists/List';
import { GroupListCard } from './GroupListCard';
import { GroupListItem } from './GroupListItem';

export type GroupGridProps = Omit<
  ComponentProps<typeof List<SocialGroupRecord>>,
  'keyExtractor' | 'renderItem' | 'numColumns' | 'columnWrapperStyle'
> & {
  /** Two columns of cards in place of three of tiles. */
  cards?: boolean;
};

/** A virtualised grid of groups. */
export function GroupGrid({ cards, contentContainerStyle, ...list }: GroupGridProps) {
  // A lone cell in the last row would stretch across it by its flex, so its width is capped at its
  // share: 50% with cards, a third with tiles.
  const columns = cards ? 2 : 3;
  // The caller's props come last and win; contentContainerStyle is taken out beforehand, so that
  // it adds to the grid's own padding and does not replace it.
  return (
    <List
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <View style={[styles.cell, { maxWidth: `${100 / columns}%` }]}>
          {cards ? <GroupListCard group={item} /> : <GroupListItem group={item} />}
        </View>
      )}
      numColumns={columns}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.list, contentContainerStyle]}
      {...list}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 8, paddingVertical: 16 },
  cell: { flex: 1, alignItems: 'center', marginBottom: 12 },
});
