import { LinearGradient } from 'expo-linear-gradient';

/** Darkens a header's picture behind the white buttons of a bar of this height, and fades out below it. */
export const BarShade = ({ height }: { height: number }) => (
  <LinearGradient
    colors={['#00000080', '#0000006B', '#00000026', '#00000000']}
    locations={[0, 0.45, 0.75, 1]}
    style={{ position: 'absolute', top: 0, left: 0, right: 0, height: 2 * height, pointerEvents: 'none' }}
  />
);
