import { StyleSheet, View } from 'react-native';
import { amountText, thousandsText } from '@/i18n/unitTexts';
import { numberOf } from '@/lib/numbers';
import { BAR_FOOT, BAR_HEAD, Bar, BaseLine } from './Bar';
import { barHeight } from './barHeight';

interface Item {
  week: string;
  /** Null for what is still to come. */
  value: number | null;
}

interface Props {
  /** `max_week` is the value of a bar of full height. */
  data?: { max_week?: number; weeks?: readonly Item[] };
  graphHeight: number;
  labelMaker?: (item: Item) => string;
  /** Writes 12,345 as "12.3k". */
  kilo?: boolean;
}

/** Bars that grow one after the other, and move on from where they stand when the data change. */
export function AnimatedBarChart({ data: { max_week = 0, weeks } = {}, graphHeight, labelMaker, kilo }: Props) {
  if (!weeks) return null;
  return (
    <View style={[styles.row, { height: graphHeight + BAR_HEAD + BAR_FOOT }]}>
      <BaseLine />
      {weeks.map((item, index) => (
        <Bar
          key={index}
          order={index}
          height={barHeight(item.value, max_week, graphHeight)}
          value={kilo ? thousandsText(numberOf(item.value) ?? 0) : amountText(item.value)}
          label={labelMaker?.(item) ?? item.week}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'flex-end' } });
