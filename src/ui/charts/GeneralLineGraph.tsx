import { CurveChart } from './CurveChart';
import { type DatedNotation, datedCurve } from './datedCurve';

/** Values that were measured on some days, as a curve with a dot for each. */
export function GeneralLineGraph({ notations, label }: { notations: readonly DatedNotation[]; label: string }) {
  const { points, levels, marks } = datedCurve(notations);
  return <CurveChart label={label} points={points} dots={points} levels={levels} marks={marks} />;
}
