/*
 * Draws one streak as a card with two targets: the upper part opens the details, and the button
 * joins at once. `wide` switches between two sets of styles, a row for a streak that stands alone
 * and a column of fixed width for one among several. A successful join changes nothing here, so
 * whether the card goes away depends on the list that its parent passes.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { InModal } from '@/navigation/route';
import { showFailure } from '@/store/dialogs';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';
import { shownDescription } from '../../missions';
import { followStreak } from '../../streakActions';
import type { StreakEntry } from '../../streaks';

/**
 * Exported because a shelf needs the width of its cards as a number. The tall card takes its own
 * width from it, so the two agree.
 */
export const STREAK_WIDTH = 240;

interface Props extends InModal {
  streak: StreakEntry;
  /** Across the page, when it is the only one. */
  wide?: boolean;
}

/** A streak that the member can join, at once or after reading about it. */
export function AvailableStreak({ streak, wide, isModal }: Props) {
  const { id, title, icon, description } = streak;
  // A falsy result counts as failure and brings up the dialog. While the call runs, `join.busy`
  // shows the button as loading.
  const join = useSubmit(async () => {
    if (!(await followStreak(id))) showFailure();
  });

  return (
    <Card style={wide ? styles.wide : styles.tall}>
      <Touchable
        label={title}
        onPress={() => ReactNavigationActions.streakDetails({ id, useJoinBtn: true, isModal })}
        style={wide ? styles.wideAbout : styles.about}
      >
        <RemotePicture uri={icon} fit="contain" style={wide ? styles.smallIcon : styles.icon} />
        <View style={wide ? styles.wideTexts : styles.texts}>
          <Text variant="h7" align={wide ? 'left' : 'center'} numberOfLines={2}>
            {title}
          </Text>
          <Text variant="smallBody" color={brand.colors.light_text} align={wide ? 'left' : 'center'} numberOfLines={2}>
            {shownDescription(description)}
          </Text>
        </View>
      </Touchable>
      <GradientButton
        colorPreset="secondary"
        text={strings('gamification.join')}
        loading={join.busy}
        onPress={join.run}
      />
    </Card>
  );
}

/**
 * In the tall card `about` grows, which keeps the button at the foot when the card is stretched.
 * In the wide one the texts take the width that the icon and the button leave.
 */
const styles = StyleSheet.create({
  tall: { width: STREAK_WIDTH, alignItems: 'center', gap: 12 },
  about: { flexGrow: 1, alignItems: 'center', gap: 8 },
  icon: { width: 72, height: 72 },
  texts: { gap: 4 },
  wide: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wideAbout: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  smallIcon: { width: 48, height: 48 },
  wideTexts: { flex: 1, gap: 4 },
});
