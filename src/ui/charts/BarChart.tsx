import Svg, { Path } from 'react-native-svg';
import { brand } from '@/config/style';
import { BarFigures } from './BarFigures';
import { barPath, stackBars } from './bars';
import { ChartFrame, type ChartProps } from './ChartFrame';
import { type ChartPoint, tipsOf } from './plot';

interface Props extends ChartProps {
  /** One series, or several that are stacked from the foot up. */
  series: readonly (readonly ChartPoint[])[];
  /** What the series are drawn in, and the figures in them. By default the colour of the edition's bars. */
  colors?: readonly { fill: string; inside?: string }[];
  /** Whether the values stand above the bars, or in those that are stacked. */
  figures?: boolean;
  /** Writes 12,345 as "12.3k". */
  kilo?: boolean;
  /** Writes 96, in minutes, as "1h 36m". */
  hours?: boolean;
}

const { chart } = brand.colors;
/** Leaves the highest bar room for its figure. */
const HEADROOM = 1.1;

/** Amounts side by side. */
export function BarChart({ series, colors = [{ fill: chart }], figures, kilo, hours, ...rest }: Props) {
  const layers = stackBars(series);
  const highest = Math.max(0, ...layers.flat().map(({ top }) => top)) || 1;
  const head = figures && layers.length === 1 ? highest * HEADROOM : highest;
  return (
    <ChartFrame {...rest} range={[0, head, ...(rest.levels ?? []).map(({ value }) => value)]} tips={tipsOf(series)}>
      {(plot) => (
        <>
          <Svg width={plot.right} height={plot.height}>
            {layers.map((bars, index) => (
              <Path
                key={index}
                d={bars.map((bar) => barPath(bar, plot, brand.plainCharts)).join('')}
                fill={colors[index]?.fill}
              />
            ))}
          </Svg>
          {figures ? <BarFigures layers={layers} plot={plot} colors={colors} kilo={kilo} hours={hours} /> : null}
        </>
      )}
    </ChartFrame>
  );
}
