/*
 * Draws one reward as a card that is pressed as a whole and leads to the rewards page. The reward
 * gives the picture's address and its title; the other texts are fixed strings. The card's label
 * is joined from the same three texts that are drawn, so what is read aloud and what is seen stay
 * alike.
 */
import Gift from 'lucide-react-native/icons/gift';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { UnusedReward } from '@/store/gamification/state';
import { Icon } from '@/ui/images/Icon';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';

/** Reminds the member of a reward that they have not used yet. */
export function RewardCard({ reward: { icon, title } }: { reward: UnusedReward }) {
  // The reward's title follows the fixed heading after a dot, as in "Reward · Free towel". It is
  // drawn on one line, so a long title is cut there, but the label keeps it whole.
  const caption = joinTexts([strings('gamification.reward_title'), title], ' · ');
  const [news, link] = [strings('gamification.you_got_reward'), strings('gamification.go_to_rewards')];
  return (
    <Card
      padded={false}
      label={joinTexts([caption, news, link])}
      onPress={() => ReactNavigationActions.rewards({ isModal: false })}
      style={styles.card}
    >
      <RemotePicture uri={icon} style={styles.picture}>
        <Icon icon={Gift} color={brand.colors.primary} />
      </RemotePicture>
      <View style={styles.texts}>
        <Text variant="smallBody" color={brand.colors.light_text} numberOfLines={1}>
          {caption}
        </Text>
        <Text variant="h5">{news}</Text>
        <View style={styles.link}>
          <Text variant="h7" color={brand.colors.primary}>
            {link}
          </Text>
          <Icon icon="disclosure_small" size={16} color={brand.colors.primary} />
        </View>
      </View>
    </Card>
  );
}

/**
 * The card's own padding is off so that the picture can reach its edges and stretch to its full
 * height. The texts therefore bring their own room: 12 above and below, and 12 to the right from
 * the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 16,
    paddingRight: 12,
  },
  picture: {
    width: 88,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: brand.colors.tint,
  },
  texts: { flex: 1, gap: 2, paddingVertical: 12 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 4 },
});
