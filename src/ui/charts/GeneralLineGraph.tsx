import { CurveChart } from './CurveChart';
import { type DatedNotation, datedCurve } from './datedCurve';

/** With more dots than this, they would run into one another. */
const MOST_DOTS = 40;

/** Values that were measured on some days, as a curve with a dot for each. */
export function GeneralLineGraph({ notations, label }: { notations: readonly DatedNotation[]; label: string }) {
  const { points, levels, marks } = datedCurve(notations);
  return (
    <CurveChart
      label={label}
      points={points}
      dots={points.length > MOST_DOTS ? undefined : points}
      levels={levels}
      marks={marks}
    />
  );
}
