import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { demoLetterOrders } from '../../../sandbox/letters/demoIds';
import { client } from '../graphql/chainClient';
import { saveParts, shareLetter } from './changes';
import { GET_LETTER, LIST_LETTERS } from './documents';

/** As a screen holds it, with its own way to ask anew. */
async function openLetter() {
  await signedInStore();
  const variables = { orderId: demoLetterOrders.running };
  const shown = client.watchQuery({ query: GET_LETTER, variables, fetchPolicy: 'cache-and-network' });
  shown.subscribe({});
  const letter = () => shown.getCurrentResult().data?.getLetter as never;
  await eventually(() => expect(letter()).toBeTruthy());
  return { letter, refetch: () => shown.refetch() };
}

test('parts written in a hurry keep each other, also when an old answer comes late', async () => {
  const { letter, refetch } = await openLetter();
  const opened = letter();
  await sandbox.rule({ operation: 'GetLetter', delayMs: 400, body: { data: { getLetter: opened } } });
  void refetch().catch(() => undefined);

  expect(await saveParts(opened, { part3: 'Third & "last"?\n\n100 %' })).toBe(true);
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(letter()).toMatchObject({ part3: 'Third & "last"?\n\n100 %' });
  expect(await saveParts(opened, { part4: 'Fourth' })).toBe(true);
  const { data } = await client.query({ query: LIST_LETTERS });
  expect(data?.listLetters.find(({ orderId }) => orderId === demoLetterOrders.running)).toMatchObject({
    part1: expect.stringContaining('Dear Alex'),
    part2: expect.stringContaining('Two weeks in'),
    part3: 'Third & "last"?\n\n100 %',
    part4: 'Fourth',
  });
});

test('a letter is shared once, also when the answer was lost, and a refusal says why', async () => {
  const { letter } = await openLetter();
  expect(await shareLetter(letter())).toEqual({ shared: false, reason: 'Some parts are still empty.' });
  await saveParts(letter(), { part3: 'Third', part4: 'Fourth' });
  await sandbox.rule({ operation: 'SendLetter', drop: true, afterwards: true });
  expect(await shareLetter(letter())).toEqual({ shared: false });
  expect(await shareLetter(letter())).toEqual({ shared: true });
  await eventually(() => expect(letter()).toMatchObject({ isSent: true }));
});
