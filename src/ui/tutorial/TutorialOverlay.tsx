import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { useDialogKeys } from '@/platform/useDialogKeys';
import { StaticTutorialView } from './StaticTutorialView';
import { shouldShowTutorial, type TutorialName, tutorialShown } from './tutorialFlags';

interface Props {
  name: TutorialName;
  text: string;
  username?: string;
}

/** The guide's word at the first visit of an area. It covers the page that it lies on. */
export function TutorialOverlay({ name, text, username }: Props) {
  const cover = useRef<View>(null);
  const isFocused = useIsFocused();
  const [visible, setVisible] = useState(false);
  useEffect(() => shouldShowTutorial(name, setVisible), [name]);

  function close() {
    tutorialShown(name);
    setVisible(false);
  }

  useDialogKeys(cover, visible && isFocused, close);

  if (!visible) return null;
  return (
    <View ref={cover} aria-modal style={styles.cover}>
      <StaticTutorialView text={text} username={username} close={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: brand.colors.overlay.scrim },
});
