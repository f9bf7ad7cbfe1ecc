/*
 * Shows a timed lap as a list row: its notes, its exercises and, while it is selected, a lap
 * counter, a countdown and a play button. The play button only flips local state. When the
 * countdown ends, `onFinish` either starts another round or stores the laps and completes the
 * item, which in turn stops the timer.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import type { TimedLapItem } from '@/store/player/items';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/text/Text';
import { exercisesOf } from '../../exercises';
import { usePlayer, useWeightUnit, useWorkout } from '../../PlayerContext';
import { CountDown } from '../../timer/CountDown';
import { playLabel } from '../../timer/CountdownBar';
import type { Timer } from '../../timer/timer';
import { useItemActions } from '../../useItemActions';
import { useLapCount } from '../../useLapCount';
import { BlockNotes } from '../exercise/BlockNotes';
import { LapCounter } from '../exercise/LapCounter';
import { WorkoutExerciseRow } from '../exercise/WorkoutExerciseRow';
import { RowFrame } from './RowFrame';

/** A lap against the clock. Its timer is its own, and does not follow the workout's play and pause. */
export function TimedLapCard({ item, index, selected }: { item: TimedLapItem; index: number; selected: boolean }) {
  const { data, completed = false } = item;
  const { select, setCompleted } = useItemActions(index);
  const count = useLapCount(item, index);
  const weightUnit = useWeightUnit();
  const { held } = usePlayer();
  // The list stays mounted beneath the video mode, so this card has to learn from the workout that
  // it is covered.
  const covered = useWorkout((now) => now.videoModeActive);
  const [isTimerActive, setTimerActive] = useState(false);
  // Stops the clock during the render, so that React renders again before it shows a running state
  // that no longer holds. The check of `isTimerActive` keeps this from looping. `held` is not
  // among the reasons: it only pauses the countdown below, which goes on once the hold is over.
  if (isTimerActive && (!selected || completed || covered)) setTimerActive(false);
  const name = data.title || strings('workout.lap');

  // With rounds to count, each end of the countdown closes one round. In a lap of three rounds the
  // first two ends restart the timer and return early, and the third stores the laps, resets the
  // timer and completes the item. Without rounds, laps are stored only if the item already has a
  // count of them, and the item is completed at the first end.
  const onFinish = (timer: Timer) => {
    if (count.roundText) {
      const { laps, isLast } = count.endRound();
      if (!isLast) return timer.restart();
      count.storeLaps(laps);
    } else if (data.done_iterations_completed !== undefined) {
      count.storeLaps();
    }
    timer.reset();
    setCompleted(true);
  };
  // Laps are stored whether the box is ticked or cleared, before the completion changes.
  const check = (checked: boolean) => {
    count.storeLaps();
    setCompleted(checked);
  };

  const controls = (
    <>
      <LapCounter count={count} />
      <CountDown until={data.duration} running={isTimerActive && !held} onFinish={onFinish} />
      <GradientButton
        size="large"
        colorPreset="primary"
        text={completed ? strings('done') : playLabel(isTimerActive)}
        disabled={completed}
        onPress={() => setTimerActive(!isTimerActive)}
      />
    </>
  );

  return (
    <RowFrame
      {...{ name, selected, completed }}
      showSideBar
      checkAtTop
      onPress={select}
      onCheck={check}
      controls={selected && controls}
    >
      <Touchable label={name} onPress={select} pressedOpacity={1} style={data.title ? styles.title : styles.untitled}>
        {data.title ? <Text variant="h5">{data.title}</Text> : null}
      </Touchable>
      <BlockNotes rules={data.rules} comment={data.comment} />
      {exercisesOf(item).map(({ key, step }) => (
        <WorkoutExerciseRow
          key={key}
          exercise={step.exercise}
          data={step.data}
          weightUnit={weightUnit}
          enablePopup={selected}
        />
      ))}
    </RowFrame>
  );
}

const styles = StyleSheet.create({
  title: { minHeight: 40, justifyContent: 'center' },
  // Still there for a screen reader.
  untitled: { height: 1 },
});
