import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';

interface Props {
  /** How much is done, from 0 to 100. */
  percent: number;
  height: number;
  color?: string;
}

const { chart, grey_background } = brand.colors;

/** A bar on its track. It only draws: write the amount beside it. */
export function ProgressBar({ percent, height, color = chart }: Props) {
  return (
    <View aria-hidden style={[styles.track, { height, borderRadius: height / 2 }]}>
      <View style={{ width: `${percent}%`, height, borderRadius: height / 2, backgroundColor: color }} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { alignSelf: 'stretch', overflow: 'hidden', backgroundColor: grey_background },
});
