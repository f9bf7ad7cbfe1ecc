import { isRecord } from '@/lib/records';

/**
 * Whether a query can be read although `errors` came with its data. What a service could not work out is null there, and
 * costs a list only that entry. In place of a whole answer, null does not mean that there is nothing.
 */
export const isAnswered = (data: unknown): boolean =>
  isRecord(data) && Object.values(data).every((answer) => answer !== null);
