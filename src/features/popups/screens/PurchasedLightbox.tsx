/*
 * Confirms a purchase with the texts from the route's parameters, below a tick that grows in on a
 * gradient band. OK is there in any case; `start`, when given, is added after it as a second
 * button.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { useToggleProgress } from '@/ui/motion/useToggleProgress';
import { Picture } from '@/ui/Picture';
import { MessageLightbox } from '@/ui/popups/MessageLightbox';

const { white, primary, gradients } = brand.colors;
/**
 * Sets the width, the height and, halved, the corner radius, so the disc stays round when this
 * changes: 72 gives a radius of 36.
 */
const DISC = 72;

/** Thanks for a product, in the gym's colours. */
export function PurchasedLightbox({ route }: ScreenProps<'program_purchased_lightbox'>) {
  const { headerText, bodyText, start } = route.params;
  return (
    <MessageLightbox
      picture={<Tick />}
      header={headerText}
      text={bodyText}
      buttons={[{ text: strings('ok') }, ...(start ? [start] : [])]}
    />
  );
}

/** Grows in, like that of a set that is done. */
function Tick() {
  // The progress is used directly as the scale: at 0 the disc is invisible, at 1 it has its full
  // size.
  const scale = useToggleProgress(true, 400);
  return (
    <LinearGradient colors={[gradients.header.start, gradients.header.end]} style={styles.band}>
      <Animated.View style={[styles.disc, { transform: [{ scale }] }]}>
        <Picture name="checkmark" size={36} color={primary} />
      </Animated.View>
    </LinearGradient>
  );
}

/**
 * The band's fixed height leaves 32 above and below the disc, (136 - 72) / 2, and does not change
 * while the disc grows.
 */
const styles = StyleSheet.create({
  band: { height: 136, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: white,
  },
});
