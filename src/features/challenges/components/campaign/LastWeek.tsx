/*
 * Shows a card with the pictures of the latest week's winners. Pressing it opens the winners
 * screen with the whole list, so that screen gets its weeks from here.
 */
import { StyleSheet, View } from 'react-native';
import type { CampaignWeek } from '@/api/challenges/records';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Avatar } from '@/ui/images/Avatar';
import { Card } from '@/ui/layout/Card';
import { Section } from '@/ui/layout/Section';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/** The latest winners, and the way to those of all weeks. Nothing before the first week is over. */
export function LastWeek({ winners }: { winners: readonly CampaignWeek[] }) {
  // The first week in the list is taken as the latest. Nothing here sorts, so the list must arrive
  // with the newest first.
  const [latest] = winners;
  if (!latest) return null;
  // Read once, since the card's spoken label joins the same two texts that are shown inside it.
  const [title, text] = [strings('campaign_challenge.last_week_title'), strings('campaign_challenge.last_week_text')];
  return (
    <Section>
      <Card
        label={joinTexts([title, text])}
        onPress={() => ReactNavigationActions.campaignChallengeWinners({ winners })}
        style={styles.card}
      >
        <View style={styles.texts}>
          <Text variant="h5">{title}</Text>
          <Text color={brand.colors.light_text}>{text}</Text>
          <View style={styles.pictures}>
            {latest.results.map((winner) => (
              <Avatar key={winner.id} uri={winner.image} name={displayName(winner)} size={40} />
            ))}
          </View>
        </View>
        <Picture name="arrow_right" size={18} color={brand.colors.grey} />
      </Card>
    </Section>
  );
}

/**
 * The texts take the free width and push the arrow to the right, and the pictures wrap onto
 * further lines when there are many winners.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
});
