import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { brand } from '@/config/style';
import { numberText, thousandsText } from '@/i18n/unitTexts';
import { roundTo } from '@/lib/numbers';
import { ScalingText } from '../text/ScalingText';
import { type Bar, barPath, stackBars } from './bars';
import { ChartFrame, type ChartProps } from './ChartFrame';
import { type ChartPoint, type Plot, tipsOf } from './plot';

interface Props extends ChartProps {
  /** One series, or several that are stacked from the foot up. */
  series: readonly (readonly ChartPoint[])[];
  /** What the series are drawn in, and the figures in them. By default the colour of the edition's bars. */
  colors?: readonly { fill: string; inside?: string }[];
  /** Whether the values stand above the bars, or in those that are stacked. */
  figures?: boolean;
  /** Writes 12,345 as "12.3k". */
  kilo?: boolean;
}

const { chart } = brand.colors;
const FIGURE_HEIGHT = 17;
/** On less, two of "10.5k" side by side would touch. */
const NARROW = 38;
/** Leaves the highest bar room for its figure. */
const HEADROOM = 1.1;

/** Amounts side by side. */
export function BarChart({ series, colors = [{ fill: chart }], figures, kilo, ...rest }: Props) {
  const layers = stackBars(series);
  const isStacked = layers.length > 1;
  const heights = [...layers.flat().map(({ top }) => top), ...(rest.levels ?? []).map(({ value }) => value)];
  const highest = Math.max(0, ...heights) || 1;
  return (
    <ChartFrame {...rest} range={[0, figures && !isStacked ? highest * HEADROOM : highest]} tips={tipsOf(series)}>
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
          {figures
            ? layers.map((bars, index) =>
                bars.map((bar) => (
                  <Figure
                    key={`${index} ${bar.x}`}
                    bar={bar}
                    plot={plot}
                    kilo={kilo}
                    inside={isStacked ? colors[index]?.inside : undefined}
                  />
                )),
              )
            : null}
        </>
      )}
    </ChartFrame>
  );
}

/** Stands above its bar, or in the colour `inside` at its foot. */
function Figure({ bar, plot, kilo, inside }: { bar: Bar; plot: Plot; kilo?: boolean; inside?: string }) {
  const value = bar.top - bar.foot;
  const height = plot.yOf(bar.foot) - plot.yOf(bar.top);
  // Between two others there is no room for it.
  if (inside && height < FIGURE_HEIGHT) return null;
  return (
    <ScalingText
      variant={plot.step < NARROW ? 'h9' : 'h8'}
      align="center"
      numberOfLines={1}
      color={inside ?? chart}
      style={[
        styles.figure,
        { left: plot.xOf(bar.x) - plot.step / 2, width: plot.step },
        { top: plot.yOf(inside ? bar.foot : bar.top) - FIGURE_HEIGHT - 1 },
      ]}
    >
      {kilo && value >= 1000 ? thousandsText(value) : numberText(roundTo(value, 1))}
    </ScalingText>
  );
}

const styles = StyleSheet.create({ figure: { position: 'absolute', lineHeight: FIGURE_HEIGHT } });
