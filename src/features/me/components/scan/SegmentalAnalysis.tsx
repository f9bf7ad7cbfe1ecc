/*
 * Draws the segments of a scan on a card that turns over, with two radio buttons to choose the
 * side. The choice is held in `shown`, which marks the button at once and turns the card through
 * an animated value between 0 and 1. One list, `faces`, makes both the buttons and the sides. A
 * Face sets five segments around a figure, and a Reading asks readSegment for the texts of one
 * segment.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { InBodyScanRecord, Segment } from '@/api/diary/inBodyRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { useToggleProgress } from '@/ui/motion/useToggleProgress';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { hasSegments, readSegment, scanColors } from '../../scan';
import { ScanSection } from './ScanSection';

const TURN_MS = 800;

/**
 * The order counts. The first face stays in the layout and gives the card its height, while the
 * second is laid over it. The turn runs to 1 for 'BFM', so that one has to be second.
 */
const faces = [
  { of: 'FFM', title: 'home.measurements.lean_analysis' },
  { of: 'BFM', title: 'home.measurements.fat_analysis' },
] as const;

/** The lean and the fat mass of each part of the body, on the two faces of a card. */
export function SegmentalAnalysis({ scan }: { scan: InBodyScanRecord }) {
  const [shown, setShown] = useState<'FFM' | 'BFM'>('FFM');
  const turn = useToggleProgress(shown === 'BFM', TURN_MS);
  // This check comes after the hooks, since React needs them to run in the same order on every
  // render.
  if (!hasSegments(scan)) return null;
  return (
    <ScanSection name="segmental_analysis">
      <View role="radiogroup" aria-label={strings('home.measurements.segmental_analysis')} style={styles.control}>
        {faces.map(({ of, title }) => {
          const chosen = of === shown;
          return (
            <Touchable
              key={of}
              role="radio"
              label={strings(title)}
              aria-checked={chosen}
              onPress={() => setShown(of)}
              style={[styles.choice, chosen && styles.chosen]}
            >
              <Text variant="title" size={14} align="center" color={chosen ? brand.colors.white : scanColors.theme}>
                {strings(title)}
              </Text>
            </Touchable>
          );
        })}
      </View>
      <View>
        {faces.map(({ of }, index) => {
          // The faces stay half a turn apart. At 0 they stand at 0 and 180 degrees, at 1 they
          // stand at 180 and 360, so the second one then faces the front.
          const rotateY = turn.interpolate({
            inputRange: [0, 1],
            outputRange: [`${index * 180}deg`, `${(index + 1) * 180}deg`],
          });
          // Both faces stay mounted. `backfaceVisibility` hides the one that is turned away, and
          // `aria-hidden` keeps it from screen readers. The perspective stands before the
          // rotation, as transforms depend on their order.
          return (
            <Animated.View
              key={of}
              aria-hidden={of !== shown}
              style={[styles.face, index > 0 && styles.behind, { transform: [{ perspective: 1000 }, { rotateY }] }]}
            >
              <Face scan={scan} of={of} />
            </Animated.View>
          );
        })}
      </View>
    </ScanSection>
  );
}

/** The member's left is on the left, as in a mirror. */
function Face({ scan, of }: { scan: InBodyScanRecord; of: 'FFM' | 'BFM' }) {
  const reading = (segment: Segment) => <Reading scan={scan} of={of} segment={segment} />;
  // Whatever is not 'M', a missing gender included, gets the woman's figure.
  const figure = scan.Gender === 'M' ? 'body_composition_analysis_man' : 'body_composition_analysis_woman';
  return (
    <View style={styles.body}>
      <Side turned="-90deg" text={strings('home.measurements.left')} />
      <View style={styles.limbs}>
        {reading('LeftArm')}
        {reading('LeftLeg')}
      </View>
      <View style={styles.trunk}>
        <Picture name={figure} width={140} height={280} style={styles.figure} />
        {reading('Trunk')}
      </View>
      <View style={styles.limbs}>
        {reading('RightArm')}
        {reading('RightLeg')}
      </View>
      <Side turned="90deg" text={strings('home.measurements.right')} />
    </View>
  );
}

function Reading({ scan, of, segment }: { scan: InBodyScanRecord; of: 'FFM' | 'BFM'; segment: Segment }) {
  const reading = readSegment(scan, of, segment);
  // The empty view keeps the place. The limbs are spread with `space-between`, so a leg without it
  // would move up to where the arm belongs.
  if (!reading) return <View />;
  return (
    <View style={styles.reading}>
      <Text variant="header" size={14} align="center">
        {strings(`home.measurements.value_descriptor.${reading.verdict}`)}
      </Text>
      <Text size={12} align="center">
        {reading.mass}
      </Text>
      <Text size={12} align="center">
        {reading.percent}
      </Text>
    </View>
  );
}

/**
 * A rotation does not change the layout: the text is set 90 wide, reaches over its 16 wide column,
 * and is then turned to run along the edge.
 */
const Side = ({ text, turned }: { text: string; turned: string }) => (
  <View style={styles.side}>
    <Text size={12} color={brand.colors.light_text} style={[styles.sideText, { transform: [{ rotate: turned }] }]}>
      {text}
    </Text>
  </View>
);

/**
 * The figure is taken out of the flow, so the reading of the trunk lies on top of it. It is 140
 * wide in a column of 130, and `left: -5` spreads the excess evenly. From `top: 5` its 280 end at
 * 285, within the body's 290.
 */
const styles = StyleSheet.create({
  control: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: scanColors.theme,
    borderRadius: brand.controlRadius,
    overflow: 'hidden',
  },
  choice: { flex: 1, minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 },
  chosen: { backgroundColor: scanColors.theme },
  face: { backfaceVisibility: 'hidden' },
  behind: StyleSheet.absoluteFill,
  body: { height: 290, flexDirection: 'row', alignItems: 'stretch' },
  side: { width: 16, alignItems: 'center', justifyContent: 'center' },
  sideText: { width: 90, textAlign: 'center' },
  limbs: { flex: 1, justifyContent: 'space-between', paddingTop: 50, paddingBottom: 40 },
  trunk: { width: 130, alignItems: 'center', paddingTop: 62 },
  figure: { position: 'absolute', top: 5, left: -5 },
  reading: { alignItems: 'center' },
});
