/*
 * Shows a payment as a card with amount, date and name, and adds a note below when it was paid
 * through an app store. ReceiptRow decides on the note from the receipt's method and passes it as
 * a child, so ReceiptCard knows nothing of payment methods and can serve other kinds of receipts.
 * Whether the note is unfolded is kept per note.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReceiptRecord } from '@/api/shop/ReceiptsService';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { moneyText } from '@/i18n/unitTexts';
import { Touchable } from '@/ui/buttons/Touchable';
import { Card } from '@/ui/layout/Card';
import { useLayoutAnimation } from '@/ui/motion/useLayoutAnimation';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

const { light_text, primary } = brand.colors;

/** Why the receipts leave out what was bought through an app store. */
function AppStoreNote({ provider }: { provider: 'ios' | 'android' }) {
  const [open, setOpen] = useState(false);
  const animate = useLayoutAnimation();
  const info = strings('receipts.iap_info');
  const readMore = strings('receipts.iap_read_more');
  // The animation is set up before the state changes, because a layout animation applies to the
  // next layout; the other way round, the text could appear without it.
  const toggle = () => {
    animate(300);
    setOpen(!open);
  };
  // The label joins both texts, as the visible line is split into two styles, and aria-expanded
  // tells whether the explanation is open. The explanation stands outside the touchable, so a tap
  // on it does not fold it.
  return (
    <>
      <Touchable label={`${info}, ${readMore}`} aria-expanded={open} hitSlop={8} onPress={toggle} style={styles.note}>
        <Picture name="info" size={16} color={light_text} />
        <Text variant="group" color={light_text} style={styles.info}>
          {info} -{' '}
          <Text variant="groupBold" color={primary}>
            {readMore}
          </Text>
        </Text>
      </Touchable>
      {open ? (
        <Text variant="group" color={light_text}>
          {strings('receipts.iap_read_more_content', { iap_provider: strings(`receipts.iap_provider_${provider}`) })}
        </Text>
      ) : null}
    </>
  );
}

/**
 * Only these three fields are needed, so a payment that is no full ReceiptRecord can be shown as
 * well.
 */
interface Props extends Pick<ReceiptRecord, 'amount' | 'date' | 'name'> {
  children?: ReactNode;
}

/** One payment. */
export function ReceiptCard({ amount, date, name, children }: Props) {
  // If moneyText returns an empty text, the bare amount is shown with its currency, so 99 reads
  // '99 SEK'.
  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <Text variant="h3">{moneyText(amount, 'SEK') || `${amount} SEK`}</Text>
        <Text color={light_text}>{date}</Text>
      </View>
      <Text color={light_text}>{name}</Text>
      {children}
    </Card>
  );
}

export function ReceiptRow({ receipt }: { receipt: ReceiptRecord }) {
  // Searching the two literals, instead of testing the method, narrows the type to what the note's
  // text key needs: 'ios' leads to `receipts.iap_provider_ios`. Any other method finds nothing and
  // gets no note.
  const provider = (['ios', 'android'] as const).find((store) => store === receipt.method);
  return <ReceiptCard {...receipt}>{provider ? <AppStoreNote provider={provider} /> : null}</ReceiptCard>;
}

const styles = StyleSheet.create({
  card: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  note: { marginTop: 4, flexDirection: 'row', alignItems: 'center', gap: 6 },
  info: { flex: 1 },
});
