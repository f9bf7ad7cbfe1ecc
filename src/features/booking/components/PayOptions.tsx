/*
 * Turns value cards and payment methods into `PayOption` rows. `methodsIn` reduces the gym's
 * methods to at most one id for Swish and one for cards, and `MethodOptions` takes those ids and
 * draws a row for each that is defined. The selection itself stays with the caller.
 */
import type { CustomerValuecard, PaymentMethod } from '@/api/booking/purchaseRecords';
import type { ImageName } from '@/config/style';
import { strings } from '@/i18n/strings';
import { countText, moneyText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import { PayOption } from './PayOption';

/**
 * A type that is not listed gives undefined, and the option is then drawn without an icon.
 */
const cardIcons: Partial<Record<string, ImageName>> = { UNIT: 'booking_ticket', AMOUNT: 'booking_giftcard' };

function linesOf({ type, unitsLeft, amountLeft, validUntil }: CustomerValuecard): string[] {
  // Both texts are made, and the card's type picks one. Any other type falls back to '', which
  // `PayOption` leaves out.
  const left = {
    UNIT: countText('booking.x_uses_left', unitsLeft),
    AMOUNT: joinTexts([moneyText(amountLeft), strings('vdl.booking.money_left')], ' '),
  };
  return [left[type] ?? '', joinTexts([strings('vdl.booking.valid_until'), validUntil], ' ')];
}

interface CardProps {
  card: CustomerValuecard;
  reserved: boolean;
  onPress: () => void;
}

export const ValuecardOption = ({ card, reserved, onPress }: CardProps) => (
  <PayOption
    icon={cardIcons[card.type]}
    title={card.valueCardProduct.name}
    lines={linesOf(card)}
    chosen={reserved}
    onPress={onPress}
  />
);

/** What the gym takes, by the id that its booking system has for it. */
export function methodsIn(methods: readonly PaymentMethod[]) {
  // The last match wins, and debit and credit share one entry: with CARD_DEBIT as 3 followed by
  // CARD_CREDIT as 7, `card` is 7. A kind that the gym lacks is undefined.
  return {
    swish: methods.findLast(({ type }) => type === 'SWISH')?.id,
    card: methods.findLast(({ type }) => type === 'CARD_DEBIT' || type === 'CARD_CREDIT')?.id,
  };
}

interface MethodProps {
  swish?: number;
  card?: number;
  method: number;
  /** 0 for none. */
  onChoose: (method: number) => void;
}

/**
 * Pressing Swish while it is chosen sends 0 and so deselects it; pressing the card row sends the
 * card's id each time.
 */
export const MethodOptions = ({ swish, card, method, onChoose }: MethodProps) => (
  <>
    {swish === undefined ? null : (
      <PayOption
        icon="booking_swish"
        title={strings('vdl.booking.pay_with_swish')}
        chosen={method === swish}
        onPress={() => onChoose(method === swish ? 0 : swish)}
      />
    )}
    {card === undefined ? null : (
      <PayOption
        icon="booking_creditcard"
        title={strings('vdl.booking.pay_with_card')}
        chosen={method === card}
        onPress={() => onChoose(card)}
      />
    )}
  </>
);
