/*
 * Asks the tutorial flags whether the named guide is due and, if so, lays it over the page. The
 * page stays mounted underneath and so keeps its state. The guide's button and the dialog keys
 * share one way out, which records the guide as shown and then removes the cover.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { useDialogKeys } from '@/platform/useDialogKeys';
import { StaticTutorialView } from './StaticTutorialView';
import { shouldShowTutorial, type TutorialName, tutorialShown } from './tutorialFlags';

interface Props {
  name: TutorialName;
  text: string;
  username?: string;
  /** The page that it lies on. */
  children: ReactNode;
}

/** Around a page: the guide's word at the first visit of an area. It covers the page, also for a screen reader. */
export function TutorialOverlay({ name, text, username, children }: Props) {
  const cover = useRef<View>(null);
  const isFocused = useIsFocused();
  const [visible, setVisible] = useState(false);
  // The answer arrives through `setVisible`, so the page stands uncovered until then. Whatever the
  // call returns serves as the effect's cleanup.
  useEffect(() => shouldShowTutorial(name, setVisible), [name]);

  function close() {
    tutorialShown(name);
    setVisible(false);
  }

  // A screen can stay mounted beneath another one with its guide still open, and must not take the
  // keys then.
  useDialogKeys(cover, visible && isFocused, close);

  return (
    <View style={styles.page}>
      <View aria-hidden={visible} style={styles.page}>
        {children}
      </View>
      {visible ? (
        <View ref={cover} style={styles.cover}>
          <StaticTutorialView text={text} username={username} close={close} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: brand.colors.overlay.scrim },
});
