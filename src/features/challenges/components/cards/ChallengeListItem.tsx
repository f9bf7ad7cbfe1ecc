/*
 * Draws one challenge as a pressable row: round badge, title with an optional second line, and an
 * arrow. It works nothing out itself: the caller hands in the second line ready made, and a press
 * passes only the challenge's id on to the details page.
 */
import { StyleSheet, View } from 'react-native';
import type { ChallengeEntry } from '@/api/challenges/records';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  challenge: ChallengeEntry;
  /** A second line. */
  info?: string;
}

/** A challenge in a list. */
export function ChallengeListItem({ challenge: { id, title, badge }, info }: Props) {
  // The whole row is one touch target, so its label joins title and info into one text. An empty
  // info counts like a missing one and leaves no gap under the title.
  return (
    <Card
      label={joinTexts([title, info])}
      onPress={() => ReactNavigationActions.challengeDetails({ challengeId: id })}
      padded={false}
      style={styles.row}
    >
      <RemotePicture uri={badge} fit="contain" style={styles.badge} />
      <View style={styles.texts}>
        <Text variant="h5" numberOfLines={4}>
          {title}
        </Text>
        {info ? (
          <Text variant="group" color={brand.colors.light_text} numberOfLines={2}>
            {info}
          </Text>
        ) : null}
      </View>
      <Picture name="arrow_right" size={18} color={brand.colors.grey} />
    </Card>
  );
}

/**
 * The height is a minimum, so a title of up to four lines or enlarged text can make the row
 * taller.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  badge: { width: 56, height: 56, borderRadius: 28 },
  // A long word breaks, and leaves the arrow its room.
  texts: { flex: 1, minWidth: 0, gap: 2 },
});
