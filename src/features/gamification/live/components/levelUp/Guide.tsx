/*
 * Walks through a tutorial one step at a time in an overlay and reports it as finished after the
 * last step. While an element is awaited nothing is drawn, which leaves the app free to use; the
 * next step shows once the store's trigger names that element. The position lives in local state,
 * so another tutorial needs another key.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TutorialRecord } from '@/api/gamification/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Overlay } from '@/platform/Overlay';
import { finishTutorial } from '@/store/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { StaticTutorialView } from '@/ui/tutorial/StaticTutorialView';

/** Leads through a tutorial. A step may send the member to another part of the app, and wait until they have opened it. */
export function Guide({ tutorial: { id, title, steps } }: { tutorial: TutorialRecord }) {
  const dispatch = useAppDispatch();
  const opened = useAppSelector((state) => state.challenges.tutorialTrigger);
  const [index, setIndex] = useState(0);
  const [awaited, setAwaited] = useState<string | null>();
  const step = steps[index];
  const isLast = index === steps.length - 1;

  // From the last step the index runs one past the end. With three steps it goes from 2 to 3, step
  // is then undefined and nothing more is drawn.
  const moveOn = () => {
    setAwaited(null);
    setIndex(index + 1);
    if (isLast) void dispatch(finishTutorial(id));
  };
  const onOpened = useEffectEvent(moveOn);
  useEffect(() => {
    // Both values are watched, since the trigger may already name the element when the waiting
    // begins. The guide then moves on at once.
    if (awaited && awaited === opened) onOpened();
  }, [awaited, opened]);

  if (!step || awaited) return null;
  // A step with an element waits for it instead of moving on. A close request runs this too, so it
  // counts as a press of the button.
  const press = () => {
    if (step.cta) ReactNavigationActions.jump(step.cta);
    if (step.element) setAwaited(step.element);
    else moveOn();
  };
  return (
    <Overlay label={title} onRequestClose={press}>
      <View style={styles.cover}>
        <StaticTutorialView
          title={`${title} ${index + 1}/${steps.length}`}
          text={step.text}
          button={strings(step.element ? 'got_it' : isLast ? 'done' : 'next')}
          close={press}
        />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: brand.colors.overlay.scrim },
});
