import type { Day } from '@/lib/days';
import { path } from '../encoding';
import { command, request } from '../request';
import { listOf, maybe, type Shape } from '../shape';

/** One payment. The app stores send receipts of their own for what was bought there. */
export interface ReceiptRecord {
  amount: number | string;
  date: string;
  name: string;
  /** "ios" and "android" are the app stores. */
  method?: string;
}

const receiptShape: Shape<ReceiptRecord> = { amount: 'id', name: maybe('text', ''), method: maybe('text') };

export const ReceiptsService = {
  receipts: (start_date: Day, end_date: Day) =>
    request<{ receipts: ReceiptRecord[] }>('RECEIPTS', 'get', path`v4/receipt`, {
      params: { start_date, end_date },
      shape: { receipts: listOf(receiptShape) },
    }),

  /** To the member's own address. `ssn` is their personal number, if they want it on the receipts. */
  sendReceipts: (start_date: Day, end_date: Day, ssn: string | null) =>
    command('SEND_RECEIPTS', 'post', path`v4/receipt/send`, { params: { start_date, end_date, ssn } }),
};
