/*
 * Draws stream items as feed cards, with the spacing and the empty view that feeds have in common.
 * The caller owns the data, the paging and the operations, and the operations are handed on to
 * each card. From the store it reads only the ids of deleted posts, to notice when no visible row
 * is left.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StreamItemRecord } from '@/api/social/records';
import { brand } from '@/config/style';
import { device } from '@/platform/device';
import { useAppSelector } from '@/store/hooks';
import { List } from '@/ui/lists/List';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { FeedCard, keyOfItem } from './cards/FeedCard';
import type { FeedOperations } from './cards/parts';

/**
 * What a caller may pass on to List. The two omitted properties are set here, as they belong to
 * the cards.
 */
export type FeedListProps = Omit<ComponentProps<typeof List<StreamItemRecord>>, 'keyExtractor' | 'renderItem'>;

interface Props extends FeedListProps {
  operations: FeedOperations;
  emptyText?: string;
  hideScore?: boolean;
}

/** A virtualised list of feed cards. */
export function FeedList({ operations, emptyText, hideScore, ...list }: Props) {
  // Deleted posts stay as rows that have shrunk to nothing.
  const deleted = useAppSelector((state) => state.social.deletedPostIds);
  // True when each row is a deleted post: [4, 9] with 4 and 9 deleted is replaced by [], so that
  // the empty view can show instead of shrunken rows. With only 4 deleted the data stays whole.
  // Missing data gives undefined and is passed on as it is.
  const isEmptied = list.data?.every(({ id }) => deleted.includes(id));
  const empty = (
    <View style={styles.empty}>
      <Picture name="friend_stream_empty" width={220} height={160} />
      <Text align="center" color={brand.colors.light_text} style={styles.emptyText}>
        {emptyText}
      </Text>
    </View>
  );
  // The order of the properties matters. The caller's come after the defaults and can replace
  // them, such as another empty view, while data comes last so that the caller's own does not undo
  // the emptying above.
  return (
    <List
      keyExtractor={keyOfItem}
      renderItem={({ item }) => <FeedCard item={item} operations={operations} hideScore={hideScore} />}
      empty={empty}
      initialNumToRender={4}
      keyboardDismissMode="on-drag"
      contentInset={device.os === 'ios' ? { top: list.progressViewOffset } : undefined}
      contentContainerStyle={styles.content}
      {...list}
      data={isEmptied ? [] : list.data}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 16 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  emptyText: { maxWidth: 300, lineHeight: 20 },
});
