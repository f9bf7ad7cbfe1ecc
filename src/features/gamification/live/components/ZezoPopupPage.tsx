/*
 * Draws one news card as a page of the width that its caller sets: a picture on top, then a
 * heading, the name of what was reached, a reward where there is one, and a fixed closing
 * sentence. The card's type decides which picture, heading and name are used. No state is held, so
 * the page follows from the card and the width alone.
 */
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { amountText, countText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import type { ZezoPopupItem } from '../news';
import { unitOfStreak } from '../streakUnit';

/**
 * There is no default case on purpose of the types: with strict null checks, a card type without a
 * case here fails to compile, since the function could then end without a string.
 */
function headingOf(card: ZezoPopupItem): string {
  switch (card.type) {
    case 'achievement':
      return strings('zezo.achievement_header');
    case 'mission':
      return strings('gamification.mission_complete_title');
    case 'missionPart':
      return strings('gamification.mission_part_complete_title', { mission: card.title });
    case 'streak_iteration_complete': {
      // The count goes to unitOfStreak as well, so the unit can follow the number in front of it.
      const { streak, unit } = card;
      return joinTexts([amountText(streak), unitOfStreak(unit, streak), strings('gamification.streak_reached')], ' ');
    }
  }
}

/**
 * For a missionPart the heading already holds the title, so the line beneath quotes the subtitle
 * instead. An achievement worth 0 points leaves out the reward row.
 */
export function ZezoPopupPage({ card, width }: { card: ZezoPopupItem; width: number }) {
  // A streak's picture fills the header alone. The other types share one background, with the
  // card's own icon over it.
  const isStreak = card.type === 'streak_iteration_complete';
  return (
    <View style={[styles.page, { width }]}>
      <View style={styles.header}>
        <Picture name={isStreak ? 'streak_popup' : 'mission_completed'} fill />
        {isStreak ? null : <RemotePicture uri={card.icon} fit="contain" style={styles.icon} />}
      </View>
      <Text role="heading" variant="h3" align="center" style={styles.text}>
        {headingOf(card)}
      </Text>
      <Text variant="large_body" align="center" style={styles.text}>
        {card.type === 'missionPart' ? strings('kit.quoted', { text: card.subTitle }) : card.title}
      </Text>
      {card.type === 'achievement' && card.xpReward > 0 ? (
        <View style={styles.reward}>
          <Picture name="star" size={20} />
          <Text variant="header">{countText('gamification.x_points', card.xpReward)}</Text>
        </View>
      ) : null}
      <Text align="center" style={styles.text}>
        {strings('zezo.hard_work_pays_off')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 8, paddingBottom: 12 },
  header: { alignSelf: 'stretch', height: 260, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 140, height: 140 },
  text: { paddingHorizontal: 16 },
  reward: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
