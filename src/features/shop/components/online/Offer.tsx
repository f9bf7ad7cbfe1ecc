/*
 * Lays out the selling texts of an online training: a heading with short facts and a pitch, then
 * the list of what is included. Each part depends on its own piece of the product and is left out
 * when that is missing, so a sparse product gives a shorter page and no empty headings.
 * CoachPresentation is separate from Offer so that the page can place it further down.
 */
import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '@/api/shop/records';
import { brand, type ImageName } from '@/config/style';
import { strings } from '@/i18n/strings';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { prose, Section } from '@/ui/layout/Section';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { getAttendanceText } from '../../productPage';
import { Pitch } from './Pitch';

const { primary, light_text } = brand.colors;

interface Props {
  product: ProductRecord;
  /** Whether the member has applied, and the coach not answered. */
  isWaiting: boolean;
}

/** What an online training is, and what comes with it. */
export function Offer({ product, isWaiting }: Props) {
  // A slogan that is null or empty gives way to the name, so the heading has a text either way.
  const { name, slogan, description, sales_texts } = product;
  const attendance = getAttendanceText(product, true);
  // Falls back to an empty list when the sales texts or their list are missing, which then drops
  // the whole section along with its title.
  const included = sales_texts?.whats_included ?? [];
  return (
    <>
      <Section>
        <Text role="heading" variant="h2">
          {slogan || name}
        </Text>
        {attendance ? <Fact icon="attendance" text={attendance} /> : null}
        {isWaiting ? <Fact icon="wait" text={strings('home.active_program.new_application_title')} /> : null}
        {description ? <Pitch text={description} /> : null}
      </Section>
      {included.length > 0 ? (
        <Section title={strings('pt_online.whats_included')}>
          {included.map(({ title, text, image }) => (
            <View key={title} style={styles.row}>
              <RemotePicture uri={image} style={styles.icon} />
              <View style={styles.texts}>
                <Text variant="h7">{title}</Text>
                {text ? <Text color={light_text}>{text}</Text> : null}
              </View>
            </View>
          ))}
        </Section>
      ) : null}
    </>
  );
}

/**
 * A line with a small icon in front. It shares its row and texts styles with the included items;
 * the flex of 1 in texts makes a long text wrap beside the icon and not run off the edge.
 */
const Fact = ({ icon, text }: { icon: ImageName; text: string }) => (
  <View style={styles.row}>
    <Picture name={icon} size={18} color={primary} />
    <Text style={styles.texts}>{text}</Text>
  </View>
);

/** The coach at large, and in their own words. */
export const CoachPresentation = ({ name, picture, text }: { name: string; picture?: string; text?: string }) => (
  <View style={styles.coach}>
    <RemotePicture uri={picture} style={styles.picture} />
    <Section title={name}>{text ? <Text style={prose}>{text}</Text> : null}</Section>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 40, height: 40, borderRadius: brand.pictureRadius },
  texts: { flex: 1, gap: 2 },
  coach: { gap: 20 },
  picture: { height: 400 },
});
