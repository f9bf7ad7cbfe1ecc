import { area, curveCatmullRom, curveLinear, line } from 'd3-shape';
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { brand } from '@/config/style';
import { ChartFrame, type ChartProps } from './ChartFrame';
import { type ChartPoint, type Plot, tipsOf } from './plot';

const { highlight } = brand.colors;
const curve = brand.plainCharts ? curveLinear : curveCatmullRom;

/** A value over time. */
export function CurveChart({ points, ...rest }: ChartProps & { points: readonly ChartPoint[] }) {
  const levels = rest.levels?.map(({ value }) => value) ?? [];
  return (
    <ChartFrame {...rest} range={[...levels, ...points.map(({ y }) => y)]} tips={tipsOf([points])}>
      {(plot) => <Curve points={points} plot={plot} />}
    </ChartFrame>
  );
}

function Curve({ points, plot }: { points: readonly ChartPoint[]; plot: Plot }) {
  const washId = useId().replace(/\W/g, '');
  const corners = drawnPoints(points, plot);
  return (
    <Svg width={plot.right} height={plot.height}>
      <Defs>
        <LinearGradient id={washId} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={highlight} stopOpacity={0.3} />
          <Stop offset="1" stopColor={highlight} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      {brand.plainCharts ? null : (
        <Path d={area().curve(curve).y0(plot.height)(corners) ?? ''} fill={`url(#${washId})`} />
      )}
      <Path
        d={line().curve(curve)(corners) ?? ''}
        fill="none"
        stroke={highlight}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}

/** At most one for each dot of the screen's width: years of days would only draw over each other. */
function drawnPoints(points: readonly ChartPoint[], { xOf, yOf }: Plot): [number, number][] {
  return points
    .filter(({ x }, index) => Math.round(xOf(x)) !== Math.round(xOf(points[index + 1]?.x ?? Number.NaN)))
    .map(({ x, y }) => [xOf(x), yOf(y)]);
}
