/*
 * Draws the input rows of an activity and decides from its type, status and template which of them
 * appear. The rows read from `workout` and hand back only the changed field through `update`. Less
 * common values sit in a second group that is mounted when the member unfolds it.
 */
import Activity from 'lucide-react-native/icons/activity';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import { useState } from 'react';
import { MARVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { CurrentWorkout } from '@/store/logging/state';
import { DateRow } from '@/ui/fields/DateRow';
import { ValueRow } from '@/ui/fields/ValueRow';
import type { ChosenDuration } from '../../duration';
import { countExercises } from '../../exerciseRows';
import { ExpandButton } from '../ExpandButton';
import { CaloriesRow, DistanceRow, DurationRow, IntensityRow, WholeNumberRow } from '../fieldRows';

interface Props {
  workout: CurrentWorkout;
  update: (fields: CurrentWorkout) => void;
}

/**
 * The rows behind the expand button. Whether calories are asked for depends on the edition, and
 * the two pulse rows are left out for strength.
 */
function ExtraInputs({ workout, update }: Props) {
  // What both pulse rows have in common.
  const pulse = { icon: HeartPulse, unit: strings('home.bpm') };
  // The slider runs from 6 to 20. Without a value, or with 0, it opens at 10; a stored 14 opens at
  // 14.
  const askBorg = () =>
    ReactNavigationActions.value_slide_select({
      title: strings('home.borgscale'),
      minValue: 6,
      maxValue: 20,
      startValue: workout.borgscale || 10,
      labels: strings('log_activity.borgscale_values'),
      // The row is filled in only from here, so opening the slider does not by itself set a value.
      callback: ({ value }) => update({ borgscale: value }),
    });

  return (
    <>
      {isWL(MARVO) ? null : <CaloriesRow value={workout.kcal} onChange={(kcal) => update({ kcal })} />}
      {workout.type === 'strength' ? null : (
        <>
          <WholeNumberRow
            {...pulse}
            label={strings('home.average_pulse')}
            value={workout.pulse_average}
            onChange={(pulse_average) => update({ pulse_average })}
          />
          <WholeNumberRow
            {...pulse}
            label={strings('home.max_pulse')}
            value={workout.pulse_max}
            onChange={(pulse_max) => update({ pulse_max })}
          />
        </>
      )}
      <ValueRow
        icon={Activity}
        label={strings('home.borgscale')}
        value={workout.borgscale ? String(workout.borgscale) : undefined}
        onPress={askBorg}
      />
    </>
  );
}

/** The rows of every kind of activity but gym cardio. */
export function ActivityInputs({ workout, duration, update }: Props & { duration: ChosenDuration }) {
  // Folding in unmounts the extra rows, but their values live in `workout` and are there again on
  // unfolding.
  const [expanded, setExpanded] = useState(false);
  const { type, status, template_id } = workout;

  // A strength workout without a template gets duration, exercises, date and intensity; a cardio
  // one gets duration, date, distance and intensity. The date is left out both for a template
  // itself and for a workout with a `template_id`. The duration is shown from its own prop, yet a
  // change is written to the workout in seconds.
  return (
    <>
      <DurationRow value={duration} onChange={(seconds) => update({ duration: seconds })} />
      {type === 'strength' ? (
        <ValueRow
          icon="workouts"
          label={`${strings('workout.exercises')} (${countExercises(workout.workout_order)})`}
          opens
          onPress={() => ReactNavigationActions.logExercises()}
        />
      ) : null}
      {status === 'template' || template_id ? null : (
        <DateRow value={workout.date} onChange={(date) => update({ date })} />
      )}
      {type === 'cardio' || type === 'sport' ? (
        <DistanceRow value={workout.distance} onChange={(distance) => update({ distance })} />
      ) : null}
      <IntensityRow value={workout.intensity} onChange={(intensity) => update({ intensity })} />
      {expanded ? <ExtraInputs workout={workout} update={update} /> : null}
      <ExpandButton
        label={strings(expanded ? 'logging.fewer_values' : 'logging.more_values')}
        showLabel
        expanded={expanded}
        onPress={() => setExpanded(!expanded)}
      />
    </>
  );
}
