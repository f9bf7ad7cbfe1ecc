/*
 * Draws scan values as bars across three equal zones, for two fixed sets of measures. Each set
 * lists its rows and hands them to one shared component, which looks up the range of each key in
 * the scan. From that range come the bar's length, its colour and the verdict that is read aloud,
 * so the three agree.
 */
import { StyleSheet, View } from 'react-native';
import type { InBodyScanRecord } from '@/api/diary/inBodyRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { amountText, numberText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import { Text } from '@/ui/text/Text';
import { type RangedKey, rangeOf, reachOf, scanColors, verdictOf } from '../../scan';
import { ScanSection } from './ScanSection';

/**
 * The key finds the value and its range in the scan, and also identifies the bar in the list, so
 * it may occur once per set.
 */
interface Row {
  key: RangedKey;
  name: string;
  /** What the name stands for, or its unit. */
  detail: string;
  /** As the scanner wrote it, when that is not to be shortened. */
  text?: string;
}

/** How much of the body is muscle, and how much is fat. */
export const MuscleFatAnalysis = ({ scan }: { scan: InBodyScanRecord }) => {
  // The three masses share a unit, so it is looked up once. They give no text of their own and
  // show the value from their range.
  const detail = strings('home.measurements.kg_parenthesis');
  return (
    <RangeBars
      name="muscle_fat_analysis"
      scan={scan}
      rows={[
        { key: 'Weight', name: strings('home.measurements.weight'), detail },
        { key: 'SMM(SkeletalMuscleMass)', name: strings('home.measurements.smm'), detail },
        { key: 'BFM(BodyFatMass)', name: strings('home.measurements.body_fat_mass'), detail },
      ]}
    />
  );
};

/**
 * These rows bring their own text from the scan's field, so the rounding used for the masses does
 * not apply to them.
 */
export const ObesityAnalysis = ({ scan }: { scan: InBodyScanRecord }) => (
  <RangeBars
    name="obesity_analysis"
    scan={scan}
    rows={[
      {
        key: 'BMI(BodyMassIndex)',
        name: strings('home.measurements.bmi'),
        detail: `(${strings('home.measurements.body_mass_index')})`,
        text: numberText(scan['BMI(BodyMassIndex)']),
      },
      {
        key: 'PBF(PercentBodyFat)',
        name: strings('home.measurements.pbf'),
        detail: `(${strings('home.measurements.percent_body_fat')})`,
        text: numberText(scan['PBF(PercentBodyFat)']),
      },
    ]}
  />
);

interface Props {
  /**
   * Names the section around the bars, so a further analysis needs its name added here.
   */
  name: 'muscle_fat_analysis' | 'obesity_analysis';
  scan: InBodyScanRecord;
  rows: Row[];
}

/**
 * The order is that of the zones from left to right, and each word is also the end of a text key.
 */
const COLUMNS = ['under', 'normal', 'over'] as const;

/** Values as bars over what is too little, normal and too much. */
function RangeBars({ name, scan, rows }: Props) {
  // A row whose range cannot be found is dropped, as it could be neither drawn nor judged.
  // Returning an empty array lets flatMap filter and add the range in one step, after which the
  // range is known to be there.
  const bars = rows.flatMap((row) => {
    const range = rangeOf(scan, row.key);
    return range ? { ...row, range } : [];
  });
  // With no bars left, the title and the column names go as well, instead of standing over
  // nothing.
  if (bars.length === 0) return null;
  return (
    <ScanSection name={name}>
      <View style={styles.columns}>
        {COLUMNS.map((column) => (
          <Text key={column} color={brand.colors.light_text} align="center" style={styles.column}>
            {strings(`home.measurements.value_descriptor.${column}`)}
          </Text>
        ))}
      </View>
      {bars.map(({ key, range, detail, text = amountText(range.value), ...row }) => (
        <View
          key={key}
          accessible
          role="img"
          aria-label={joinTexts([
            `${row.name} ${detail}`,
            text,
            strings(`home.measurements.value_descriptor.${verdictOf(range)}`),
          ])}
          style={styles.row}
        >
          <View style={styles.texts}>
            <Text variant="title" size={14} style={styles.name}>
              {`${row.name} `}
              <Text variant="group" color={brand.colors.light_text}>
                {detail}
              </Text>
            </Text>
            <Text variant="title" size={14}>
              {text}
            </Text>
          </View>
          <View style={styles.track}>
            <View style={styles.normal} />
            <View
              style={[
                styles.bar,
                { width: `${reachOf(range) * 100}%` },
                { backgroundColor: verdictOf(range) === 'normal' ? scanColors.green : scanColors.rose },
              ]}
            />
          </View>
        </View>
      ))}
    </ScanSection>
  );
}

const { border, grey_background } = brand.colors;

/**
 * The grey band covers the middle third and so has to match the three equal columns above it. It
 * is placed outside the layout and comes first, so the bar is painted over it. A bar ends in the
 * band when its reach is between about 0.33 and 0.67: a reach of 0.5 ends in its middle. The least
 * width of 6 keeps a very low value visible.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', paddingBottom: 8, borderBottomWidth: 1, borderBottomColor: border },
  column: { flex: 1 },
  row: { gap: 6 },
  texts: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  name: { flex: 1 },
  track: { height: 28, justifyContent: 'center' },
  normal: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '33.33%',
    width: '33.33%',
    backgroundColor: grey_background,
  },
  bar: { height: 20, minWidth: 6, borderTopRightRadius: 10, borderBottomRightRadius: 10 },
});
