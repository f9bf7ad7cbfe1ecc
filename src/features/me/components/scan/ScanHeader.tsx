/*
 * Heads a scan with a picture in a score ring on the left and personal facts on the right. The
 * name and the facts come from the scan, but the picture comes from the user in the store, as the
 * ring and the text below it draw on one score.
 */
import { StyleSheet, View } from 'react-native';
import type { InBodyScanRecord } from '@/api/diary/inBodyRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { clamp, numberOf } from '@/lib/numbers';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { RingChart } from '@/ui/charts/RingChart';
import { Avatar } from '@/ui/images/Avatar';
import { Text } from '@/ui/text/Text';
import { scanColors } from '../../scan';

/**
 * Text and ring are white because the header has the scan's theme colour behind it.
 */
const { white } = brand.colors;

/** Who was scanned, and the score in a ring around their picture. */
export function ScanHeader({ scan }: { scan: InBodyScanRecord }) {
  const image = useAppSelector((state) => selectUser(state).image);
  // Without a readable score the ring stays empty and the lines below it are left out, so no 0 is
  // claimed. The ring is held between 0 and 100, but the text shows the score as the scan has it:
  // 105 would fill the ring and still read 105.
  const score = numberOf(scan.InBodyScore);
  return (
    <View style={styles.header}>
      <View style={styles.score}>
        <RingChart
          size={100}
          thickness={7}
          total={100}
          track="#FFFFFF40"
          slices={[{ value: clamp(score ?? 0, 0, 100), color: white }]}
        >
          <Avatar uri={image} name={scan.Name} size={80} />
        </RingChart>
        {score === undefined ? null : (
          <>
            <Text variant="group" color={white}>
              {strings('home.measurements.inbody_score')}
            </Text>
            <Text color={white}>
              <Text variant="h2" color={white}>
                {scan.InBodyScore}
              </Text>
              {strings('home.measurements.of_100_points')}
            </Text>
          </>
        )}
      </View>
      <View style={styles.person}>
        <Text variant="header" size={20} color={white}>
          {scan.Name}
        </Text>
        <Fact label={strings('home.measurements.inbody_id')} value={scan.ID} />
        <View style={styles.facts}>
          <Fact label={strings('home.profile.length_label')} value={scan.Height} />
          <Fact label={strings('home.profile.age_label')} value={scan.Age} />
        </View>
      </View>
    </View>
  );
}

/**
 * A missing or empty value leaves out the label too. The label is trimmed before one space is
 * added, so a text that ends in a space does not leave a double gap.
 */
const Fact = ({ label, value }: { label: string; value?: string }) =>
  value ? (
    <Text color={white}>
      {`${label.trim()} `}
      <Text variant="title" size={14} color={white}>
        {value}
      </Text>
    </Text>
  ) : null;

/**
 * The person's side takes the width that the ring leaves, and height and age wrap onto separate
 * lines when they do not fit side by side.
 */
const styles = StyleSheet.create({
  header: {
    ...brand.styles.shadow,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: 20,
    paddingTop: 8,
    paddingBottom: 20,
    backgroundColor: scanColors.theme,
  },
  score: { alignItems: 'center', gap: 2 },
  person: { flex: 1, gap: 4 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 },
});
