/*
 * Draws the contents of one overlay card. The type of the item chooses between a view for a new
 * level and one that achievements and missions share, and both use the same row of picture and
 * text for what was earned. When a card comes and goes is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { countText } from '@/i18n/unitTexts';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import type { OverlayItem } from '../../overlayNews';
import { LevelText } from './LevelText';

/**
 * Narrows the union to the members with the given type, so that LevelUp can read coinReward and
 * Prize can read the title without checks.
 */
type Item<Type> = Extract<OverlayItem, { type: Type }>;

function Reward({ picture, text }: { picture: 'star' | 'credits_icon'; text: string }) {
  return (
    <View style={styles.reward}>
      <Picture name={picture} size={24} />
      <Text variant="header">{text}</Text>
    </View>
  );
}

/**
 * `level` is the one just reached. It is also the key of LevelText, so a second new level in the
 * queue mounts it afresh and plays its animation again. Without coins the reward lines are left
 * out.
 */
function LevelUp({ item: { level, coinReward } }: { item: Item<'levelUp'> }) {
  return (
    <>
      <View style={styles.level}>
        <Picture name="level_up" fill />
        <LevelText key={level} level={level} />
      </View>
      <Text role="heading" variant="h1" align="center">
        {strings('zezo.level_up_header')}
      </Text>
      {coinReward > 0 ? (
        <>
          <Text align="center">{strings('zezo.level_up_reward_description')}</Text>
          <Reward picture="credits_icon" text={countText('gamification.x_coins', coinReward)} />
        </>
      ) : null}
      <Text align="center">{strings('zezo.well_done')}</Text>
    </>
  );
}

/**
 * Of the two kinds only an achievement has xpReward, so the type is tested before the amount, and
 * 0 points show no row.
 */
function Prize({ item }: { item: Item<'achievement' | 'mission'> }) {
  const isMission = item.type === 'mission';
  return (
    <>
      <RemotePicture uri={item.badge} fit="contain" style={isMission ? styles.picture : styles.badge} />
      <Text role="heading" variant="h1" align="center">
        {strings(isMission ? 'gamification.mission_complete_title' : 'zezo.achievement_header')}
      </Text>
      <Text variant="header" align="center">
        {item.title}
      </Text>
      <Text align="center">{item.description}</Text>
      {item.type === 'achievement' && item.xpReward > 0 ? (
        <Reward picture="star" text={countText('gamification.x_points', item.xpReward)} />
      ) : null}
      <Text align="center">{strings('zezo.hard_work_pays_off')}</Text>
    </>
  );
}

export const OverlayCard = ({ item }: { item: OverlayItem }) =>
  item.type === 'levelUp' ? <LevelUp item={item} /> : <Prize item={item} />;

const styles = StyleSheet.create({
  level: { width: 140, height: 140, alignItems: 'center', justifyContent: 'center' },
  badge: { width: 100, height: 100 },
  picture: { alignSelf: 'stretch', height: 200 },
  reward: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
