/*
 * Hands the shared receipts page what is particular to the studio: its texts, a loader that
 * dispatches the fetch for a span of dates, and a card that adds the payment state to each
 * receipt. Sending is left to another screen, which gets the chosen period.
 */
import type { StudioReceipt } from '@/api/studio/records';
import { brand } from '@/config/style';
import { ReceiptCard } from '@/features/shop/components/ReceiptRow';
import { ReceiptsPage } from '@/features/shop/components/ReceiptsPage';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch } from '@/store/hooks';
import { loadStudioReceipts } from '@/store/studio/member';
import { Text } from '@/ui/text/Text';

function drawReceipt(receipt: StudioReceipt) {
  // The flag is compared as a text. Only '1' counts as paid; anything else, a missing value
  // included, is drawn as not paid in the error colour.
  const isPaid = receipt.paid === '1';
  return (
    <ReceiptCard {...receipt}>
      <Text variant="h7" color={isPaid ? brand.colors.booking.booked : brand.colors.error}>
        {strings(isPaid ? 'vdl.receipts.paid' : 'vdl.receipts.not_paid')}
      </Text>
    </ReceiptCard>
  );
}

/** What the studio has charged the member. */
export function VdlReceiptsScene() {
  const dispatch = useAppDispatch();
  return (
    <ReceiptsPage
      title={strings('vdl.receipts.title')}
      heading={strings('vdl.receipts.your_receipts')}
      texts="vdl.receipts"
      load={(from, to) => dispatch(loadStudioReceipts(from, to))}
      renderReceipt={drawReceipt}
      onSend={(period) => ReactNavigationActions.vdlSendReceipts(period)}
    />
  );
}
