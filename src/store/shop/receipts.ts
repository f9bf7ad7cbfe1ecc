/*
 * Loads the receipts of a period or has them sent, each with its own message on failure. Neither
 * names an action for the reply, so callers use the result.
 */
import { ReceiptsService } from '@/api/shop/ReceiptsService';
import type { Day } from '@/lib/days';
import { tellFailed } from '../dialogs';
import { load, save } from '../work';

export const loadReceipts = (from: Day, to: Day) =>
  load({ request: ReceiptsService.receipts(from, to), tell: tellFailed('vdl.errors.load_receipts') });

export const sendReceipts = (from: Day, to: Day, personalNumber: string | null) =>
  save({
    request: ReceiptsService.sendReceipts(from, to, personalNumber),
    tell: tellFailed('vdl.errors.send_receipts'),
  });
