import type { RequestDescriptor } from '@/api/request';
import { sendOnce } from './sendOnce';

interface Joining<Reply> {
  /** What is joined, as in "group 7". */
  key: string;
  /** What shows whether the member belongs to it. */
  look: RequestDescriptor<{ result: Reply }>;
  hasJoined: (reply: Reply) => boolean | undefined;
  join: RequestDescriptor<{ result?: unknown }>;
}

/** Joins something, but not again when only the answer to an earlier try was lost. */
export const joinOnce = <Reply>({ key, look, hasJoined, join }: Joining<Reply>) =>
  sendOnce({
    key: `join ${key}`,
    trace: { fields: {}, known: [] },
    look,
    read: ({ result }) => (hasJoined(result) ? [{ id: 1 }] : []),
    save: (isMember): typeof join | object => (isMember ? {} : join),
  });
