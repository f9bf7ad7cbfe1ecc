/*
 * Lays out a dark head for a card: a picture with shaded texts beside it, and a wrapping row of
 * figures beneath. All of its content comes from `face`, apart from a logo that may replace the
 * title. The row of figures is left out when there are none.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { growthBeside, picturePlace, ShadedTexts } from '@/ui/images/ShadedTexts';
import { splitUnit } from '@/ui/layout/StatsCard';
import { Text } from '@/ui/text/Text';
import type { CardFace } from '../../cardFace';

/**
 * Used both for the padding of the texts and for the limit on the title's growth. The two must
 * agree, or the limit would be reckoned for the wrong width.
 */
const PADDING = 16;

interface Props {
  face: Pick<CardFace, 'title' | 'subtitle' | 'picture' | 'figures'>;
  /** In place of the title. */
  logo?: ReactNode;
}

/** The picture of a logged entry, with its title beside it and its figures below. */
export function PictureHero({ face: { title, subtitle, picture, figures }, logo }: Props) {
  // A logo replaces only the title; the subtitle still shows beneath it.
  return (
    <View style={styles.hero}>
      <View style={styles.head}>
        <RemotePicture uri={picture} style={picturePlace.besideTexts} />
        <ShadedTexts beside style={styles.texts}>
          {logo ?? (
            <Text variant="h3" onPicture numberOfLines={3} maxFontSizeMultiplier={growthBeside(title, 'h3', PADDING)}>
              {title}
            </Text>
          )}
          {subtitle ? (
            <Text variant="tabText" onPicture>
              {subtitle}
            </Text>
          ) : null}
        </ShadedTexts>
      </View>
      {figures.length > 0 ? (
        <View style={styles.figures}>
          {figures.map(({ title: caption, value }) => {
            // The unit is split off so that it can be set smaller than the amount, nested in the
            // same text to stay on its line.
            const [amount, unit] = splitUnit(value);
            // The caption is the key, so two figures of one entry must not share a caption.
            return (
              <View key={caption} style={styles.figure}>
                <Text variant="smallLabel" onPicture numberOfLines={1}>
                  {caption}
                </Text>
                <Text variant="h5" onPicture numberOfLines={1}>
                  {amount}
                  {unit ? (
                    <Text variant="tabText" onPicture>
                      {unit}
                    </Text>
                  ) : null}
                </Text>
              </View>
            );
          })}
        </View>
      ) : null}
    </View>
  );
}

/**
 * The head grows to fill the hero: without figures it stretches from its minimum of 96 to the
 * hero's 140. With them it gives way to the row below, and the hero may become taller than 140.
 */
const styles = StyleSheet.create({
  hero: { minHeight: 140, overflow: 'hidden', backgroundColor: brand.colors.dark_background },
  head: { flexGrow: 1, minHeight: 96 },
  texts: { gap: 1, padding: PADDING },
  figures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    gap: 6,
    padding: 8,
    paddingBottom: 16,
  },
  figure: { alignItems: 'center', gap: 1 },
});
