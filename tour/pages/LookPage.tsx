/*
 * Reads colours and fonts from the brand once, as the module loads, and draws each under its own
 * key. The palette follows a chosen list, while the fonts are all taken, so a new font appears by
 * itself and a new colour has to be added to the list.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { brand } from '@/config/style';
import { Picture } from '@/ui/Picture';

const { colors, fonts } = brand;

/**
 * The literal names let TypeScript check colors[name]. An entry has to be a single colour, which
 * colors.text is not, as it holds shades such as dark.
 */
const swatches = [
  'primary',
  'secondary',
  'highlight',
  'accent',
  'muted_primary',
  'tint',
  'dark_background',
  'light_text',
  'grey',
  'grey_background',
  'green',
  'error',
] as const;

/** The edition at a glance: sign-in background, wordmark, palette and type scale. */
export function LookPage() {
  // The tabIndex lets the page take focus, so that a keyboard can scroll it on the web.
  return (
    <ScrollView style={styles.page} tabIndex={0}>
      <View style={styles.hero}>
        <Picture name="splash_bg" fill />
        <Picture name="logotype" width="70%" height={100} />
      </View>
      <View style={styles.card}>
        <View style={styles.row}>
          <Picture name="logotype_red" size={64} />
          <Picture name="home_empty" size={80} />
          <Picture name="logotype" width={130} height={64} color={colors.text.dark} />
        </View>
        <View style={styles.swatches}>
          {swatches.map((name) => (
            <View key={name} style={styles.swatch}>
              <View style={[styles.color, { backgroundColor: colors[name] }]} />
              <Text style={styles.caption}>{name}</Text>
            </View>
          ))}
        </View>
        {Object.entries(fonts).map(([name, font]) => (
          <Text key={name} style={[font, styles.ink]}>{`${name} · Träning ${font.fontSize}`}</Text>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * The card's top margin of -40 draws it over the hero, leaving 280 of its 320 clear. Three
 * swatches of 33.3% fill a row, so their spacing is padding: a column gap would push the third one
 * to the next line.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.page_background },
  hero: { height: 320, alignItems: 'center', justifyContent: 'center' },
  card: { ...brand.styles.shadowedRoundedCard, margin: 16, marginTop: -40, padding: 16, gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  swatches: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10, marginHorizontal: -4, marginBottom: 8 },
  swatch: { flexBasis: '33.3%', gap: 2, paddingHorizontal: 4 },
  color: { height: 28, borderRadius: 6 },
  caption: { ...fonts.smallLabel, fontSize: 10, color: colors.light_text },
  ink: { color: colors.text.dark },
});
