import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { openInAppBrowser } from '@/platform/links';
import { MoreButton } from '../buttons/MoreButton';
import { useTextScale } from '../text/useTextScale';
import { Markdown } from './Markdown';

/** In sight before the rest. */
const LINES = 4;
/** Nearly a line, so that the cut runs between two lines also below a paragraph's end. */
const GAP = 16;
const LINE_HEIGHT = brand.styles.productDescriptionMarkdown.text.lineHeight;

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
  const line = LINE_HEIGHT * useTextScale();
  if (!text) return null;
  // Three short paragraphs, with their gaps, stay whole.
  const isCut = !expanded && height > (LINES + 0.75) * line;

  return (
    <View style={style}>
      <View style={isCut && [styles.clipped, { height: LINES * line }]}>
        <View style={isCut && styles.whole} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          {/* Anyone's page may be behind a link, and the app's own web view would lend it the camera. */}
          <Markdown text={text} onLinkPress={openInAppBrowser} gap={GAP} />
        </View>
        {isCut ? <LinearGradient colors={['#FFFFFF00', '#FFFFFF']} style={[styles.fade, { height: line }]} /> : null}
      </View>
      {isCut ? <MoreButton text={readMoreString} onPress={() => setExpanded(true)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  // Out of the flow, where it is measured at its own height and not at that of the box.
  whole: { position: 'absolute', right: 0, left: 0 },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
});
