import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { type FlatList, StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import type { WorkoutPlayerItem } from '@/store/player/items';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { List } from '@/ui/lists/List';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { useWorkout } from '../../PlayerContext';
import { BlockEnd, BlockStart, LapMarker } from './blockRows';
import { ExerciseCard } from './ExerciseCard';
import { RestCard } from './RestCard';
import { TimedLapCard } from './TimedLapCard';

const FOLLOW_DELAY_MS = 100;

const hasCountdown = (item?: WorkoutPlayerItem) =>
  item?.type === 'rest' ||
  item?.type === 'timed_lap' ||
  (item?.type === 'exercise' && item.data.execution_type === 'time');

/** The list holds only places and each row selects its own item, so a tick redraws two rows however many there are. */
export function WorkoutList({ saving, onSave }: { saving: boolean; onSave: () => void }) {
  const length = useWorkout(({ workout }) => workout.length) ?? 0;
  const canCount = useWorkout(({ workout, selectedIndex }) => hasCountdown(workout[selectedIndex ?? -1]));
  const list = useRef<FlatList<number>>(null);
  const hasChangedSelection = useRef(false);
  const onPicked = () => {
    hasChangedSelection.current = true;
  };

  const save = (
    <GradientButton
      size="large"
      colorPreset="primary"
      text={strings('workout.save_workout')}
      loading={saving}
      onPress={onSave}
      style={styles.save}
    />
  );

  return (
    <>
      <List
        ref={list}
        data={Array.from({ length }, (_, place) => place)}
        keyExtractor={String}
        renderItem={({ item }) => <Row index={item} onPicked={onPicked} />}
        // A countdown that runs in a row ends with it, and members look through the rest of the workout meanwhile. Each row
        // that is held makes a tick slower.
        windowSize={canCount ? 11 : 5}
        footer={length > 0 ? save : null}
        showsVerticalScrollIndicator={false}
        onScrollToIndexFailed={() => {}}
        contentContainerStyle={styles.content}
      />
      <FollowSelection list={list} enabled={hasChangedSelection} />
    </>
  );
}

function Row({ index, onPicked }: { index: number; onPicked: () => void }) {
  const item = useWorkout(({ workout }) => workout[index]);
  const selected = useWorkout(({ selectedIndex }) => selectedIndex === index) ?? false;
  switch (item?.type) {
    case 'exercise':
      // One that takes its place begins with a countdown of its own.
      return <ExerciseCard key={item.data.exercise_id} {...{ item, index, selected, onPicked }} />;
    case 'rest':
      return <RestCard {...{ item, index, selected }} />;
    case 'timed_lap':
      return <TimedLapCard {...{ item, index, selected }} />;
    case 'block':
      return <BlockStart item={item} />;
    case 'lap':
      return <LapMarker item={item} />;
    case 'block_end':
      return <BlockEnd />;
    default:
      return null;
  }
}

/** Once the member has picked an exercise by hand, keeps the selected row in the middle; never while playing. */
function FollowSelection({ list, enabled }: { list: RefObject<FlatList<number> | null>; enabled: RefObject<boolean> }) {
  const index = useWorkout((now) => now.selectedIndex);
  const isPlaying = useWorkout((now) => now.isPlaying);
  const animated = !useReducedMotion();
  const follow = useEffectEvent((place: number) => {
    if (enabled.current && !isPlaying) list.current?.scrollToIndex({ index: place, viewPosition: 0.5, animated });
  });

  useEffect(() => {
    if (index === undefined) return;
    // The row grows when it is selected, and must have been laid out first.
    const wait = setTimeout(() => follow(index), FOLLOW_DELAY_MS);
    return () => clearTimeout(wait);
  }, [index]);
  return null;
}

const styles = StyleSheet.create({
  content: { paddingTop: 8 },
  save: { margin: 16, marginBottom: 28 },
});
