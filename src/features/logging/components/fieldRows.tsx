/*
 * Supplies the tappable rows with which logging forms show and ask for time, numbers, distance and
 * intensity. A row displays the value it is given, opens a prompt on a press and passes the answer
 * to onChange, keeping nothing itself. The number rows are layered: calories go through the
 * whole-number row, and that one and distance both end in a single row that formats and asks.
 */
import Gauge from 'lucide-react-native/icons/gauge';
import type { Intensity } from '@/api/workouts/records';
import { strings } from '@/i18n/strings';
import { hoursText } from '@/i18n/times';
import { getDistanceUnitName, intensityText, numberText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import { getDistanceInKilometers, getDistanceInLocalUnit } from '@/lib/units';
import { useAppSelector } from '@/store/hooks';
import { selectPreferences } from '@/store/user/selectors';
import { ValueRow } from '@/ui/fields/ValueRow';
import type { IconSource } from '@/ui/images/Icon';
import type { ChosenDuration } from '../duration';
import { askDuration, askIntensity, askNumber, warnOfNoDuration } from '../prompts';

interface Field<Value> {
  value: Value | undefined;
  onChange: (value: Value) => void;
}

/** No time at all is stored as 0, which lets an automatic duration apply again. */
export function DurationRow({ value, onChange }: { value: ChosenDuration; onChange: (seconds: number) => void }) {
  // Tells in brackets where the duration came from; without a source the label is the bare word
  // for time.
  const source = value.source ? ` (${strings(`log_activity.time_value_type.${value.source}`)})` : '';
  const answer = (seconds: number) => {
    // Warns without refusing: the 0 still goes on to onChange below.
    if (seconds === 0) warnOfNoDuration('time_zero');
    onChange(seconds);
  };
  return (
    <ValueRow
      icon="duration"
      label={strings('home.time') + source}
      value={value.seconds ? hoursText(value.seconds) : undefined}
      onPress={() => askDuration(value.seconds, answer)}
    />
  );
}

type NumberProps = Field<number> & { icon: IconSource; label: string; unit?: string };

function NumberRow({ icon, label, unit, value, onChange }: NumberProps) {
  // A value of 0 is shown as unset, just like undefined, and the prompt starts from 0 in both
  // cases. The no-break space keeps number and unit on one line.
  const shown = value ? joinTexts([numberText(value), unit], '\u00a0') : undefined;
  return (
    <ValueRow icon={icon} label={label} value={shown} onPress={() => askNumber(label, unit, value ?? 0, onChange)} />
  );
}

export function WholeNumberRow(props: NumberProps) {
  // Standing after the spread, this onChange replaces the one inside props, so a typed 7.6 reaches
  // the owner as 8.
  return <NumberRow {...props} onChange={(value) => props.onChange(Math.round(value))} />;
}

export function CaloriesRow(field: Field<number>) {
  return <WholeNumberRow {...field} icon="kcal" label={strings('home.calories')} unit={strings('home.kcal')} />;
}

/** Holds kilometres, and shows and asks for the member's own unit. */
export function DistanceRow({ value = 0, onChange }: Field<number>) {
  // Used in both directions: once to convert the value for showing, once to convert the typed
  // number back. Both calls need the same unit, or opening and confirming the prompt would change
  // the distance.
  const unit = useAppSelector(selectPreferences).unit_distance;
  return (
    <NumberRow
      icon="distance"
      label={strings('home.distance')}
      unit={getDistanceUnitName(unit)}
      value={getDistanceInLocalUnit(value, unit)}
      onChange={(typed) => onChange(getDistanceInKilometers(typed, unit))}
    />
  );
}

/**
 * The prompt is given the three levels in rising order, and its answer goes to onChange unchanged.
 */
export function IntensityRow({ value, onChange }: Field<Intensity>) {
  const label = strings('home.intensity');
  return (
    <ValueRow
      icon={Gauge}
      label={label}
      value={value ? intensityText(value) : undefined}
      onPress={() => askIntensity(label, ['low', 'normal', 'high'], onChange)}
    />
  );
}
