import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { amountText, shortWeekText } from '@/i18n/unitTexts';
import { Text } from '../text/Text';
import { BAR_FOOT, BAR_HEAD, Bar, BaseLine } from './Bar';
import { barHeight } from './barHeight';

interface Props {
  weeks: readonly { week: number | string; value: number }[];
  /** The minutes of a bar of full height. */
  max_week: number;
}

const FULL_HEIGHT = 100;

/** The service may name a week "w.44" or "44_2026". */
const numberOf = (week: number | string) => /\d+/.exec(String(week))?.[0] ?? week;

/** The minutes trained in each of the last weeks. The bars grow one after the other. */
export function WeekBars({ weeks, max_week }: Props) {
  if (weeks.every(({ value }) => !value)) {
    return (
      <Text align="center" color={brand.colors.light_text}>
        {strings('statistics.nothing_in_period')}
      </Text>
    );
  }
  return (
    <View style={styles.block}>
      <Text size={12} color={brand.colors.light_text}>
        {strings('social.stats.minutes_per_week')}
      </Text>
      <View style={styles.bars}>
        <BaseLine />
        {weeks.map(({ week, value }, order) => (
          <Bar
            key={week}
            order={order}
            height={barHeight(value, max_week, FULL_HEIGHT)}
            value={amountText(value)}
            label={shortWeekText(numberOf(week))}
            name={strings('kit.minutes_in_week', { week: numberOf(week), minutes: value })}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  bars: { height: FULL_HEIGHT + BAR_HEAD + BAR_FOOT, flexDirection: 'row', alignItems: 'flex-end' },
});
