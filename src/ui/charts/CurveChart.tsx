import { area, curveMonotoneX, line } from 'd3-shape';
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { brand } from '@/config/style';
import { ChartFrame, type ChartProps } from './ChartFrame';
import { type ChartPoint, INSET, type Plot, tipsOf } from './plot';

const { chart } = brand.colors;

/** With more, they would run into one another. */
const MOST_DOTS = 24;

interface Props extends ChartProps {
  points: readonly ChartPoint[];
  /** Those that have a dot, which is larger for the last. If there are none or too many, the latest has one. */
  dots?: readonly ChartPoint[];
  /** What it says when it is pointed at, where that isn't what it draws. */
  tells?: readonly ChartPoint[];
}

/** A value over time. */
export function CurveChart({ points, dots, tells = points, ...rest }: Props) {
  const latest = points.slice(-1);
  const levels = rest.levels?.map(({ value }) => value) ?? [];
  const heights = new Map(points.map(({ x, y }) => [x, y]));
  const tips = tipsOf([tells]).map((tip) => ({ ...tip, y: heights.get(tip.place) }));
  return (
    <ChartFrame {...rest} range={[...levels, ...points.map(({ y }) => y)]} tips={tips}>
      {(plot) => <Curve points={points} dots={dots?.length && dots.length <= MOST_DOTS ? dots : latest} plot={plot} />}
    </ChartFrame>
  );
}

function Curve({ points, dots, plot }: { points: readonly ChartPoint[]; dots: readonly ChartPoint[]; plot: Plot }) {
  const washId = useId().replace(/\W/g, '');
  const corners = drawnPoints(points, plot);
  // A round dot is a line without length.
  const spotsOf = (some: typeof dots) => drawnPoints(some, plot).map(([x, y]) => `M${x} ${y}h0.01`);
  return (
    // The last dot reaches beyond the plot, and so does the lowest.
    <Svg width={plot.right + INSET} height={plot.height + INSET}>
      <Defs>
        <LinearGradient id={washId} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={chart} stopOpacity={0.3} />
          <Stop offset="1" stopColor={chart} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      {brand.plainCharts ? null : (
        <Path d={area().curve(curveMonotoneX).y0(plot.height)(corners) ?? ''} fill={`url(#${washId})`} />
      )}
      <Path
        d={line().curve(curveMonotoneX)(corners) ?? ''}
        fill="none"
        stroke={chart}
        strokeWidth={2}
        strokeLinecap="round"
      />
      <Path d={spotsOf(dots).join('')} stroke={chart} strokeWidth={7} strokeLinecap="round" />
      <Path d={spotsOf(dots.slice(-1)).join('')} stroke={chart} strokeWidth={11} strokeLinecap="round" />
    </Svg>
  );
}

/** At most one for each dot of the screen's width: years of days would only draw over each other. */
function drawnPoints(points: readonly ChartPoint[], { xOf, yOf }: Plot): [number, number][] {
  return points
    .filter(({ x }, index) => Math.round(xOf(x)) !== Math.round(xOf(points[index + 1]?.x ?? Number.NaN)))
    .map(({ x, y }) => [xOf(x), yOf(y)]);
}
