/*
 * Draws one stop as a card with a picture, a name and a text. The picture and the text are both
 * taken out of the stop's description, and either is left out when nothing is found.
 */
import { StyleSheet, View } from 'react-native';
import type { Milestone } from '@/api/challenges/statsRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { findUrlInTheText, getDescriptionFromHtml } from '@/lib/text';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { prose } from '@/ui/layout/Section';
import { Text } from '@/ui/text/Text';

/** A stop of the journey. `isReached` is for the last one that the company has come to. */
export function MilestoneCard({ milestone, isReached }: { milestone: Milestone; isReached: boolean }) {
  // The description is HTML that may hold the picture's address, so the same string is read twice:
  // here for the address, below for the words.
  const picture = findUrlInTheText(milestone.description);
  const text = getDescriptionFromHtml(milestone.description);
  return (
    <Card padded={false}>
      {picture ? <RemotePicture uri={picture} style={styles.picture} /> : null}
      <View style={styles.texts}>
        {isReached ? (
          <Text variant="smallLabel" color={brand.colors.highlight}>
            {strings('challenges.last_milestone')}
          </Text>
        ) : null}
        <Text role="heading" variant="h3">
          {milestone.name}
        </Text>
        {text ? <Text style={prose}>{text}</Text> : null}
      </View>
    </Card>
  );
}

/**
 * The card has no padding, which lets the picture reach its edges, so the texts bring their own. A
 * card 360 points wide has a picture 240 high.
 */
const styles = StyleSheet.create({
  picture: { aspectRatio: 1.5, backgroundColor: brand.colors.grey_background },
  texts: { gap: 6, padding: 16 },
});
