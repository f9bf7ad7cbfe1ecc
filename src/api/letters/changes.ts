import { config } from '@/config/config';
import { client } from '../graphql/chainClient';
import { GET_LETTER, SEND_LETTER, UPDATE_LETTER } from './documents';
import type { LetterParts, LetterRecord } from './records';

type LetterKey = Pick<LetterRecord, 'id' | 'orderId'>;

async function loadLetter(orderId: number): Promise<LetterRecord | undefined> {
  const { data } = await client.query({ query: GET_LETTER, variables: { orderId }, fetchPolicy: 'network-only' });
  return data?.getLetter;
}

/**
 * Rewrites one part of the letter, and leaves the others as they are. `settle` gets the part as it is stored, and gives
 * the text that is to take its place, or nothing to stop there.
 */
export async function savePart(
  { id, orderId }: LetterKey,
  name: keyof LetterParts,
  settle: (stored: string) => string | undefined,
): Promise<'saved' | 'stopped' | 'failed'> {
  try {
    // The service takes all four. Those on show may be from before the last save, or from before another device's.
    const letter = await loadLetter(orderId);
    if (!letter) return 'failed';
    const { part1, part2, part3, part4 } = letter;
    const text = settle(letter[name] ?? '');
    if (text === undefined) return 'stopped';
    const { data } = await client.mutate({
      mutation: UPDATE_LETTER,
      variables: { letterId: id, input: { part1, part2, part3, part4, [name]: text } },
      update: (cache, reply) => {
        const getLetter = reply.data?.updateLetter;
        if (getLetter) cache.writeQuery({ query: GET_LETTER, variables: { orderId }, data: { getLetter } });
      },
    });
    return data?.updateLetter ? 'saved' : 'failed';
  } catch {
    return 'failed';
  }
}

/** Sends the letter to the edition's reader, once. Resolves to whether it has arrived, or to why it was refused. */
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
