import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { mix } from '@/lib/color';

interface Props {
  /** How much is done, from 0 to 100. */
  percent: number;
  height: number;
  /** Whether the colour grows stronger towards its end. */
  sheen?: boolean;
}

const { highlight, white, grey_background } = brand.colors;

/** A bar on its track. It only draws: write the amount beside it. */
export function ProgressBar({ percent, height, sheen }: Props) {
  return (
    <View aria-hidden style={[styles.track, { height, borderRadius: height / 2 }]}>
      <LinearGradient
        colors={[sheen ? mix(highlight, white, 0.7) : highlight, highlight]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={{ width: `${percent}%`, height, borderRadius: height / 2 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { alignSelf: 'stretch', overflow: 'hidden', backgroundColor: grey_background },
});
