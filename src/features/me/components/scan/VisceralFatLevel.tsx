/*
 * Shows the visceral fat level as a bar from 0 to 20, with a marker that carries the number. One
 * percentage, `reach`, places the marker and sets the width of the fill, so the two end at the
 * same point. Without a readable level the whole section is left out.
 */
import { StyleSheet, View } from 'react-native';
import type { InBodyScanRecord } from '@/api/diary/inBodyRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';
import { clamp, numberOf } from '@/lib/numbers';
import { Text } from '@/ui/text/Text';
import { scanColors } from '../../scan';
import { ScanSection } from './ScanSection';

const HIGHEST = 20;

export function VisceralFatLevel({ scan }: { scan: InBodyScanRecord }) {
  const level = numberOf(scan['VFL(VisceralFatLevel)']);
  if (level === undefined) return null;
  // A level of 7 gives 35%. One of 25 is held at 100%, though the marker still reads 25. `as
  // const` keeps the type a percentage, which the styles ask for, instead of a plain string.
  const reach = `${(clamp(level, 0, HIGHEST) / HIGHEST) * 100}%` as const;
  return (
    <ScanSection name="visceral_fat_level">
      <View style={styles.scale}>
        <View style={[styles.marker, { left: reach }]}>
          <Text variant="title" size={14}>
            {amountText(level)}
          </Text>
          <View style={styles.line} />
        </View>
        <View style={styles.tick} />
        <View style={styles.track}>
          <View style={[styles.fill, { width: reach }]} />
        </View>
      </View>
      <View style={styles.texts}>
        <Text color={brand.colors.light_text} style={styles.half}>
          {strings('home.measurements.value_descriptor.low')}
        </Text>
        <Text color={brand.colors.light_text}>{strings('home.measurements.value_descriptor.normal')}</Text>
        <View style={styles.half} />
      </View>
    </ScanSection>
  );
}

const { text, border, grey_background } = brand.colors;
/**
 * Pulling the marker back by half its width puts its middle, not its left edge, on the percentage.
 */
const MARKER = 40;

/**
 * The line runs down through the track, and `zIndex` keeps it visible although the track is drawn
 * later. The two `half` boxes take equal room, which holds the middle label under the tick at 50%.
 */
const styles = StyleSheet.create({
  // The marker stands over the ends of the track as well.
  scale: { height: 46, justifyContent: 'flex-end', marginHorizontal: 12 },
  marker: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: MARKER,
    marginLeft: -MARKER / 2,
    alignItems: 'center',
    zIndex: 1,
  },
  line: { flex: 1, width: 2, backgroundColor: text.dark },
  tick: { position: 'absolute', left: '50%', bottom: 20, width: 1, height: 6, backgroundColor: border },
  track: { height: 20, borderRadius: 10, overflow: 'hidden', backgroundColor: grey_background },
  fill: { height: 20, backgroundColor: scanColors.green },
  texts: { flexDirection: 'row', marginTop: -8 },
  half: { flex: 1 },
});
