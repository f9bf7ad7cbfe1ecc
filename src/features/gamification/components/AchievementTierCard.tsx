/*
 * Draws one given tier as a large badge with its title, and with a bar when progress is wanted and
 * the tier is under way. Unlike AchievementCard it chooses neither the tier nor a fallback
 * picture: the entry comes with both settled. A press passes the same entry on to the details.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { percentText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { ScalingText } from '@/ui/text/ScalingText';
import { type AchievementTierEntry, isEarned, isUnderWay, percentOf } from '../achievements';
import { AchievementBar } from './AchievementBar';
import { BadgePicture } from './BadgePicture';

interface Props {
  achievement: AchievementTierEntry;
  /**
   * Turns off the bar here and is handed on to the details as well. The percentage stays in the
   * label for screen readers either way.
   */
  displayProgress?: boolean;
  /** Whether a card in the same row has a bar: then the titles of the others stand level with its own. */
  isBesideBar?: boolean;
  isModal?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One tier of an achievement, as a badge. */
export function AchievementTierCard({ achievement, displayProgress = true, isModal = false, ...props }: Props) {
  const { icon, title } = achievement;
  const percent = percentOf(achievement);
  // A tier at zero or one already earned has no bar: 30 of 40 draws one at 75 %, 40 of 40 draws
  // none.
  const hasBar = displayProgress && isUnderWay(achievement);
  return (
    <Touchable
      label={joinTexts([title, percentText(percent)])}
      onPress={() => ReactNavigationActions.achievement_info({ achievement, displayProgress, isModal })}
      style={[styles.card, props.style]}
    >
      <BadgePicture icon={icon} size={88} isEarned={isEarned(achievement)} />
      {hasBar || props.isBesideBar ? (
        <View style={styles.progress}>{hasBar ? <AchievementBar percent={percent} /> : null}</View>
      ) : null}
      <ScalingText variant="body" align="center" numberOfLines={2}>
        {title}
      </ScalingText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 6 },
  progress: { alignSelf: 'stretch', height: 8, alignItems: 'center' },
});
