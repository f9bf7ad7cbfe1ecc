import { LinearGradient } from 'expo-linear-gradient';

const FADING = 24;

/** Darkens a header's photo behind a status bar of this height, so that its white time can be read. */
export const BarShade = ({ height }: { height: number }) => (
  <LinearGradient
    colors={['#00000066', '#00000033', '#00000000']}
    locations={[0, height / (height + FADING), 1]}
    style={{ position: 'absolute', top: 0, left: 0, right: 0, height: height + FADING, pointerEvents: 'none' }}
  />
);
