import { config } from '@/config/config';
import { client } from '../graphql/chainClient';
import { GET_LETTER, SEND_LETTER, UPDATE_LETTER } from './documents';
import type { LetterParts, LetterRecord } from './records';

type LetterKey = Pick<LetterRecord, 'id' | 'orderId'>;

async function loadLetter(orderId: number): Promise<LetterRecord | undefined> {
  const { data } = await client.query({ query: GET_LETTER, variables: { orderId }, fetchPolicy: 'network-only' });
  return data?.getLetter;
}

/** Rewrites some parts of the letter, and leaves the others as they are. Ends with whether that worked. */
export async function saveParts({ id, orderId }: LetterKey, written: Partial<LetterParts>): Promise<boolean> {
  try {
    // The service takes all four. Those on show may be from before the last save, or from before another device's.
    const letter = await loadLetter(orderId);
    if (!letter) return false;
    const { part1, part2, part3, part4 } = letter;
    const { data } = await client.mutate({
      mutation: UPDATE_LETTER,
      variables: { letterId: id, input: { part1, part2, part3, part4, ...written } },
      update: (cache, reply) => {
        const getLetter = reply.data?.updateLetter;
        if (getLetter) cache.writeQuery({ query: GET_LETTER, variables: { orderId }, data: { getLetter } });
      },
    });
    return Boolean(data?.updateLetter);
  } catch {
    return false;
  }
}

/** Sends the letter to the edition's reader, once. Ends with whether it has arrived, or with why it was refused. */
export async function shareLetter({ id, orderId }: LetterKey): Promise<{ shared: boolean; reason?: string | null }> {
  try {
    // The answer to an earlier try may have been lost.
    if ((await loadLetter(orderId))?.isSent) return { shared: true };
    const variables = { letterId: id, receiverEmail: config.letterReceiverEmail };
    const { data } = await client.mutate({ mutation: SEND_LETTER, variables });
    if (!data?.sendLetter?.success) return { shared: false, reason: data?.sendLetter?.errorMessage };
  } catch {
    return { shared: false };
  }
  await loadLetter(orderId).catch(() => undefined);
  return { shared: true };
}
