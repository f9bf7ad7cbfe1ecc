/*
 * Runs the onboarding as a pager over a list of scenes and keeps the index of the one on show.
 * Every scene is drawn with handlers tied to its own position, and the last one's next step leaves
 * the flow through `onFinish`. A swipe forward runs what the page on show has put into a shared
 * ref, so that its answers are saved as with its button.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { Progress } from '@/ui/feedback/Progress';
import { Pager } from '@/ui/layout/Pager';
import { Screen } from '@/ui/layout/Screen';
import { useKeyboardShown } from '@/ui/layout/useKeyboardShown';
import type { OnboardingSceneEntry } from '../generateScenes';
import { FendraQuestion } from '../pages/FendraQuestion';
import { FendraQuestionsSummary } from '../pages/FendraQuestionsSummary';
import type { PageProps, SwipeOn } from '../pages/Page';
import { onLightGround } from '../pages/pageParts';
import {
  UserOnboardingConnection,
  UserOnboardingDone,
  UserOnboardingPush,
  UserOnboardingStart,
} from '../pages/plainPages';
import { UserOnboardingAbout } from '../pages/UserOnboardingAbout';
import { UserOnboardingCode } from '../pages/UserOnboardingCode';
import { UserOnboardingLocations } from '../pages/UserOnboardingLocations';
import { UserOnboardingPersonal } from '../pages/UserOnboardingPersonal';

/**
 * Looked up by scene title. Questions are missing because they need an index as well, so `draw`
 * handles them first.
 */
const pages = {
  start: UserOnboardingStart,
  code: UserOnboardingCode,
  about: UserOnboardingAbout,
  personal: UserOnboardingPersonal,
  push: UserOnboardingPush,
  locations: UserOnboardingLocations,
  connections: UserOnboardingConnection,
  summary: FendraQuestionsSummary,
  done: UserOnboardingDone,
};

const { onboarding, highlight } = brand.colors;

interface Props {
  scenes: OnboardingSceneEntry[];
  /** The last page's button. */
  onFinish: () => unknown;
  onClose: () => void;
}

export function OnboardingFlow({ scenes, onFinish, onClose }: Props) {
  const [index, setIndex] = useState(0);
  const keyboardShown = useKeyboardShown();
  // Filled by the page on show, and null when that page registers nothing, as with
  // `UserOnboardingCode`.
  const swipeOn = useRef<SwipeOn>(null);

  const draw = (scene: OnboardingSceneEntry, at: number) => {
    // Only the page on show moves the flow: not a second press on one that is leaving, nor its late reply.
    const move = (by: number) => () => {
      Keyboard.dismiss();
      // Two quick presses on page 2 show why: the first sets 3, and the second finds 3 instead of
      // 2 and changes nothing, where a plain addition would skip to 4.
      setIndex((current) => (current === at ? at + by : current));
    };
    // Only the page on show gets the ref. All pages are drawn together, and the others would
    // overwrite its entry.
    const props: PageProps = {
      handleNext: at === scenes.length - 1 ? onFinish : move(1),
      handlePrevious: at > 0 ? move(-1) : undefined,
      handleClose: onClose,
      swipeOn: at === index ? swipeOn : undefined,
    };
    // The questions share one title, so the question's index serves as the key.
    if (scene.title === 'question') {
      return <FendraQuestion key={scene.questionIndex} questionIndex={scene.questionIndex} {...props} />;
    }
    const Page = pages[scene.title];
    return <Page key={scene.title} {...props} />;
  };

  // While the page is saving, swipes both ways are ignored. Going back moves the index without
  // saving. Going forward leaves it to the page to call `handleNext`, so a failed save can keep
  // the user there.
  const swipe = (to: number) => {
    if (swipeOn.current?.busy) return;
    if (to > index && swipeOn.current) swipeOn.current.run();
    else setIndex(to);
  };

  return (
    <LinearGradient colors={[onboarding.start, onboarding.end]} style={styles.ground}>
      <FocusAwareStatusBar barStyle={onLightGround ? 'dark-content' : 'light-content'} />
      <Screen background="transparent">
        <Pager pages={scenes.map(draw)} index={index} onSwipe={isWL(FENDRA) ? swipe : undefined} />
        <View style={[styles.dots, keyboardShown && styles.hidden]}>
          <Progress
            step={index + 1}
            totalSteps={scenes.length}
            activeColor={onLightGround ? highlight : onboarding.text}
          />
        </View>
      </Screen>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1 },
  dots: { paddingBottom: 20 },
  hidden: { display: 'none' },
});
