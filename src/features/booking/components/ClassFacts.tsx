/*
 * Draws a card with one row per fact, a line between the rows and, if there is a footnote, another
 * line with that text below them.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand, type ImageName } from '@/config/style';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Hairline } from '@/ui/layout/Hairline';
import { Section } from '@/ui/layout/Section';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  facts: readonly {
    /**
     * It is also the key of the row, so two facts of one class can't share an icon.
     */
    icon: ImageName;
    /** The address of a round picture in the icon's place. */
    picture?: string;
    /**
     * Empty ones are left out before the places are counted, so the first with a text gets the
     * normal colour and those after it the light one. From `['', 'Hall', 'Room 2']` come Hall at
     * place 0 and Room 2, in light, at place 1.
     */
    lines: readonly string[];
  }[];
  /** Such as how many places are taken. */
  footnote?: string;
}

/** When, where and with whom, each behind its icon. */
export function ClassFacts({ facts, footnote }: Props) {
  return (
    <Section>
      <Card style={styles.card}>
        {facts.map(({ icon, picture, lines }, index) => (
          <Fragment key={icon}>
            {index > 0 ? <Hairline /> : null}
            <View style={styles.fact}>
              <RemotePicture uri={picture} style={styles.picture}>
                <Picture name={icon} size={22} color={brand.colors.primary} />
              </RemotePicture>
              <View style={styles.lines}>
                {lines.filter(Boolean).map((line, place) => (
                  <Text key={place} color={place > 0 ? brand.colors.light_text : undefined} numberOfLines={1}>
                    {line}
                  </Text>
                ))}
              </View>
            </View>
          </Fragment>
        ))}
        {footnote ? (
          <>
            <Hairline />
            <Text variant="h7" align="center">
              {footnote}
            </Text>
          </>
        ) : null}
      </Card>
    </Section>
  );
}

/**
 * The picture's radius of 18 is half its side of 36, which keeps it round.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  fact: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 36, height: 36, borderRadius: 18 },
  lines: { flex: 1, gap: 2 },
});
