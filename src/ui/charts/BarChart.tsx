import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { brand } from '@/config/style';
import { numberText } from '@/i18n/unitTexts';
import { roundTo } from '@/lib/numbers';
import { ScalingText } from '../text/ScalingText';
import { type Bar, barPath, stackBars } from './bars';
import { ChartFrame, type ChartProps } from './ChartFrame';
import { type ChartPoint, type Plot, tipsOf } from './plot';

interface Props extends ChartProps {
  /** One series, or several that are stacked from the foot up. */
  series: readonly (readonly ChartPoint[])[];
  /** What the series are drawn in. By default the colours of the edition's bars. */
  colors?: readonly { fill: string; inside: string }[];
  /** Whether the values stand in the bars. */
  figures?: boolean;
}

const { chartBar } = brand.colors;
const FIGURE_HEIGHT = 14;

/** Amounts side by side. */
export function BarChart({ series, colors = [chartBar], figures, ...rest }: Props) {
  const layers = stackBars(series);
  const heights = [...layers.flat().map(({ top }) => top), ...(rest.levels ?? []).map(({ value }) => value)];
  return (
    <ChartFrame {...rest} range={[0, Math.max(0, ...heights) || 1]} tips={tipsOf(series)}>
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
                    color={colors[index]?.inside}
                    isLayer={layers.length > 1}
                  />
                )),
              )
            : null}
        </>
      )}
    </ChartFrame>
  );
}

/** Stands in its bar, or above one that is too low to hold it. */
function Figure({ bar, plot, color, isLayer }: { bar: Bar; plot: Plot; color?: string; isLayer: boolean }) {
  const height = plot.yOf(bar.foot) - plot.yOf(bar.top);
  const fits = height >= FIGURE_HEIGHT;
  // Between two others there is no room for it.
  if (!fits && isLayer) return null;
  return (
    <ScalingText
      variant="h9"
      align="center"
      numberOfLines={1}
      color={fits ? color : chartBar.above}
      style={[
        styles.figure,
        { left: plot.xOf(bar.x) - plot.step / 2, width: plot.step },
        { top: plot.yOf(fits ? bar.foot : bar.top) - FIGURE_HEIGHT - 1 },
      ]}
    >
      {numberText(roundTo(bar.top - bar.foot, 1))}
    </ScalingText>
  );
}

const styles = StyleSheet.create({ figure: { position: 'absolute', lineHeight: FIGURE_HEIGHT } });
