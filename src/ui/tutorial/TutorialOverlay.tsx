import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { StaticTutorialView } from './StaticTutorialView';
import { shouldShowTutorial, type TutorialName, tutorialShown } from './tutorialFlags';

interface Props {
  name: TutorialName;
  text: string;
  username?: string;
}

/** The guide's word at the first visit of an area. It covers the page that it lies on. */
export function TutorialOverlay({ name, text, username }: Props) {
  const [visible, setVisible] = useState(false);
  useEffect(() => shouldShowTutorial(name, setVisible), [name]);

  function close() {
    tutorialShown(name);
    setVisible(false);
  }

  if (!visible) return null;
  return (
    <View accessibilityViewIsModal style={styles.cover}>
      <StaticTutorialView text={text} username={username} close={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: brand.colors.overlay.scrim },
});
