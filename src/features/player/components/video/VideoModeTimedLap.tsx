/*
 * Runs a timed lap in the video mode: a countdown, a lap counter and the list of exercises. The
 * timer and the lap count are made once, above the two layouts, so portrait and landscape show the
 * same state. When the time is over, the kind of lap decides whether the view waits for input,
 * runs another round or completes the item. Laps are stored before the item is completed,
 * whichever way it ends.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { TimedLapItem } from '@/store/player/items';
import { Text } from '@/ui/text/Text';
import { exercisesOf } from '../../exercises';
import { CountdownBar } from '../../timer/CountdownBar';
import { useTimer } from '../../timer/useTimer';
import { useItemActions } from '../../useItemActions';
import { useLapCount } from '../../useLapCount';
import { BlockNotes } from '../exercise/BlockNotes';
import { LapCounter } from '../exercise/LapCounter';
import { PlayerExerciseInfo } from '../exercise/PlayerExerciseInfo';
import { WorkoutExerciseRow } from '../exercise/WorkoutExerciseRow';
import { type ItemViewProps, LandscapePanel, NextButton, PlayButton, PortraitPanel } from './itemView';

const { white } = brand.colors;

export function VideoModeTimedLap({ item, index, isPlaying, landscape }: ItemViewProps<TimedLapItem>) {
  const { data } = item;
  const { completeAndPlayOn, setPlaying } = useItemActions(index);
  const count = useLapCount(item, index);
  // Set only for the 'time' kind. In portrait it swaps the countdown bar for the request to fill
  // in the laps and the button to go on.
  const [ended, setEnded] = useState(false);

  const togglePlay = () => setPlaying(!isPlaying);
  // Keeps the order of the two steps: the laps are stored while this item is still the current
  // one, and only then is it completed and the next one started.
  const goOn = (laps?: number) => {
    count.storeLaps(laps);
    completeAndPlayOn();
  };
  const timer = useTimer({
    initialTime: data.duration,
    running: isPlaying,
    cuesWhenShown: true,
    // Has three outcomes. A lap of type 'time' stops here; the other kinds end a round, and run
    // the same duration again until endRound reports the last one. Then the timer is reset and the
    // item completed.
    onTimeOver({ reset, restart }) {
      // This kind waits at 0, for the member to fill in the laps.
      if (data.type === 'time') return setEnded(true);
      // The laps are taken from the return value and handed straight to goOn, so storing them does
      // not depend on a new render having brought a fresh count.
      const { laps, isLast } = count.endRound();
      if (!isLast) return restart();
      reset();
      goOn(laps);
    },
  });

  // The panel draws the time itself from the timer it is given, so this layout has no countdown
  // bar and needs its own play button.
  if (landscape) {
    return (
      <LandscapePanel title={data.title} timer={timer} buttons={<PlayButton {...{ isPlaying }} onPress={togglePlay} />}>
        <View style={styles.columns}>
          <ScrollView style={styles.column} contentContainerStyle={styles.stack}>
            <Text variant="h6" color={white}>
              {strings('workout.instructions')}
            </Text>
            {data.rules ? <Text color={white}>{data.rules}</Text> : null}
            <LapCounter count={count} onDark />
          </ScrollView>
          <ScrollView style={styles.column} contentContainerStyle={styles.stack}>
            <Text variant="h6" color={white}>
              {strings('workout.exercises')}
            </Text>
            {exercisesOf(item).map(({ key, step }) => (
              <WorkoutExerciseRow key={key} exercise={step.exercise} data={step.data} small />
            ))}
          </ScrollView>
        </View>
      </LandscapePanel>
    );
  }

  // The keys are places in the whole lap, rests included: exercise, rest, exercise gives 0 and 2.
  // The same exercise listed twice therefore still has two different keys.
  return (
    <PortraitPanel>
      {data.title ? <Text variant="h2">{data.title}</Text> : null}
      <BlockNotes rules={data.rules} comment={data.comment} />
      <LapCounter count={count} />
      {ended ? (
        <>
          <Text
            variant="h5"
            align="center"
          >{`${strings('workout.well_done')} ${strings('workout.Fill_out_laps')}`}</Text>
          <NextButton onPress={goOn} />
        </>
      ) : (
        <CountdownBar timer={timer} state={isPlaying ? 'playing' : 'paused'} onPress={togglePlay} />
      )}
      {exercisesOf(item).map(({ key, step }) => (
        <PlayerExerciseInfo key={key} item={step} />
      ))}
    </PortraitPanel>
  );
}

/**
 * Both columns take an equal share of the width and scroll apart from each other, so long rules do
 * not push the exercises out of sight.
 */
const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row', gap: 20 },
  column: { flex: 1 },
  stack: { gap: 8 },
});
