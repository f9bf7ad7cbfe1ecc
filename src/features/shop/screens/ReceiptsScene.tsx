/*
 * Fills the shared receipts page with the member's payments: it hands over the texts, a load for a
 * span of dates, the drawing of one row and the way to the sending screen.
 */
import { MARVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch } from '@/store/hooks';
import { loadReceipts } from '@/store/shop/receipts';
import { ReceiptRow } from '../components/ReceiptRow';
import { ReceiptsPage } from '../components/ReceiptsPage';

/** The member's payments to the store. */
export function ReceiptsScene() {
  const dispatch = useAppDispatch();
  // The load gives undefined when the action has no answer, which stays distinct from an empty
  // list of receipts.
  return (
    <ReceiptsPage
      title={strings('receipts.payments')}
      heading={strings('receipts.your_payments')}
      description={isWL(MARVO) ? strings('menu.receipt_description') : undefined}
      texts="receipts"
      load={async (from, to) => (await dispatch(loadReceipts(from, to)))?.receipts}
      renderReceipt={(receipt) => <ReceiptRow receipt={receipt} />}
      onSend={ReactNavigationActions.sendReceipts}
    />
  );
}
