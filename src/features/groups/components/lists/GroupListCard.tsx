/*
 * Draws one group with picture, name and description, and opens that group on a press. The texts
 * and the press are worked out once and shared by two layouts: a row with the picture beside the
 * texts, and a narrow card with everything centred under a round picture.
 */
import { StyleSheet, View } from 'react-native';
import type { SocialGroupRecord } from '@/api/groups/records';
import { brand } from '@/config/style';
import { joinTexts, textOf } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Avatar } from '@/ui/images/Avatar';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';

interface Props {
  group: SocialGroupRecord;
  /** A row as wide as the list. */
  fullWidth?: boolean;
}

/** A group with what it is about. */
export function GroupListCard({ group, fullWidth }: Props) {
  const [name, description] = [textOf(group.name), textOf(group.description)];
  // Spread into whichever Card is drawn, so both layouts open the group alike. Padding is off
  // because each layout sets its own in its style.
  const press = {
    label: joinTexts([name, description]),
    onPress: () => ReactNavigationActions.group({ group }),
    padded: false,
  };

  // The texts take the width that the 112 wide picture leaves, hence room for four lines of
  // description here and three on the card.
  if (fullWidth) {
    return (
      <Card {...press} style={styles.row}>
        <RemotePicture uri={group.image} style={styles.picture} />
        <View style={styles.texts}>
          <Text variant="header" numberOfLines={2}>
            {name}
          </Text>
          <Text color={brand.colors.light_text} numberOfLines={4} style={styles.description}>
            {description}
          </Text>
        </View>
      </Card>
    );
  }
  return (
    <Card {...press} style={styles.card}>
      <Avatar uri={group.image} name={name} size={72} />
      <Text variant="h7" align="center" numberOfLines={2}>
        {name}
      </Text>
      <Text variant="smallBody" align="center" color={brand.colors.light_text} numberOfLines={3}>
        {description}
      </Text>
    </Card>
  );
}

/**
 * The card's width is fixed, its height only has a minimum, so longer names and larger type make
 * it taller.
 */
const styles = StyleSheet.create({
  card: { width: 148, minHeight: 196, alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  picture: {
    width: 112,
    height: 112,
    borderRadius: brand.pictureRadius,
    backgroundColor: brand.colors.grey_background,
  },
  texts: { flex: 1, gap: 4 },
  description: { lineHeight: 20 },
});
