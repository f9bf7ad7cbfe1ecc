/*
 * Draws one achievement as a pressable badge: picture, title and, while it is under way, a bar
 * with the percentage beside it. The tier is picked once with currentTier, and the percentage, the
 * earned mark and the bar are all worked out from that tier, so they agree with each other. A
 * press opens the details of the tier that is shown, not of the achievement as a whole.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AchievementRecord } from '@/api/gamification/records';
import { brand } from '@/config/style';
import { percentText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { InModal } from '@/navigation/route';
import { Touchable } from '@/ui/buttons/Touchable';
import { ScalingText } from '@/ui/text/ScalingText';
import { currentTier, isEarned, isUnderWay, percentOf } from '../achievements';
import { AchievementBar } from './AchievementBar';
import { BadgePicture } from './BadgePicture';

interface Props extends InModal {
  achievement: AchievementRecord;
  /** For a dark ground. */
  light?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** An achievement at the tier that the member is working on. One without tiers draws nothing. */
export function AchievementCard({ achievement, light, isModal, style }: Props) {
  // The first tier whose progress is below its amount, or else the last one. With amounts of 10,
  // 50 and 100 and a progress of 20 in each, this is the tier of 50, and the percentage is 40.
  const tier = currentTier(achievement);
  if (!tier) return null;
  const percent = percentOf(tier);
  // An empty text falls back to the achievement's picture too, hence || and not ??. The details
  // get this icon with the tier, since they are not handed the achievement to look it up in.
  const icon = tier.icon || achievement.icon;
  const color = light ? brand.colors.white : undefined;

  return (
    <Touchable
      label={joinTexts([tier.title, percentText(percent)])}
      onPress={() => ReactNavigationActions.achievement_info({ achievement: { ...tier, icon }, isModal })}
      style={[styles.card, style]}
    >
      <BadgePicture icon={icon} size={60} isEarned={isEarned(tier)} />
      <View style={styles.progress}>
        {isUnderWay(tier) ? (
          <>
            <AchievementBar percent={percent} />
            <ScalingText variant="smallLabel" color={color}>
              {percentText(percent)}
            </ScalingText>
          </>
        ) : null}
      </View>
      <ScalingText variant="tabText" color={color} align="center" numberOfLines={2}>
        {tier.title}
      </ScalingText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  // Holds its place without a bar, so that the titles of a row are level.
  progress: {
    alignSelf: 'stretch',
    minHeight: 26,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
});
