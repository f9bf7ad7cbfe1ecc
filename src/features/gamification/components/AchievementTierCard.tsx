import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Picture } from '@/ui/Picture';
import { ScalingText } from '@/ui/text/ScalingText';
import { type AchievementTierEntry, isEarned, isUnderWay, percentOf } from '../achievements';
import { AchievementBar } from './AchievementBar';

interface Props {
  achievement: AchievementTierEntry;
  displayProgress?: boolean;
  isModal?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One tier of an achievement, as a badge. */
export function AchievementTierCard({ achievement, displayProgress = true, isModal = false, style }: Props) {
  const { icon, title } = achievement;
  const percent = percentOf(achievement);
  return (
    <Touchable
      label={`${title}, ${percent}%`}
      onPress={() => ReactNavigationActions.achievement_info({ achievement, displayProgress, isModal })}
      style={[styles.card, style]}
    >
      {icon ? (
        <View>
          <RemotePicture uri={icon} fit="contain" style={styles.icon} />
          {isEarned(achievement) ? (
            <View testID="earned" style={styles.earned}>
              <Picture name="checkmark" size={20} color={brand.colors.green} />
            </View>
          ) : null}
        </View>
      ) : null}
      <View style={styles.progress}>
        {displayProgress && isUnderWay(achievement) ? <AchievementBar percent={percent} /> : null}
      </View>
      <ScalingText variant="body" align="center" numberOfLines={2} style={styles.title}>
        {title}
      </ScalingText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 6 },
  icon: { width: 88, height: 88 },
  earned: {
    ...brand.styles.shadow,
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: brand.colors.white,
  },
  // Holds its place without a bar, so that the titles of a row are level.
  progress: { alignSelf: 'stretch', height: 8, alignItems: 'center' },
  title: { minHeight: 40 },
});
