import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { MORVANTA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { withOpacity } from '@/lib/color';
import { Picture } from '@/ui/Picture';

// Morvanta writes in dark on its bright colour.
const tint = isWL(MORVANTA)
  ? withOpacity(brand.colors.accent, 0.9)
  : withOpacity(brand.colors.gradients.header.end, 0.7);

/** Of the texts on the picture. */
export const bannerInk = isWL(MORVANTA) ? brand.colors.text.dark : brand.colors.white;

/** The picture behind the ways to other members' groups. It covers its parent. */
export function GroupBanner() {
  return (
    <>
      <Picture name="group_background" fill />
      <LinearGradient colors={[tint, tint]} style={StyleSheet.absoluteFill} />
    </>
  );
}
