import { onSessionEnd } from '@/api/session';

/**
 * What a card's page has called paid, though the service may hear of it later: `product 5`, `program 5`. It isn't saved:
 * should the service never hear of it, a restart is the way out.
 */
export const paidPages = new Set<string>();
onSessionEnd(() => paidPages.clear());
