/*
 * Lays out the text part of a product page from one `ProductRecord`, top to bottom: name and
 * slogan, facts and tags, description, sales texts, and cards for the extras. `ProductSections`
 * decides from the record and the edition which parts apply, while `Facts`, `Tags` and `SalesText`
 * leave themselves out when they have nothing to show. No state is kept here, so what shows
 * follows from the product passed in and the brand settings. Control leaves the page through the
 * coach row, which opens the coach's own scene.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductRecord, StoreCoach } from '@/api/shop/records';
import { QN } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand, type ImageName } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { Card } from '@/ui/layout/Card';
import { Section } from '@/ui/layout/Section';
import { Markdown } from '@/ui/markdown/Markdown';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { pageFacts } from '../../productPage';

/**
 * Brand values are read once, when the module loads, and shared by the components below; a later
 * change to `brand` would not reach these constants.
 */
const { headings, pitch } = brand.productPage;
const { light_text } = brand.colors;
const prose = brand.styles.productDescriptionMarkdown.text;

/** All that the store tells about a product, below its picture. */
export function ProductSections({ product }: { product: ProductRecord }) {
  // `sales_texts` may be missing, hence the optional reads below. `prerequisites` has its length
  // read directly, so the record must carry a list, even an empty one.
  const { sales_texts: sales, nutrition_plan, prerequisites, social_group, coach } = product;
  // The edition splits two parts: the coach row needs `isWL(QN)`, a product of type 'course' and a
  // coach, while the social group shows only where `isWL(QN)` is false. The warning on whom the
  // product does not suit is a child of the `for_who` section, so it appears only together with
  // that text.
  return (
    <>
      <Section>
        <Text role="heading" variant="h1" color={headings}>
          {product.name}
        </Text>
        {product.slogan ? (
          <Text variant="large_body" color={pitch}>
            {product.slogan}
          </Text>
        ) : null}
        {isWL(QN) && product.product_type === 'course' && coach ? <CoachRow coach={coach} /> : null}
        <Facts product={product} />
        <Tags product={product} />
      </Section>
      {product.description ? (
        <Section title={strings('shop.about_channel', { channel: '' }).trim()} color={headings}>
          <Markdown text={product.description} />
        </Section>
      ) : null}
      <SalesText title={strings('shop.for_who')} text={sales?.for_who}>
        {sales?.not_for ? (
          <View style={styles.warning}>
            <Picture name="notice_icon" size={20} />
            <View style={styles.texts}>
              <Text variant="h7">{strings('shop.not_for')}</Text>
              <Text color={light_text}>{sales.not_for}</Text>
            </View>
          </View>
        ) : null}
      </SalesText>
      <SalesText title={strings('shop.expected_result')} text={sales?.expected_result} />
      <SalesText title={strings('shop.how')} text={sales?.approach} />
      {nutrition_plan ? (
        <Extra icon="diet_plan" title={strings('shop.diet_plan')} text={nutrition_plan.description} />
      ) : null}
      {prerequisites.length > 0 ? (
        <Extra icon="equipment" title={strings('shop.equipment')} text={joinTexts(prerequisites.map(nameOf), '\n')} />
      ) : null}
      {social_group && !isWL(QN) ? (
        <Extra icon="social" title={strings('social.social_group')} text={strings('shop.social_functions')} />
      ) : null}
    </>
  );
}

/**
 * Gives the equipment card its lines: tools named "mat" and "band" become two lines of one text.
 */
const nameOf = ({ name }: { name: string }) => name;

function CoachRow({ coach }: { coach: StoreCoach }) {
  // An image is handed to `Avatar` only when it starts with "http"; any other value becomes null,
  // and the name goes along in both cases.
  const { image, firstname, lastname } = coach.user;
  // One joined name serves as the label of the button, the name for the avatar and the visible
  // text, so the three can't drift apart.
  const name = joinTexts([firstname, lastname], ' ');
  return (
    <Touchable label={name} onPress={() => ReactNavigationActions.coach({ coach })} style={styles.coach}>
      <Avatar uri={image?.startsWith('http') ? image : null} name={name} size={28} />
      <Text variant="smallBody" color={light_text}>
        {strings('shop.coach')}
      </Text>
      <Text variant="h7" style={styles.texts}>
        {name}
      </Text>
    </Touchable>
  );
}

function Facts({ product }: { product: ProductRecord }) {
  // Each fact is keyed by its icon below, so `pageFacts` has to give an icon at most once for a
  // product.
  const facts = pageFacts(product);
  // Without this, a product that has no facts would show an empty card.
  if (facts.length === 0) return null;
  // `small` comes after `disc` in the style list, so its 32 by 32 replaces 50 by 50. The radius of
  // 25 remains, which is still more than half of 32, so the shape stays round.
  return (
    <Card style={styles.card}>
      <View style={styles.facts}>
        {facts.map(({ icon, text }) => (
          <View key={icon} style={styles.fact}>
            <View style={[styles.disc, styles.small]}>
              <Picture name={icon} size={18} color={brand.colors.primary} />
            </View>
            <Text variant="h7" style={styles.shrinking}>
              {text}
            </Text>
          </View>
        ))}
      </View>
    </Card>
  );
}

/**
 * An empty list gives null rather than an empty row, which would still take up a gap if its parent
 * spaces its children. Tags are keyed by id, so an id may occur once in a product.
 */
const Tags = ({ product: { tags } }: { product: ProductRecord }) =>
  tags.length > 0 ? (
    <View style={styles.tags}>
      {tags.map(({ id, name }) => (
        <Text key={id} variant="tabText" color={pitch} style={styles.tag}>
          {name}
        </Text>
      ))}
    </View>
  ) : null;

function SalesText({ title, text, children }: { title: string; text?: string; children?: ReactNode }) {
  // A missing or empty text drops the whole section, its title and children included.
  if (!text) return null;
  return (
    <Section title={title} color={headings}>
      <Text style={prose}>{text}</Text>
      {children}
    </Section>
  );
}

/** Something that comes with the product, or that it needs. */
const Extra = ({ icon, title, text }: { icon: ImageName; title: string; text?: string }) => (
  <Section>
    <Card style={styles.extra}>
      <View style={styles.disc}>
        <Picture name={icon} size={26} color={brand.colors.primary} />
      </View>
      <View style={styles.texts}>
        <Text role="heading" variant="header" color={headings}>
          {title}
        </Text>
        {text ? <Text color={light_text}>{text}</Text> : null}
      </View>
    </Card>
  </Section>
);

/**
 * `facts` has a `rowGap` but no column gap: two facts of at least 50% fill a row exactly, and any
 * gap between them would force the second to wrap. The space between columns comes from
 * `paddingRight` in `fact` instead. `shrinking` is needed because React Native doesn't shrink
 * items by default, so a long text would run out of its row.
 */
const styles = StyleSheet.create({
  coach: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 4 },
  card: { marginVertical: 4 },
  // Apart from the card: a phone counts shares of a row with the padding of what wraps.
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  // Two to a row, unless a text needs more.
  fact: { minWidth: '50%', maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 8 },
  shrinking: { flexShrink: 1 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: brand.colors.border,
    borderRadius: brand.pillRadius,
  },
  warning: { flexDirection: 'row', gap: 12 },
  extra: { flexDirection: 'row', gap: 16 },
  disc: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: brand.colors.tint,
  },
  small: { width: 32, height: 32 },
});
