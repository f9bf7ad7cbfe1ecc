/*
 * Draws the page of a single badge from the achievement in the route's parameters. Two values
 * worked out first decide what is shown: the percentage feeds the bar, and whether the badge is
 * earned sets the look of the picture and the note below it.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { PushedPage } from '@/features/common/components/PushedPage';
import { strings } from '@/i18n/strings';
import { percentText } from '@/i18n/unitTexts';
import type { ScreenProps } from '@/navigation/types';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { Text } from '@/ui/text/Text';
import { isEarned, percentOf } from '../achievements';
import { AchievementBar } from '../components/AchievementBar';
import { unearned } from '../components/BadgePicture';
import { shownDescription } from '../missions';

/** One badge, and how far the member is from earning it. */
export function AchievementInfo({ route }: ScreenProps<'achievement_info'>) {
  const { achievement, displayProgress } = route.params;
  const percent = percentOf(achievement);
  // Used for both the picture and the note, so that the two cannot disagree.
  const earned = isEarned(achievement);
  // Undefined for an empty text or the mark of a lacking translation, and then the paragraph is
  // left out.
  const description = shownDescription(achievement.description);

  // The bar needs displayProgress from the caller and a percentage above 0. The comparison
  // matters: a bare `percent` of 0 would be rendered as text outside a Text, which React Native
  // does not allow.
  return (
    <PushedPage title={strings('gamification.badge')} background={brand.colors.container_background} edges={['top']}>
      <RefreshableScrollView contentContainerStyle={styles.page}>
        {achievement.icon ? (
          <RemotePicture uri={achievement.icon} fit="contain" style={[styles.icon, !earned && unearned]} />
        ) : null}
        <Text role="heading" variant="h2" align="center">
          {achievement.title}
        </Text>
        {description ? <Text align="center">{description}</Text> : null}
        {displayProgress && percent > 0 ? (
          <View style={styles.progress}>
            <AchievementBar percent={percent} />
            <Text>{percentText(percent)}</Text>
          </View>
        ) : null}
        {earned ? null : (
          <Text align="center" color={brand.colors.light_text}>
            {strings('gamification.no_badge_yet')}
          </Text>
        )}
      </RefreshableScrollView>
    </PushedPage>
  );
}

/**
 * The icon is given no height: aspectRatio makes it as high as it is wide, and it grows no wider
 * than 320.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 12, paddingTop: 20, paddingHorizontal: 16, paddingBottom: 32 },
  icon: { width: '70%', maxWidth: 320, aspectRatio: 1, marginBottom: 8 },
  progress: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
