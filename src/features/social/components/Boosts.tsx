/*
 * Sums up an item's boosts in one pressable row of overlapping avatars and a text. FACES governs
 * both how many avatars are cut from the list and which wording labelOf picks, so the two stay in
 * step when it changes.
 */
import { StyleSheet, View } from 'react-native';
import type { BoostRecord } from '@/api/diary/records';
import { brand } from '@/config/style';
import { displayName, toSocialUser } from '@/features/common/displayName';
import { currentLocale, strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { Text } from '@/ui/text/Text';

const FACES = 3;

function labelOf(count: number): string {
  // Only the English wording needs a singular, and several languages have none of their own.
  if (count === 1 && currentLocale() === 'en') return `1 ${strings('single_boost')}`;
  // Up to three boosts, everyone has a face and the text gets the full count.
  if (count <= FACES) return strings('home.x_have_boosted.other', { count });
  // Exactly one booster is left without a face here, which has a wording of its own. It gets the
  // number of faces, 3, and not 4.
  if (count === FACES + 1) return strings('home.x_have_boosted.four', { count: FACES });
  // From five on, the text gets the number beyond the faces: 5 boosts give 2, and 10 give 7.
  return strings('home.x_have_boosted.mega', { count: count - FACES });
}

/** The faces of the first who boosted, and how many they are. */
export function Boosts({ boosts, onPress }: { boosts: readonly BoostRecord[]; onPress: () => void }) {
  // Keeps a count of 0 away from labelOf, which has no wording for it.
  if (boosts.length === 0) return null;
  return (
    <Touchable label={`${strings('boost_title')}: ${boosts.length}`} onPress={onPress} style={styles.row}>
      {boosts.slice(0, FACES).map(({ user }, index) => (
        <View key={user.id} style={[styles.ring, index > 0 && styles.overlapping]}>
          <Avatar uri={user.image} name={displayName(toSocialUser(user))} size={24} />
        </View>
      ))}
      <Text variant="group" color={brand.colors.light_text} style={styles.label}>
        {labelOf(boosts.length)}
      </Text>
    </Touchable>
  );
}

/**
 * A ring is 24 + 2 × 3 = 30 wide, so a radius of 15 makes it a circle. The row's margin of -3
 * offsets the first ring's padding, and the face itself lines up with the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginLeft: -3 },
  ring: { padding: 3, borderRadius: 15, backgroundColor: brand.colors.white },
  overlapping: { marginLeft: -12 },
  label: { flexShrink: 1, marginLeft: 6 },
});
