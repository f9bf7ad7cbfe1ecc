/*
 * Shows the selected item of the workout as a full layer, with its video, its controls and a
 * preview of what follows. Everything is derived from the workout in the store: the selected index
 * gives the item, and the next playable one after it gives the skip action and the preview.
 * Actions dispatched here or by the item change that index, and the item's view is keyed by it, so
 * timers and waits begin anew with each item. In landscape the top bar and the preview are left
 * out and scrolling is off.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { brand } from '@/config/style';
import { useRotation } from '@/features/media/useRotation';
import { strings } from '@/i18n/strings';
import { navigationRef } from '@/navigation/AppNavigation';
import { useAppDispatch } from '@/store/hooks';
import { pauseWorkout, selectExercise, setVideoModeActive } from '@/store/player/actions';
import { isPlayable, type PlayableItem } from '@/store/player/items';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { useKeyboardInsets } from '@/ui/layout/useKeyboardInsets';
import { useIsInView } from '@/ui/lists/useReturn';
import { useLayoutAnimation } from '@/ui/motion/useLayoutAnimation';
import { usePlayer, useWorkout } from '../../PlayerContext';
import { NextItemPreview } from './NextItemPreview';
import { VideoModeItem } from './VideoModeItem';
import { VideoStage } from './VideoStage';

const SETTLE_MS = 300;

/**
 * Only a rest has a title of its own, so a timed lap is counted among the exercises.
 * `exerciseIndex` starts at 0: index 2 of 8 gives x = 3 and y = 8.
 */
function titleOf(item: PlayableItem | undefined, total: number) {
  if (!item) return '';
  if (item.type === 'rest') return strings('workout.rest');
  return strings('workout.exercise_x_of_y', { x: item.exerciseIndex + 1, y: total });
}

/** True while a new item moves into place, so that a double press on its button does not complete two. */
function useSettling(index: number) {
  // Starts at the current index, so the first item can be pressed at once. After a change the two
  // differ from the very first render, before any effect has run, and agree again 300 ms later.
  // Another change within that time cancels the wait and starts a new one.
  const [settled, setSettled] = useState(index);
  useEffect(() => {
    const wait = setTimeout(() => setSettled(index), SETTLE_MS);
    return () => clearTimeout(wait);
  }, [index]);
  return settled !== index;
}

/** Behind another page, such as a notification's, it would lead on through exercises that nobody does. */
function usePauseBehindPages() {
  const dispatch = useAppDispatch();
  const { templateId } = usePlayer();
  const { key } = useRoute();
  const isInView = useIsInView();
  // Checks at once and again on each navigation change, because a page opened from the exercise
  // text may be one that has to pause the workout. `addListener` returns its own unsubscribe
  // function, which serves as the cleanup.
  useEffect(() => {
    if (isInView) return;
    const check = () => {
      const shown = navigationRef.getCurrentRoute();
      // Members train by an exercise's text.
      if (shown?.key !== key && shown?.name !== 'exercise_lightbox') dispatch(pauseWorkout(templateId));
    };
    check();
    return navigationRef.addListener('state', check);
  }, [isInView, dispatch, templateId, key]);
}

/** The workout one item at a time, over the list. Countdowns start by themselves and lead on to the next item. */
export function VideoMode({ onSave, onFinish }: { onSave: () => void; onFinish: () => void }) {
  const dispatch = useAppDispatch();
  const animate = useLayoutAnimation();
  const { templateId } = usePlayer();
  const { width, height } = useWindowDimensions();
  const landscape = width > height;
  const automaticallyAdjustKeyboardInsets = useKeyboardInsets();
  // Also for a workout that is resumed in this mode, or left in it.
  useRotation(true, 'portrait');
  usePauseBehindPages();

  const active = useWorkout((now) => now);
  // Without a workout or a selection the index is -1, which finds no item, and the layer stays
  // empty below its bar.
  const { workout = [], selectedIndex: index = -1, totalNumberExercises = 0, isPlaying = false } = active ?? {};
  const settling = useSettling(index);
  // Looks only forward and passes over rows that cannot be played. From index 3, with place 4 not
  // playable and place 5 playable, it gives 5. If none follows it gives -1, and `workout[-1]` is
  // undefined, so `next` is too.
  const nextIndex = workout.findIndex((later, place) => place > index && isPlayable(later));
  const [item, next] = [workout[index], workout[nextIndex]].map((each) => (isPlayable(each) ? each : undefined));
  // Being on the last playable item is not enough: it must be completed before the save button
  // appears. Earlier items that were skipped do not hold it back.
  const isAtEnd = !next && Boolean(item?.completed);

  // Undefined when nothing follows, which also takes the entry out of the menu. Skipping selects
  // the next item and leaves this one's completion as it is.
  const skip = next && (() => dispatch(selectExercise(templateId, nextIndex)));
  // The animation is asked for before the dispatch, so that it is in place when the layout
  // changes.
  const showList = () => {
    animate(300);
    dispatch(setVideoModeActive(templateId, false));
  };

  return (
    <View style={styles.layer}>
      {landscape ? null : (
        <TopBar
          hideBack
          title={titleOf(item, totalNumberExercises)}
          buttons={[{ icon: 'list_view', label: strings('player.show_list'), action: showList }]}
          menu={[
            ...(skip ? [{ title: strings('workout.skip_exercise'), action: skip }] : []),
            { title: strings('workout.finish_workout'), action: onFinish },
          ]}
        />
      )}
      {item ? (
        <ScrollView
          bounces={false}
          scrollEnabled={!landscape}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets={automaticallyAdjustKeyboardInsets}
          contentContainerStyle={[landscape && styles.screenful, settling && styles.settling]}
        >
          <VideoStage {...{ item, index, isPlaying, landscape }} onSkip={skip} />
          <VideoModeItem key={index} {...{ item, index, isPlaying, landscape, next, isAtEnd }} />
          {next && !landscape && item.type !== 'timed_lap' ? <NextItemPreview item={next} /> : null}
        </ScrollView>
      ) : null}
      {isAtEnd ? (
        <View style={styles.saveBar}>
          <GradientButton size="large" colorPreset="primary" text={strings('workout.save_workout')} onPress={onSave} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: brand.colors.container_background },
  screenful: { flex: 1, backgroundColor: brand.colors.black },
  settling: { pointerEvents: 'none' },
  saveBar: { height: 88, justifyContent: 'center', paddingHorizontal: 16 },
});
