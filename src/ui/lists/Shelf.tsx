import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../images/Icon';
import { Text } from '../text/Text';

interface Props<Item> {
  title?: string;
  /** Opens the whole list, with what the heading says of it at the right. */
  onOpen?: () => void;
  more?: string;
  /** Of the heading, on a dark page. */
  color?: string;
  data: readonly Item[];
  keyExtractor: (item: Item, index: number) => string;
  /** Of every card, so that none has to be measured. */
  cardWidth: number;
  renderCard: (item: Item) => ReactElement;
  /** Whether the heading stays when there are no cards. */
  keepsHeading?: boolean;
}

const EDGE = 16;
const GAP = 12;

/** Cards side by side, from edge to edge, under their title. Without any, it takes no room unless told to. */
export function Shelf<Item>(props: Props<Item>) {
  const { title, onOpen, more, color, data, keyExtractor, cardWidth, renderCard, keepsHeading } = props;
  if (data.length === 0 && !keepsHeading) return null;
  return (
    <View style={styles.shelf}>
      {title && onOpen ? (
        <Touchable label={joinTexts([title, more])} onPress={onOpen} style={styles.heading}>
          <Text variant="h4" color={color} numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          {more ? (
            <Text variant="h7" color={color ?? brand.colors.primary}>
              {more}
            </Text>
          ) : null}
          <Icon icon="disclosure_small" size={16} color={color ?? brand.colors.primary} style={styles.arrow} />
        </Touchable>
      ) : null}
      {title && !onOpen ? (
        <View style={styles.heading}>
          <Text role="heading" variant="h4" color={color} numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        </View>
      ) : null}
      <FlatList
        horizontal
        data={data}
        keyExtractor={keyExtractor}
        renderItem={({ item }) => renderCard(item)}
        getItemLayout={(_, index) => ({ length: cardWidth + GAP, offset: EDGE + (cardWidth + GAP) * index, index })}
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        windowSize={5}
        showsHorizontalScrollIndicator={false}
        bounces={data.length > 1}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  shelf: { gap: 8 },
  heading: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: EDGE },
  title: { flex: 1 },
  // The chevron's square has empty sides.
  arrow: { marginRight: -5 },
  // The room below is for the cards' shadows.
  cards: { gap: GAP, paddingHorizontal: EDGE, paddingBottom: 12 },
});
