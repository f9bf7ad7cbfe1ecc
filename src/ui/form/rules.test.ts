/*
 * Runs each rule over texts that it must pass and refuse, then checks which message wins.
 */
import { emailAddress, errorsOf, minLength, numeric, required } from './rules';

const rules = {
  email: emailAddress('failed'),
  trimmedEmail: emailAddress('failed', { trim: true }),
  numeric: numeric('failed'),
  minLength: minLength(5, 'failed'),
};

test.each([
  ['email', ['', 'a.b+c@gym.co.uk', 'åsa@example.se'], ['a@b', 'a@b.', 'a@b.se ', 'a b@c.se', 'a@@b.se']],
  ['trimmedEmail', [' a@b.se '], [' ']],
  ['numeric', ['', '114 55', '72.5'], [' ', '.', '1e3', '12a', '1.2.3']],
  ['minLength', ['', '12345'], ['1234']],
] as const)('%s lets %j pass and refuses %j', (name, passing, refused) => {
  // A rule gives undefined for a text that passes, so the filter keeps just the refused ones, in
  // their order.
  expect([...passing, ...refused].filter((text) => rules[name](text, {}))).toEqual(refused);
});

test('a field gets the message of the first rule that it breaks', () => {
  const both = [numeric('failed'), minLength(5, 'cancel'), required('ok')];
  // The empty `b` gets past `numeric` and `minLength`, so `required` speaks although it stands
  // last.
  expect(errorsOf({ a: 'x', b: '', c: '12345' }, { a: both, b: both, c: both })).toEqual({ a: 'failed', b: 'ok' });
});
