import { onSessionEnd } from '@/api/session';
import { strings } from '@/i18n/strings';
import { confirm } from '../dialogs';

/**
 * What a card's page has called paid, though the service may hear of it later: `product 5`, `program 5`. It isn't saved:
 * should the service never hear of it, a restart is the way out.
 */
export const paidPages = new Set<string>();

/** The same of pages that the member has used and left, of which nobody knows yet how they ended. */
export const usedPages = new Set<string>();

onSessionEnd(() => {
  paidPages.clear();
  usedPages.clear();
});

export const wantsToPayAgain = (title: string): Promise<boolean> =>
  confirm(title, strings('shop.pay_again'), { yes: strings('home.active_program.pay_now') });
