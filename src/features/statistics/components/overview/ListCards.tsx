/*
 * Draws two cards that are short lists: body measures with their changes, and tests with their
 * dates. Each takes the first few records from the store and shows them as rows with a hairline
 * between neighbours, while the spoken text is made from the same records. They treat having
 * nothing differently: MeasurementsCard stays and explains itself, and TestsCard goes away.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { useUnits } from '@/features/common/useUnits';
import { strings } from '@/i18n/strings';
import { measurementText } from '@/i18n/unitTexts';
import { joinTexts, signed } from '@/lib/text';
import { useAppSelector } from '@/store/hooks';
import { selectMeasures } from '@/store/statistics/selectors';
import { Hairline } from '@/ui/layout/Hairline';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { ChangeText } from '../details/ChangeText';
import { type CardProps, StatisticCard } from './StatisticCard';

/** The first three body measures, and how they have changed since the member began. */
export function MeasurementsCard({ loading }: CardProps) {
  const unit = useUnits().measures;
  const measures = useAppSelector(selectMeasures);
  // Absent measures and an empty list both give no rows, but the card tells them apart: absent
  // ones make it missing, and an empty list shows the text that measurements will come. The number
  // total_change is kept beside its signed text because ChangeText takes both, while the spoken
  // text uses only the signed one. Writing the texts once here keeps the two in step.
  const rows = (measures ?? []).slice(0, 3).map(({ name, current_value, total_change }) => ({
    name,
    value: measurementText(current_value, unit),
    total_change,
    change: signed(total_change, measurementText(total_change, unit)),
  }));
  return (
    <StatisticCard
      title={strings('statistics.measurements')}
      period={strings('statistics.last_6_months')}
      opens="measurements"
      says={joinTexts(rows.map(({ name, value, change }) => `${name} ${value} (${change})`))}
      missing={!measures}
      loading={loading}
    >
      {rows.length === 0 ? (
        <Text color={brand.colors.light_text}>{strings('statistics.measurements_will_show')}</Text>
      ) : null}
      {rows.map(({ name, value, total_change, change }, index) => (
        <Fragment key={index}>
          {index > 0 ? <Hairline /> : null}
          <View style={styles.row}>
            <Text style={styles.fill}>{name}</Text>
            <Text variant="h7">{value}</Text>
            <ChangeText change={total_change} text={change} />
          </View>
        </Fragment>
      ))}
    </StatisticCard>
  );
}

/** The two latest tests. */
export function TestsCard() {
  // The cut is made outside the selector on purpose: slice returns a new list each time, and a
  // selector that did so would look changed after every update of the store and render the card
  // again. The first two are the latest only as long as the store keeps the newest first.
  const tests = useAppSelector(({ home }) => home.tests).slice(0, 2);
  // The card is not given loading or missing, so while there are no tests, for whatever reason,
  // the overview shows nothing in its place.
  if (tests.length === 0) return null;
  return (
    <StatisticCard
      title={strings('statistics.latest_tests')}
      opens="tests"
      says={joinTexts(tests.flatMap(({ data }) => [data.title, data.date]))}
    >
      {tests.map(({ data: { id, title, coachinfo, date } }, index) => (
        <Fragment key={id}>
          {index > 0 ? <Hairline /> : null}
          <View style={styles.row}>
            <Picture name="tests" size={20} />
            <View style={styles.fill}>
              <Text variant="subTitle">{title}</Text>
              {coachinfo?.product ? (
                <Text size={12} color={brand.colors.light_text}>
                  {coachinfo.product}
                </Text>
              ) : null}
            </View>
            <Text size={12} color={brand.colors.light_text}>
              {date}
            </Text>
          </View>
        </Fragment>
      ))}
    </StatisticCard>
  );
}

/**
 * The part that fills takes the spare width, which pushes the values, changes and dates to the
 * right edge of each row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  fill: { flex: 1 },
});
