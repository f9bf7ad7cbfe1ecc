import { LinearGradient } from 'expo-linear-gradient';

/** How far the white buttons end above the bar's foot. */
const BELOW_BUTTONS = 12;
const FADING = 120;

/** Darkens a header's picture behind the white buttons of a bar of this height, and runs out towards the texts' shade. */
export function BarShade({ height }: { height: number }) {
  const buttons = height - BELOW_BUTTONS;
  const total = buttons + FADING;
  return (
    <LinearGradient
      colors={['#00000080', '#00000066', '#00000038', '#00000014', '#00000000']}
      locations={[0, buttons / total, (buttons + FADING / 3) / total, (buttons + (FADING * 2) / 3) / total, 1]}
      style={{ position: 'absolute', top: 0, left: 0, right: 0, height: total, pointerEvents: 'none' }}
    />
  );
}
