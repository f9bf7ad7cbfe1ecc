import { StyleSheet, View } from 'react-native';
import type { NotationRecord } from '@/api/diary/records';
import { brand } from '@/config/style';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { growthBeside, picturePlace, ShadedTexts } from '@/ui/images/ShadedTexts';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import type { CardFace } from '../../cardFace';
import { moodFace } from '../../moodFace';

const { white, gradients, dark_background } = brand.colors;

/** The picture of a card, with the entry's title and figures beside and under it. */
export function CardHero({ entry: { type, data }, face }: { entry: NotationRecord; face: CardFace }) {
  if (type === 'feeling') {
    return (
      <View style={[styles.hero, styles.feeling]}>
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
  return (
    <View style={styles.hero}>
      <View style={styles.head}>
        <RemotePicture uri={face.picture} style={picturePlace.besideTexts} />
        <ShadedTexts beside style={styles.texts}>
          {type === 'test' && data.import_source === 'inbody' ? (
            <Picture name="inbody_logo" width={140} height={44} />
          ) : (
            <Text variant="h3" onPicture numberOfLines={3} maxFontSizeMultiplier={growthBeside(face.title, 'h3', 12)}>
              {face.title}
            </Text>
          )}
          {face.subtitle ? (
            <Text variant="group" onPicture>
              {face.subtitle}
            </Text>
          ) : null}
        </ShadedTexts>
      </View>
      {face.figures.length > 0 ? (
        <View style={styles.figures}>
          {face.figures.map(({ title, value }) => (
            <View key={title} style={styles.figure}>
              <Text variant="smallLabel" onPicture align="center" numberOfLines={1}>
                {title}
              </Text>
              <View style={styles.box}>
                <Text variant="groupBold" align="center" numberOfLines={1}>
                  {value}
                </Text>
              </View>
            </View>
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { minHeight: 140, overflow: 'hidden', backgroundColor: dark_background },
  head: { flexGrow: 1, minHeight: 84 },
  texts: { gap: 2, padding: 12 },
  feeling: { justifyContent: 'center', gap: 2, padding: 12 },
  disc: {
    alignSelf: 'center',
    marginBottom: 6,
    padding: 10,
    borderRadius: 30,
    backgroundColor: gradients.stats.start,
  },
  figures: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    columnGap: 4,
    rowGap: 6,
    paddingHorizontal: 6,
    paddingTop: 8,
    paddingBottom: 12,
  },
  figure: { minWidth: 52, gap: 4 },
  box: { paddingHorizontal: 8, paddingVertical: 5, borderRadius: Math.min(brand.radius, 8), backgroundColor: white },
});
