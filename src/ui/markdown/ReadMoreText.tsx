import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { openInAppBrowser } from '@/platform/links';
import { MoreButton } from '../buttons/MoreButton';
import { Markdown } from './Markdown';

const CUT_AT = 90;

interface Props {
  text: string | null | undefined;
  readMoreString: string;
  style?: StyleProp<ViewStyle>;
}

/** Markdown on a white ground that is cut after a few lines, until the member asks for the rest. */
export function ReadMoreText({ text, readMoreString, style }: Props) {
  // Measured at every layout: the parser, and often the text too, arrive after the first.
  const [height, setHeight] = useState(0);
  const [expanded, setExpanded] = useState(false);
  if (!text) return null;
  const isCut = !expanded && height > CUT_AT;

  return (
    <View style={style}>
      <View style={isCut && styles.clipped}>
        <View style={isCut && styles.whole} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          {/* Anyone's page may be behind a link, and the app's own web view would lend it the camera. */}
          <Markdown text={text} onLinkPress={openInAppBrowser} />
        </View>
        {isCut ? <LinearGradient colors={['#FFFFFF00', '#FFFFFF']} style={styles.fade} /> : null}
      </View>
      {isCut ? <MoreButton text={readMoreString} onPress={() => setExpanded(true)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  clipped: { height: CUT_AT, overflow: 'hidden' },
  // Out of the flow, where it is measured at its own height and not at that of the box.
  whole: { position: 'absolute', right: 0, left: 0 },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 28, pointerEvents: 'none' },
});
