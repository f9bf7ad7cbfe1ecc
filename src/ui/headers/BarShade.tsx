import { LinearGradient } from 'expo-linear-gradient';
import { brand } from '@/config/style';
import { withOpacity } from '@/lib/color';

const FADING = 48;

const shade = (opacity: number) => withOpacity(brand.colors.dark_background, opacity);

/**
 * Darkens a header's photo behind a status bar of this height, so that its white time can be read. Below, it fades ever
 * more gently, so that no edge shows.
 */
export function BarShade({ height }: { height: number }) {
  const below = (share: number) => (height + share * FADING) / (height + FADING);
  return (
    <LinearGradient
      colors={[shade(0.44), shade(0.22), shade(0.14), shade(0.07), shade(0.025), shade(0)]}
      locations={[0, below(0), below(0.25), below(0.5), below(0.75), 1]}
      style={{ position: 'absolute', top: 0, left: 0, right: 0, height: height + FADING, pointerEvents: 'none' }}
    />
  );
}
