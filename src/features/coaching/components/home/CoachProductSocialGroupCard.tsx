/*
 * Shows the program's group as a card with its picture and name, which opens the group when
 * pressed. A program without a group shows nothing, heading included.
 */
import { StyleSheet } from 'react-native';
import type { GroupReference } from '@/api/groups/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { textOf } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Section } from '@/ui/layout/Section';
import { Text } from '@/ui/text/Text';

/** The group in which those who follow the program meet. */
export function CoachProductSocialGroupCard({ group }: { group?: GroupReference }) {
  if (!group) return null;
  // One text serves both as the card's label and as the name below the picture.
  const name = textOf(group.name);
  // The card's own padding is off so that the picture can reach its edges; the name brings its own
  // 16 points instead.
  return (
    <Section title={strings('social.social_group')}>
      <Card padded={false} label={name} onPress={() => ReactNavigationActions.group({ group })}>
        <RemotePicture uri={group.image} style={styles.picture} />
        <Text variant="h5" style={styles.name}>
          {name}
        </Text>
      </Card>
    </Section>
  );
}

const styles = StyleSheet.create({
  picture: { height: 230, backgroundColor: brand.colors.tint },
  name: { padding: 16 },
});
