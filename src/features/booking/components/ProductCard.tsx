/*
 * Draws a product for sale as a card: name, description, facts and a button that reports the
 * press. `priceText` is exported as well, so that other parts of the booking pages write amounts
 * in the same way.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Money } from '@/api/booking/purchaseRecords';
import { getPriceString } from '@/config/locale';
import { brand, type ImageName } from '@/config/style';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Card } from '@/ui/layout/Card';
import { Hairline } from '@/ui/layout/Hairline';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/**
 * Amounts are in hundredths: 12950 is handed on as 129.5. A missing price gives '', but a price of
 * 0 is still an object and gets its text.
 */
export const priceText = (price: Money | undefined): string =>
  price ? getPriceString(price.amount / 100, price.currency) : '';

function Fact({ icon, text }: { icon: ImageName; text: string }) {
  return (
    <View style={styles.fact}>
      <Picture name={icon} size={18} color={brand.colors.primary} />
      <Text variant="subTitle">{text}</Text>
    </View>
  );
}

interface Props {
  name: string;
  /**
   * A node and not a string, so the caller styles it and limits its lines. `PRODUCT_CARD_HEIGHT`
   * below counts on two.
   */
  description: ReactNode;
  /** How long it takes. */
  length?: string;
  price: Money;
  button: string;
  onPress: () => void;
}

/** With a description of two lines. */
export const PRODUCT_CARD_HEIGHT = 220;

/** Something that the gym sells. */
export function ProductCard({ name, description, length, price, button, onPress }: Props) {
  // Without a length the time fact is dropped and the price moves to the front of the row.
  return (
    <Card style={styles.card}>
      <Text role="heading" variant="header">
        {name}
      </Text>
      <Hairline />
      {description}
      <View style={styles.facts}>
        {length ? <Fact icon="time" text={length} /> : null}
        <Fact icon="pricetag" text={priceText(price)} />
      </View>
      <GradientButton size="medium" colorPreset="secondary" text={button} onPress={onPress} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 4 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
