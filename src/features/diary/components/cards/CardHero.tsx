import { StyleSheet, View } from 'react-native';
import type { NotationRecord } from '@/api/diary/records';
import { brand } from '@/config/style';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { ShadedTexts } from '@/ui/images/ShadedTexts';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import type { CardFace } from '../../cardFace';
import { moodFace } from '../../moodFace';

const { white, gradients, dark_background } = brand.colors;

/** The picture of a card, with the entry's title and figures on it. */
export function CardHero({ entry: { type, data }, face }: { entry: NotationRecord; face: CardFace }) {
  const isFeeling = type === 'feeling';
  const align = isFeeling ? 'center' : 'left';
  const Texts = isFeeling ? View : ShadedTexts;
  return (
    <View style={styles.hero}>
      <RemotePicture uri={face.picture} style={StyleSheet.absoluteFill} />
      {isFeeling ? (
        <>
          <View style={styles.wash} />
          <View style={styles.disc}>
            <Picture name={moodFace(data.value)} size={40} />
          </View>
        </>
      ) : null}
      <Texts style={styles.texts}>
        {type === 'test' && data.import_source === 'inbody' ? (
          <Picture name="inbody_logo" width={140} height={44} />
        ) : (
          <Text variant={isFeeling ? 'h5' : 'h3'} onPicture align={align} numberOfLines={2}>
            {face.title}
          </Text>
        )}
        {face.subtitle ? (
          <Text variant="group" onPicture align={align}>
            {face.subtitle}
          </Text>
        ) : null}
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
      </Texts>
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { minHeight: 140, justifyContent: 'flex-end', overflow: 'hidden', backgroundColor: dark_background },
  texts: { gap: 2, padding: 12 },
  wash: { ...StyleSheet.absoluteFill, opacity: 0.85, backgroundColor: gradients.header.start },
  disc: {
    alignSelf: 'center',
    marginTop: 12,
    marginBottom: -6,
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
    marginHorizontal: -6,
    marginTop: 10,
  },
  figure: { minWidth: 52, gap: 4 },
  box: { paddingHorizontal: 8, paddingVertical: 5, borderRadius: Math.min(brand.radius, 8), backgroundColor: white },
});
