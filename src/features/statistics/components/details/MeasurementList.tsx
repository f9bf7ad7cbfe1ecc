import Ruler from 'lucide-react-native/icons/ruler';
import { StyleSheet, View } from 'react-native';
import type { MeasureSummary } from '@/api/statistics/records';
import { brand } from '@/config/style';
import { useUnits } from '@/features/diary/useUnits';
import { strings } from '@/i18n/strings';
import { amountText, getMeasurementUnitName, measurementText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import { getMeasurementInLocalUnit } from '@/lib/units';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { getHealthStats } from '@/store/home/statistics/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Card } from '@/ui/layout/Card';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { ChangeText } from './ChangeText';

/** The member's body measures. Each opens its history. */
export function MeasurementList({ inView }: { inView: boolean }) {
  const dispatch = useAppDispatch();
  const unit = useUnits().measures;
  const measures = useAppSelector(({ home }) => home.healthStats.measures);
  const states = useLoad(inView ? () => dispatch(getHealthStats()) : null, inView);
  return (
    <List
      {...states}
      data={measures?.filter(({ current_value }) => current_value !== null) ?? []}
      keyExtractor={({ id }, index) => `${id} ${index}`}
      renderItem={({ item }) => <Measure measure={item} unit={unit} />}
      empty={{
        icon: Ruler,
        title: strings('statistics.add_your_measurements'),
        text: strings('statistics.measurements_will_show'),
        action: { text: strings('statistics.add_measurement'), onPress: () => ReactNavigationActions.measurements() },
      }}
      contentContainerStyle={styles.list}
    />
  );
}

function Measure({ measure, unit }: { measure: MeasureSummary; unit?: string }) {
  const { name, current_value, current_change, total_change } = measure;
  const date = String(measure.date ?? '').replaceAll('/', '-');
  const current = roundedText(current_value, unit);
  return (
    <Card
      label={joinTexts([name, current, date])}
      onPress={() => ReactNavigationActions.measurementDetails({ measurement: measure })}
      style={styles.card}
    >
      <View style={styles.row}>
        <Text variant="header" style={styles.fill}>
          {name}
        </Text>
        <Text size={12} color={brand.colors.light_text}>
          {date}
        </Text>
      </View>
      <View style={styles.row}>
        <View style={styles.fill}>
          <Text variant="h6">{current}</Text>
          <Caption text={strings('statistics.current')} />
        </View>
        <View style={styles.fill}>
          <ChangeText change={current_change} text={signed(current_change, roundedText(current_change, unit))} />
          <Caption text={strings('statistics.last_change')} />
        </View>
        <View style={styles.fill}>
          <Text>{signed(total_change, measurementText(total_change, unit))}</Text>
          <Caption text={strings('statistics.total_change')} />
        </View>
        <Picture name="arrow_right" size={18} color={brand.colors.grey} />
      </View>
    </Card>
  );
}

const signed = (change: number, text: string) => (change > 0 ? '+' : '') + text;

const roundedText = (cm: number | null, unit?: string) =>
  amountText(Math.round(getMeasurementInLocalUnit(cm ?? 0, unit)), getMeasurementUnitName(unit));

const Caption = ({ text }: { text: string }) => (
  <Text size={12} color={brand.colors.light_text}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
  card: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1, gap: 2 },
});
