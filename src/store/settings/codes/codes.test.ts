/*
 * Follows a code from the field to the request, the reload and the alert, with the sandbox
 * answering for the server. Redeeming, lost answers and developer codes run through a signed-in
 * store, while the wording of answers is checked by calling the two text functions directly.
 */
import { phone, pressAlertButton } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { sendCode } from './actions';
import { handleCodeResultError, handleCodeResultSuccess, handleSendCode } from './handleCode';

test('a code arrives as typed, and what it may add is reloaded only when it is redeemed', async () => {
  const { dispatch } = await signedInStore();
  const onDone = jest.fn();

  // Sent without encoding, this text would put `code` into the form twice, the second time as
  // STUDIO. In the next one, the & would cut the code short and the + would arrive as a space.
  await dispatch(handleSendCode('a=1&code=STUDIO', onDone));
  // The call has a single argument, as `handleSendCode` does not pass on the `ok` of `sendCode`.
  expect(onDone.mock.calls).toEqual([[expect.objectContaining({ status: 404 })]]);
  expect(await sandbox.requests('inventory/product')).toEqual([]);

  await dispatch(handleSendCode('Run&Lift+10%', onDone));
  expect(onDone).toHaveBeenLastCalledWith(expect.objectContaining({ result: expect.anything() }));
  const sent = await sandbox.requests('me/code');
  expect(sent.map(({ form }) => form)).toEqual([{ code: 'a=1&code=STUDIO' }, { code: 'Run&Lift+10%' }]);
  // The reload is started without being awaited, so its request may come after the dispatch has
  // ended.
  await eventually(async () => expect(await sandbox.requests('inventory/product')).toHaveLength(1));
});

test.each(['STUDIO', 'EXPIRED'])(
  'after a lost answer, a refused code is called neither redeemed nor failed: %s',
  async (code) => {
    const { dispatch } = await signedInStore();
    const onDone = jest.fn();
    await sandbox.rule({ path: 'me/code', drop: true, afterwards: true });
    for (let tries = 0; tries < 3; tries += 1) await dispatch(sendCode(code, onDone));
    // The first try gets no answer. The second finds the trace of the first and a refusal for a
    // used code, so it counts as unsure. The third is reported as a plain refusal again.
    expect(onDone.mock.calls).toEqual([
      [expect.anything(), false],
      [{ internal: true }, false],
      [expect.objectContaining({ status: 400 }), false],
    ]);
    // Just the unsure try shows an alert of its own; `sendCode` leaves the other two to the
    // caller.
    expect(phone.alerts).toMatchObject([
      { title: code, message: expect.stringContaining('If your first try went through') },
    ]);
  },
);

// The last column counts the calls of `onDone`: 1 for a code with `tellsField`, 0 for one without.
test.each([
  ['PLUMBOR', { codepush: { staging: true } }, 1],
  ['tumbrek', { auth: { experimentalFeatures: true } }, 1],
  ['qorvu_mindlex', { auth: { fendraStagingAPI: true } }, 0],
  ['snerplovax', { auth: { pelnoDebug: true } }, 0],
])('the developer code %s switches after OK, and is never sent', async (code, switched, calls) => {
  const store = await signedInStore();
  const onDone = jest.fn();
  await store.dispatch(handleSendCode(code, onDone));
  // The dispatch ends while the alert is still open, so nothing may have switched yet.
  expect(store.getState()).not.toMatchObject(switched);
  pressAlertButton();
  expect(store.getState()).toMatchObject(switched);
  expect(onDone).toHaveBeenCalledTimes(calls);
  expect(await sandbox.requests('me/code')).toEqual([]);
});

test.each([
  [{ type: 'shop_code', name: 'Lakeside channel access code 7' }, 'You are connected to the channel Lakeside '],
  [{ type: 'shop_code', name: 'Spring' }, 'Campaign code registered'],
  [{ type: 'company_challenge_team', name: 'Owls' }, 'You have been connected to the team  Owls'],
  [{ type: 'challenge', name: 'Owls' }, 'You have been connected to the challenge'],
  [{ type: 'shop_code' }, 'The code has been added to your account'],
  [undefined, 'The code has been added to your account'],
])('%j is announced as "%s"', (connection, text) => {
  expect(handleCodeResultSuccess(connection)).toBe(text);
  // The returned text keeps the space that stood before the channel suffix, as in "Lakeside ", but
  // the alert shows it trimmed.
  expect(phone.alerts).toMatchObject([{ message: text.trim() }]);
});

// In the first row the inner code 2044 wins over the outer 400. Without any code, the general
// reason is used.
test.each([
  [{ error: { code: 2044 }, code: 400 }, /^X - There is no such code/],
  [{ code: 400 }, /^X - The code has been used/],
  [{}, /^X - Failed to register code$/],
])('the refusal %j reads %s', (serverError, text) => {
  handleCodeResultError('X', serverError);
  expect(phone.alerts[0]?.message).toMatch(text);
});
