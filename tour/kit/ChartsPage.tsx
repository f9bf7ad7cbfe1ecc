/*
 * Draws the charts with figures that are written or computed here without chance or clock, so the
 * page looks the same each time. `pointsOf` turns plain numbers into the points of the bar charts,
 * while the curve builds its own. The samples include the edges: days with zero, a ring with no
 * slices, and abilities at 0 and at the maximum.
 */
import { View } from 'react-native';
import { brand } from '@/config/style';
import { BarChart } from '@/ui/charts/BarChart';
import { CurveChart } from '@/ui/charts/CurveChart';
import { PolarChart } from '@/ui/charts/PolarChart';
import { ProgressBar } from '@/ui/charts/ProgressBar';
import type { ChartPoint, Mark } from '@/ui/charts/plot';
import { RingChart } from '@/ui/charts/RingChart';
import { Text } from '@/ui/text/Text';
import { Group, KitPage } from './KitPage';

const { polarColors, classes, gym_workouts } = brand.colors.statistics;

/**
 * Numbers the points from 1 and leaves out the label of a zero value. With 'min', [120, 0] gives a
 * point at x 1 labelled "Week 1" and "120 min", and one at x 2 with no label. The label is a
 * function, so its text is built only when asked for.
 */
const pointsOf = (values: number[], unit: string, place = (x: number) => `Week ${x}`): ChartPoint[] =>
  values.map((y, index) => ({
    x: index + 1,
    y,
    label: y ? () => [place(index + 1), `${y} ${unit}`] as const : undefined,
  }));

/**
 * Every third day has minutes, starting with the first, and the others are 0. Index 0 gives 20,
 * index 3 gives 20 + 51 = 71 and index 6 gives 20 + 32 = 52. The remainder keeps values below 90,
 * the upper level of the chart.
 */
const month = Array.from({ length: 31 }, (_, index) => (index % 3 ? 0 : 20 + ((index * 17) % 70)));
/**
 * Loses 1 kg in 30 days from 82, with a wave of at most 1 kg either way. That keeps the curve
 * between its levels of 78 and 84.
 */
const weights = Array.from({ length: 90 }, (_, index) => 82 - index / 30 + Math.sin(index / 6));
/**
 * Six marks for the six values in each series that uses them.
 */
const weeks = [19, 20, 21, 22, 23, 24].map((week): Mark => ({ text: `w.${week}` }));

/**
 * Days without text still get an empty mark, so the list keeps one mark per day. Text falls on 1,
 * 5, 10 and so on up to 30.
 */
const dayMark = (day: number): Mark => (day === 1 || day % 5 === 0 ? { text: String(day) } : {});

export function ChartsPage() {
  return (
    <KitPage title="Charts">
      <Group title="Minutes per day">
        <BarChart
          label="Minutes per day"
          series={[pointsOf(month, 'min', (day) => `${day} May`)]}
          levels={[
            { value: 40, text: '40m' },
            { value: 90, text: '90m' },
          ]}
          marks={month.map((_, index) => dayMark(index + 1))}
        />
      </Group>
      <Group title="Figures above the bars">
        <BarChart figures height={140} series={[pointsOf([120, 0, 3, 95, 1240, 300], '')]} marks={weeks} />
      </Group>
      <Group title="Stacked">
        <BarChart
          label="Check-ins"
          figures
          series={[pointsOf([2, 3, 0, 1, 4, 2], ''), pointsOf([1, 0, 2, 2, 3, 0], '')]}
          colors={[
            { fill: classes, inside: brand.colors.white },
            { fill: gym_workouts, inside: brand.colors.dark_background },
          ]}
          levels={[{ value: 5, text: '5' }]}
          marks={weeks}
        />
      </Group>
      <Group title="A curve">
        <CurveChart
          label="Weight"
          points={weights.map((y, index) => ({
            x: index + 1,
            y,
            // The first point reads "Day 1" and "82.0 kg". In the marks below, indexes 0, 30 and
            // 60 pick Mar, Apr and May, and 90 points end before a fourth name is needed.
            label: () => [`Day ${index + 1}`, `${y.toFixed(1)} kg`],
          }))}
          levels={[
            { value: 78, text: '78 kg' },
            { value: 84, text: '84 kg' },
          ]}
          marks={weights.map((_, index) => (index % 30 ? {} : { text: ['Mar', 'Apr', 'May'][index / 30] }))}
        />
      </Group>
      <Group title="Rings" row>
        <RingChart slices={[5, 3, 2].map((value, index) => ({ value, color: polarColors[index] ?? '' }))} />
        <RingChart slices={[]} />
        <RingChart slices={[{ value: 35, color: brand.colors.highlight }]} total={100} size={50} thickness={5}>
          <Text variant="h8">35%</Text>
        </RingChart>
      </Group>
      <Group title="Progress">
        <ProgressBar percent={35} height={16} />
        <ProgressBar percent={80} height={6} />
      </Group>
      <Group title="Polar">
        <View style={{ backgroundColor: brand.colors.primary }}>
          <PolarChart
            label="Abilities"
            max={10}
            values={[
              { title: 'Strength', value: 8 },
              { title: 'Speed', value: 5 },
              { title: 'Balance', value: 10 },
              { title: 'Endurance and breath', value: 3 },
              { title: 'Mobility', value: 0 },
            ]}
          />
        </View>
      </Group>
    </KitPage>
  );
}
