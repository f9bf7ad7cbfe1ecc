/*
 * Lays a full-size page with the logo, a progress bar and a matching text over its parent, all
 * driven by one percentage.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { percentText } from '@/i18n/unitTexts';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

const { colors } = brand;

/** Covers the app while the update that it is about to restart with is downloaded. */
export function UpdateProgress({ percent }: { percent: number }) {
  // The same text is shown and read out. The scale is 0 to 100: at 40 the fill gets a width of
  // 40%, which is 80 of the 200 wide track.
  const text = `${strings('codepush.updating')} ${percentText(percent)}`;
  return (
    <View style={[StyleSheet.absoluteFill, styles.page]}>
      <Picture name="splash_bg" fill />
      <Picture name="logotype" width={200} height={64} color={colors.white} />
      <View role="progressbar" aria-label={text} aria-valuenow={percent} style={styles.track}>
        <View style={[styles.done, { width: `${percent}%` }]} />
      </View>
      <Text variant="subTitle" color={colors.white}>
        {text}
      </Text>
    </View>
  );
}

/**
 * The track hides its overflow so that the square fill follows the rounded ends.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: 14, backgroundColor: colors.dark_background },
  track: { width: 200, height: 4, marginTop: 28, borderRadius: 2, overflow: 'hidden', backgroundColor: '#FFFFFF40' },
  done: { height: 4, backgroundColor: colors.white },
});
