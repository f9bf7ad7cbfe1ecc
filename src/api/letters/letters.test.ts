/*
 * Puts the reading, saving and sharing of a letter to the test through the client cache that a
 * screen would watch. Every test opens the demo letter with `openLetter`, and `letter()` then
 * reads afresh what is on show. Two tests keep an `opened` snapshot as the state from before.
 * Writes go either straight through `client.mutate` or through `savePart` and `shareLetter`.
 */
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { demoLetterOrders } from '../../../sandbox/letters/demoIds';
import { client } from '../graphql/chainClient';
import { savePart, shareLetter } from './changes';
import { GET_LETTER, UPDATE_LETTER } from './documents';
import type { LetterRecord } from './records';

const variables = { orderId: demoLetterOrders.running };

/** As a screen holds it, with its own way to ask anew. */
async function openLetter() {
  await signedInStore();
  const shown = client.watchQuery({ query: GET_LETTER, variables, fetchPolicy: 'cache-and-network' });
  // The watched query asks for nothing until something subscribes to it.
  shown.subscribe({});
  const letter = () => shown.getCurrentResult().data?.getLetter as LetterRecord;
  await eventually(() => expect(letter()).toBeTruthy());
  return { letter, refetch: () => shown.refetch() };
}

test('a saved part stays on show, also when an answer from before comes late', async () => {
  const { letter, refetch } = await openLetter();
  const opened = letter();
  // The refetch starts before the save and is answered 400 ms later with the old texts, which must
  // not replace the new `part3`.
  await sandbox.rule({ operation: 'GetLetter', delayMs: 400, body: { data: { getLetter: opened } } });
  const late = refetch();
  const part3 = 'Third & "last"?\n\n100 %';
  await client.mutate({
    mutation: UPDATE_LETTER,
    variables: { letterId: opened.id, input: { ...texts(opened), part3 } },
  });
  await late;
  expect(letter().part3).toBe(part3);
});

test('a part is saved without touching what another device has written meanwhile', async () => {
  const { letter } = await openLetter();
  const opened = letter();
  const input = { ...texts(opened), part1: 'Rewritten' };
  // `no-cache` keeps this answer out of the cache, so the screen goes on showing the old `part1`,
  // as after a write from elsewhere.
  const elsewhere = {
    mutation: UPDATE_LETTER,
    variables: { letterId: opened.id, input },
    fetchPolicy: 'no-cache',
  } as const;
  await client.mutate(elsewhere);
  expect(letter().part1).toBe(opened.part1);
  // `savePart` is handed the outdated `opened`, yet "Rewritten" has to survive.
  expect(await savePart(opened, 'part3', () => 'Third')).toBe('saved');
  await eventually(() => expect(letter()).toMatchObject({ part1: 'Rewritten', part2: opened.part2, part3: 'Third' }));
});

/**
 * Leaves out `id`, `orderId` and `isSent`, which are no part of the input.
 */
const texts = ({ part1, part2, part3, part4 }: LetterRecord) => ({ part1, part2, part3, part4 });

test('a letter is shared once, also when the answer was lost, and a refusal says why', async () => {
  const { letter } = await openLetter();
  expect(await shareLetter(letter())).toEqual({ shared: false, reason: 'Some parts are still empty.' });
  for (const name of ['part3', 'part4'] as const) await savePart(letter(), name, () => name);
  // The answer to the next send is lost, so the first call has no reason to give and the repeat
  // must still end as shared.
  await sandbox.rule({ operation: 'SendLetter', drop: true, afterwards: true });
  expect(await shareLetter(letter())).toEqual({ shared: false });
  expect(await shareLetter(letter())).toEqual({ shared: true });
  await eventually(() => expect(letter().isSent).toBe(true));
});
