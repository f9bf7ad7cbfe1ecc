/*
 * Picks the head of a logged entry's card by its type. A feeling gets a face in a disc above
 * centred texts, and everything else goes to `PictureHero`, with the texts taken from `face` in
 * both cases.
 */
import { StyleSheet, View } from 'react-native';
import type { NotationRecord } from '@/api/diary/records';
import { brand } from '@/config/style';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import type { CardFace } from '../../cardFace';
import { moodFace } from '../../moodFace';
import { PictureHero } from './PictureHero';

const { gradients, dark_background } = brand.colors;

/** The head of a logged entry's card. */
export function CardHero({ entry: { type, data }, face }: { entry: NotationRecord; face: CardFace }) {
  // The face comes from the entry's own value, so this branch needs `data` as well as the texts in
  // `face`.
  if (type === 'feeling') {
    return (
      <View style={styles.feeling}>
        <View style={styles.disc}>
          <Picture name={moodFace(data.value)} size={40} />
        </View>
        <Text variant="h5" onPicture align="center" numberOfLines={2}>
          {face.title}
        </Text>
        <Text variant="group" onPicture align="center">
          {face.subtitle}
        </Text>
      </View>
    );
  }
  // Only a test with this import source gets the logo, which then takes the title's place; for
  // others `logo` is undefined and the title shows.
  const isScan = type === 'test' && data.import_source === 'inbody';
  return <PictureHero face={face} logo={isScan ? <Picture name="inbody_logo" width={140} height={44} /> : undefined} />;
}

const styles = StyleSheet.create({
  feeling: { minHeight: 140, justifyContent: 'center', gap: 2, padding: 12, backgroundColor: dark_background },
  disc: {
    alignSelf: 'center',
    marginBottom: 6,
    padding: 10,
    borderRadius: 30,
    backgroundColor: gradients.stats.start,
  },
});
