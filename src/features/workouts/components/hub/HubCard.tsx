/*
 * Draws a hub entry as a picture with its title, and its length if it has one, on a shaded area.
 * Presses and the menu are left to `HubEntry`, which gets the whole entry passed on.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { formatDuration } from '@/i18n/times';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { picturePlace, ShadedTexts } from '@/ui/images/ShadedTexts';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { type EntryProps, HubEntry } from './HubEntry';

const { white, dark_background } = brand.colors;

/** A workout or a knowledge text in a grid of two columns. */
export function HubCard(entry: EntryProps) {
  // Comes from seconds. When the formatted text is empty, the clock goes too, so that it doesn't
  // stand without a time.
  const length = formatDuration(entry.time);
  return (
    <View style={styles.cell}>
      <HubEntry {...entry} style={styles.card}>
        <RemotePicture uri={entry.image} style={picturePlace.aboveTexts} />
        <ShadedTexts style={styles.texts}>
          <Text variant="h6" onPicture numberOfLines={3}>
            {entry.title}
          </Text>
          {length ? (
            <View style={styles.length}>
              <Picture name="tiny_clock" size={14} color={white} />
              <Text variant="tabText" onPicture>
                {length}
              </Text>
            </View>
          ) : null}
        </ShadedTexts>
      </HubEntry>
    </View>
  );
}

/**
 * The space between cards is padding inside the cell, so two halves still fill a row exactly. A
 * cell 180 wide is 216 high, and its card 170 by 206.
 */
const styles = StyleSheet.create({
  cell: { width: '50%', aspectRatio: 5 / 6, padding: 5 },
  card: {
    ...brand.styles.shadowedRoundedCard,
    flex: 1,
    overflow: 'hidden',
    backgroundColor: dark_background,
  },
  texts: { gap: 4, padding: 12 },
  length: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
