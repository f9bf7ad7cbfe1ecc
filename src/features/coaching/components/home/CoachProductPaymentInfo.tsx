/*
 * Explains payment in three fixed rows, each with an icon, a title and a text in which links can
 * be pressed.
 */
import { StyleSheet, View } from 'react-native';
import { getAppsupportEmail } from '@/config/locale';
import { brand, type ImageName } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Section } from '@/ui/layout/Section';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { TextWithLink } from '@/ui/text/TextWithLink';

/**
 * The second word of a pair builds two string keys: payment gives payment_title and payment_text.
 * A new topic therefore needs both strings. The literal types are kept, while satisfies still
 * checks the icon names.
 */
const topics = [
  ['credit_card', 'payment'],
  ['mail', 'questions'],
  ['warning', 'problems'],
] as const satisfies [ImageName, string][];

/** How to pay for an accepted application. */
export const CoachProductPaymentInfo = () => (
  <Section>
    {topics.map(([icon, topic]) => (
      <View key={topic} style={styles.row}>
        <Picture name={icon} size={24} color={brand.colors.primary} />
        <View style={styles.texts}>
          <Text variant="header">{strings(`home.active_program.${topic}_title`)}</Text>
          <TextWithLink text={strings(`home.active_program.${topic}_text`, { email: getAppsupportEmail() })} />
        </View>
      </View>
    ))}
  </Section>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 4 },
  texts: { flex: 1, gap: 4 },
});
