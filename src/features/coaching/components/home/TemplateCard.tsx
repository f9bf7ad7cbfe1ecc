/*
 * Draws one add-on of a program as a picture card, with its title and, if there is one, its length
 * laid over the picture. The texts come from `item.template`, while the caller sets the size. A
 * press hands the whole `item` to `openTemplate`, which needs its `type` as well as its template
 * to choose the page.
 */
import { StyleSheet, View } from 'react-native';
import type { ProgramTemplate } from '@/api/coaching/records';
import { brand } from '@/config/style';
import { formatDuration } from '@/i18n/times';
import { joinTexts } from '@/lib/text';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { picturePlace, ShadedTexts } from '@/ui/images/ShadedTexts';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { openTemplate } from '../../templateFacts';

interface Props {
  item: ProgramTemplate;
  width: number;
  height: number;
}

export function TemplateCard({ item, width, height }: Props) {
  const { title, header_url, duration } = item.template;
  // Goes into the label and into the row with the clock. A falsy text leaves that row out, so no
  // clock stands without a time.
  const length = formatDuration(duration);
  return (
    <Touchable
      label={joinTexts([title, length])}
      pressedOpacity={0.8}
      onPress={() => openTemplate(item)}
      style={[styles.card, { width, height }]}
    >
      <RemotePicture uri={header_url} style={picturePlace.aboveTexts} />
      <ShadedTexts style={styles.texts}>
        <Text variant="h7" size={14} onPicture numberOfLines={2}>
          {title}
        </Text>
        {length ? (
          <View style={styles.length}>
            <Picture name="tiny_clock" size={14} color="white" />
            <Text variant="tabText" onPicture>
              {length}
            </Text>
          </View>
        ) : null}
      </ShadedTexts>
    </Touchable>
  );
}

/**
 * `overflow` cuts off what reaches past the card's edge. It comes after the spread, so it wins
 * over a value from `pictureCard`.
 */
const styles = StyleSheet.create({
  card: { ...brand.styles.pictureCard, justifyContent: 'flex-end', overflow: 'hidden' },
  texts: { gap: 4, padding: 12 },
  length: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
