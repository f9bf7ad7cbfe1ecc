/*
 * Shows one achievement from the route's parameters: its icon, a progress bar, and whichever of
 * title, description and points it has. The percentage is worked out once and feeds the bar, the
 * text, the value for screen readers and the look of the icon, so these cannot disagree.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { AchievementBar } from '@/features/gamification/components/AchievementBar';
import { unearned } from '@/features/gamification/components/BadgePicture';
import { sumOf } from '@/features/gamification/rewards';
import { strings } from '@/i18n/strings';
import { countText, percentText } from '@/i18n/unitTexts';
import type { ScreenProps } from '@/navigation/types';
import { IconButton } from '@/ui/buttons/IconButton';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { BaseLightbox } from '@/ui/popups/BaseLightbox';
import { usePopup } from '@/ui/popups/usePopup';
import { Text } from '@/ui/text/Text';
import { percentDone } from '../achievement';

/** What the service sends for a description that nobody has written. */
const NO_DESCRIPTION = 'MISSING_TRANSLATION';

export function AchievementLightbox({ route }: ScreenProps<'achievement_info_lightbox'>) {
  const { achievement } = route.params;
  const { icon, title, description } = achievement;
  const popup = usePopup();
  // Names both the popup and the progress bar for screen readers, so it needs a fallback even
  // though the heading is simply left out without a title.
  const label = title || strings('kit.message');
  // A whole number from 0 to 100: 30 of 40 gives 75. Below 100 the icon takes the `unearned`
  // style.
  const percent = percentDone(achievement);
  // Adds up the rewards of the kind "xp" only. A sum of 0 hides the line.
  const points = sumOf(achievement.rewards, 'xp');

  // The cross stands outside the scroll view, so it stays in reach while a long description
  // scrolls.
  return (
    <BaseLightbox popup={popup} label={label}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.column}>
        {icon ? <RemotePicture uri={icon} fit="contain" style={[styles.icon, percent < 100 && unearned]} /> : null}
        <View accessible role="progressbar" aria-label={label} aria-valuenow={percent} style={styles.progress}>
          <AchievementBar percent={percent} />
          <Text>{percentText(percent)}</Text>
        </View>
        {title ? (
          <Text role="heading" variant="title" align="center">
            {title}
          </Text>
        ) : null}
        {description && description !== NO_DESCRIPTION ? <Text align="center">{description}</Text> : null}
        {points > 0 ? (
          <Text variant="h3" color={brand.colors.highlight}>
            {countText('gamification.x_points', points)}
          </Text>
        ) : null}
      </ScrollView>
      <IconButton
        icon="cross"
        label={strings('kit.close')}
        style={styles.close}
        onPress={() => popup.close({ fade: false })}
      />
    </BaseLightbox>
  );
}

/**
 * The column centres its children at their own width, so the progress row has to stretch itself to
 * give the bar room.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 12 },
  icon: { width: 130, height: 130 },
  progress: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginVertical: 8,
  },
  close: { position: 'absolute', top: 4, left: 4 },
});
