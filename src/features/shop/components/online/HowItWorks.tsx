/*
 * Draws a fixed, numbered list of three steps, each with a picture in a disc, a title and a text,
 * joined by short vertical lines. It takes no props and keeps no state: the order of the steps
 * array gives both the numbers and the place of the lines.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/**
 * Each name is the key of two strings, the title and the same key with _text added, so
 * needs_analysis also needs needs_analysis_text. The const assertion keeps the names as literals
 * instead of widening them to string.
 */
const steps = [
  { picture: 'pt_online_1', name: 'needs_analysis' },
  { picture: 'pt_online_2', name: 'coach_review' },
  { picture: 'pt_online_3', name: 'coaching_in_app' },
] as const;

/** The three steps from the application to the training. */
export const HowItWorks = () => (
  <View style={styles.band}>
    <Text role="heading" variant="h4">
      {strings('pt_online.this_is_how_it_works')}
    </Text>
    {steps.map(({ picture, name }, index) => (
      <View key={name} style={styles.step}>
        <View>
          <View style={styles.disc}>
            <Picture name={picture} width={44} height={50} />
          </View>
          <View style={styles.number}>
            <Text variant="h8">{index + 1}</Text>
          </View>
        </View>
        <View style={styles.texts}>
          <Text variant="header">{strings(`pt_online.${name}`)}</Text>
          <Text color={brand.colors.light_text}>{strings(`pt_online.${name}_text`)}</Text>
        </View>
        {index < steps.length - 1 ? <View style={styles.line} /> : null}
      </View>
    ))}
  </View>
);

const DISC = 76;

/**
 * The band's gap, the line's height and its negative bottom are all 24 and must change together,
 * or the line no longer spans the space between two steps. Its left is 76 / 2 - 1 = 37, which
 * centres a width of 2 on the middle of the disc at 38.
 */
const styles = StyleSheet.create({
  band: { gap: 24, paddingHorizontal: 20, paddingVertical: 24, backgroundColor: brand.colors.grey_background },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: brand.colors.white,
  },
  number: {
    ...brand.styles.shadow,
    position: 'absolute',
    top: 0,
    left: 0,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: brand.colors.white,
  },
  texts: { flex: 1, gap: 4 },
  // Leads to the next step's disc.
  line: {
    position: 'absolute',
    bottom: -24,
    left: DISC / 2 - 1,
    width: 2,
    height: 24,
    backgroundColor: brand.colors.muted_primary,
  },
});
