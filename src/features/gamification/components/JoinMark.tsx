/*
 * Draws a bordered label that looks like a button but has no press handler, so that the card
 * around it takes the press.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ScalingText } from '@/ui/text/ScalingText';

/** "Join" on a card that leads there: the whole card is the button. */
export function JoinMark() {
  return (
    <View style={styles.mark}>
      <ScalingText variant="button" color={brand.colors.primary} style={styles.text}>
        {strings('gamification.join')}
      </ScalingText>
    </View>
  );
}

/**
 * The sizes are minimums, so that the mark grows with scaled text or a longer translation.
 */
const styles = StyleSheet.create({
  mark: {
    minHeight: 32,
    minWidth: 72,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: brand.controlRadius,
    borderWidth: 1,
    borderColor: brand.colors.buttons.secondary.borderColor,
    backgroundColor: brand.colors.tint,
  },
  text: { textTransform: brand.buttonCase },
});
