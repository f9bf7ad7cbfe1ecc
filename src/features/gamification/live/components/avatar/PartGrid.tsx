/*
 * Lists the parts of one category as square cards in two columns and hands the pressed one to the
 * caller. The card for "none" is an entry of the same data, put in front of the parts. The list's
 * states are passed straight through.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { List } from '@/ui/lists/List';
import type { ListStates } from '@/ui/lists/listBehaviour';
import { Picture } from '@/ui/Picture';
import type { Category } from '../../avatar';

interface Props extends ListStates {
  category: Category;
  /**
   * Each part is its own list key, so none may appear twice.
   */
  parts: readonly string[];
  /** Gets the empty text for "none". */
  onChoose: (part: string) => void;
}

/** The parts of one category. Only a ground cannot be left out. */
export function PartGrid({ category: { name }, parts, onChoose, ...states }: Props) {
  // Two cards share the window with 14 of padding on either side and a gap of 12, which is 40 in
  // all, or 20 a card. A window of 400 gives 180: 2 * 180 + 40 = 400.
  const size = useWindowDimensions().width / 2 - 20;
  const isGround = name === 'background';
  const label = strings(`home.profile.avatar.${name}`);
  // The "none" card has index 0, so the parts after it already count from 1, while grounds need
  // index + 1. With no parts, that card is left out too and the list counts as empty. The key
  // starts a fresh list for each category.
  return (
    <List
      {...states}
      key={name}
      numColumns={2}
      data={isGround || parts.length === 0 ? parts : ['', ...parts]}
      keyExtractor={(part) => part}
      renderItem={({ item: part, index }) => (
        <Touchable
          label={
            part ? `${label} ${isGround ? index + 1 : index}` : `${label}: ${strings('gamification.no_avatar_part')}`
          }
          onPress={() => onChoose(part)}
          style={[styles.card, { width: size, height: size }]}
        >
          {part ? (
            <RemotePicture uri={part} fit={isGround ? 'cover' : 'contain'} style={StyleSheet.absoluteFill} />
          ) : (
            <Picture name="avatar_part_none" size={48} />
          )}
        </Touchable>
      )}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.grid}
    />
  );
}

const styles = StyleSheet.create({
  grid: { gap: 12, paddingHorizontal: 14, paddingVertical: 16 },
  row: { gap: 12 },
  card: {
    ...brand.styles.shadowedRoundedCard,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
