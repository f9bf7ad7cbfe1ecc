/*
 * Frames a chart that its caller has already built, and decides from the series whether to show it
 * or a notice that the period is empty. The figures below are drawn in both cases.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Card } from '@/ui/layout/Card';
import { Hairline } from '@/ui/layout/Hairline';
import { type Figure, Figures } from '@/ui/layout/StatsCard';
import { EmptyState } from '@/ui/lists/EmptyState';
import { Text } from '@/ui/text/Text';
import type { ChartSeries } from '../../chartData';

interface Props {
  /** What the chart shows, or how much time one of its bars stands for. */
  title: string;
  series: ChartSeries;
  /**
   * With none, the line above them goes too. An odd count gets one column for each figure, an even
   * count gets two columns: 3 figures take 3 columns, 4 take 2.
   */
  figures: readonly Figure[];
  children: ReactNode;
}

/** A chart under its title, and above its figures. */
export function ChartCard({ title, series, figures, children }: Props) {
  // `flat` joins the series into one list of points. One point with a label is enough to show the
  // chart, and a list without points counts as empty.
  const isEmpty = series.chartData.flat().every(({ label }) => !label);
  return (
    <Card style={styles.card}>
      <Text role="heading" variant="h7" color={brand.colors.light_text}>
        {title}
      </Text>
      {isEmpty ? <EmptyState icon="statistic_calendar" text={strings('statistics.nothing_in_period')} /> : children}
      {figures.length > 0 ? (
        <View style={styles.figures}>
          <Hairline />
          <Figures figures={figures} columns={figures.length % 2 ? figures.length : 2} />
        </View>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 }, figures: { gap: 16 } });
