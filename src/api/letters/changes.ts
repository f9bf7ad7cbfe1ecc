import { config } from '@/config/config';
import { client } from '../graphql/chainClient';
import { GET_LETTER, SEND_LETTER, UPDATE_LETTER } from './documents';
import type { LetterParts, LetterRecord } from './records';

/** Rewrites some parts of the letter, and keeps the others as they were saved last. Ends with whether that worked. */
export async function saveParts(
  { id, orderId, ...opened }: LetterRecord,
  written: Partial<LetterParts>,
): Promise<boolean> {
  const shown = { query: GET_LETTER, variables: { orderId } };
  const { part1, part2, part3, part4 } = client.readQuery(shown)?.getLetter ?? opened;
  const reply = await client
    .mutate({
      mutation: UPDATE_LETTER,
      variables: { letterId: id, input: { part1, part2, part3, part4, ...written } },
      update: (cache, { data }) => {
        if (data?.updateLetter) cache.writeQuery({ ...shown, data: { getLetter: data.updateLetter } });
      },
    })
    .catch(() => undefined);
  return Boolean(reply?.data?.updateLetter);
}

/** Sends the letter to the edition's reader, once. Ends with whether it has arrived, or with why it was refused. */
export async function shareLetter({ id, orderId }: LetterRecord): Promise<{ shared: boolean; reason?: string | null }> {
  const load = async () => {
    const answer = await client.query({ query: GET_LETTER, variables: { orderId }, fetchPolicy: 'network-only' });
    return answer.data?.getLetter;
  };
  try {
    // The answer to an earlier try may have been lost.
    if ((await load())?.isSent) return { shared: true };
    const variables = { letterId: id, receiverEmail: config.letterReceiverEmail };
    const { success, errorMessage } =
      (await client.mutate({ mutation: SEND_LETTER, variables })).data?.sendLetter ?? {};
    if (!success) return { shared: false, reason: errorMessage };
  } catch {
    return { shared: false };
  }
  await load().catch(() => undefined);
  return { shared: true };
}
