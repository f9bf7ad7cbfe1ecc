import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { MoreButton } from '../buttons/MoreButton';
import { prose } from '../layout/Section';
import { TextWithLink } from './TextWithLink';

const LINES = 5;

interface Props {
  text: string;
  /** In place of the whole text, such as its Markdown. */
  whole?: ReactNode;
  /** Of the text outside its links. */
  onPress?: () => void;
}

/** The first lines of a text, and at the member's wish all of it. */
export function LongText(props: Props) {
  const { fontScale } = useWindowDimensions();
  // Another text is measured anew, and so is one of another size.
  return <Shortened key={`${fontScale} ${props.text}`} {...props} lineHeight={prose.lineHeight * fontScale} />;
}

function Shortened({ text, whole, onPress, lineHeight }: Props & { lineHeight: number }) {
  const [expanded, setExpanded] = useState(false);
  const [isLong, setIsLong] = useState(false);

  function measure(lines: number) {
    if (!expanded && !isLong) setIsLong(lines > LINES - 0.5);
  }

  return (
    <View style={styles.text}>
      {expanded && whole ? (
        whole
      ) : (
        <TextWithLink
          // An empty line would be one of the few, or the last of them.
          text={isLong && !expanded ? text.replace(/\n\s+/g, '\n') : text}
          numberOfLines={expanded ? undefined : LINES}
          onPress={onPress}
          // A browser counts no lines, and Android enlarges high ones less than low ones.
          onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height / lineHeight)}
          onTextLayout={({ nativeEvent }) => measure(nativeEvent.lines.length)}
          style={prose}
        />
      )}
      {isLong ? (
        <MoreButton
          text={strings(expanded ? 'home.active_program.show_less' : 'home.active_program.show_more')}
          onPress={() => setExpanded(!expanded)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ text: { gap: 4 } });
