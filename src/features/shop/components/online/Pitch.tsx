import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TextButton } from '@/ui/buttons/TextButton';
import { Markdown } from '@/ui/markdown/Markdown';
import { TextWithLink } from '@/ui/text/TextWithLink';
import { plainText } from '../../productFacts';

const LINES = 5;
const LINE = 22;

/** The first lines of a text, and at the member's wish all of it. */
export function Pitch({ text }: { text: string }) {
  const [expanded, setExpanded] = useState(false);
  const [isLong, setIsLong] = useState(false);
  return (
    <View style={styles.pitch}>
      {expanded ? (
        <Markdown text={text} />
      ) : (
        <TextWithLink
          text={plainText(text)}
          numberOfLines={LINES}
          onLayout={({ nativeEvent }) => setIsLong(nativeEvent.layout.height > (LINES - 0.5) * LINE)}
          style={styles.text}
        />
      )}
      {isLong ? (
        <TextButton
          text={strings(expanded ? 'home.active_program.show_less' : 'home.active_program.show_more')}
          color={brand.colors.primary}
          showArrow={false}
          onPress={() => setExpanded(!expanded)}
          style={styles.more}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  pitch: { gap: 4 },
  text: { fontSize: 15, lineHeight: LINE },
  more: { alignSelf: 'flex-start' },
});
