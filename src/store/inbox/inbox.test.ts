/*
 * Runs the inbox and chat thunks of a signed-in store against a sandbox service. Rules on the
 * sandbox delay, fail or replace single answers, to bring about the moments at which a message
 * could be lost, doubled or put out of order. Most chat tests load the conversation first, because
 * without a held one nothing is matched with waiting messages and a delivery begins with a look.
 */
import { reportState } from '@test/appState';
import { phone } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import type { AppStore } from '../store';
import { loadNotifications, loadNumberOfUnreadNotifications, sendPushToken } from './actions';
import { deleteMessage, loadConversation, readConversation, sendAgain, sendMessage } from './chat';

const FRIEND = 5;

test('the inbox pages without doubles, and reading it leaves the unread messages', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(loadNumberOfUnreadNotifications());
  expect(getState().home).toMatchObject({ unreadNotificationsCount: 2, unreadMessagesCount: 1 });

  await dispatch(loadNotifications());
  const { notificationsLastId } = getState().home;
  // Both ask for the page after the same id, as a list scrolled twice would. Its ten notifications
  // must be added once: 10 + 10 = 20.
  await Promise.all([1, 2].map(() => dispatch(loadNotifications(notificationsLastId))));
  expect(getState().home.notifications).toHaveLength(20);
  expect(getState().home).toMatchObject({ unreadNotificationsCount: 0, unreadMessagesCount: 1 });

  // Loading from the start drops the later page, so 20 become 10 again.
  await dispatch(loadNotifications());
  expect(getState().home.notifications).toHaveLength(10);
});

test('a poll brings what is new, and otherwise changes nothing', async () => {
  const { dispatch, getState } = await signedInStore();
  const chat = () => getState().home.chatMessages[FRIEND];
  const send = (text: string) => dispatch(sendMessage(FRIEND, text));
  for (let number = 1; number <= 12; number += 1) await send(`${number}`);
  // Replacing leaves just the newest ten of the twelve, whatever the looks after each message have
  // merged so far.
  await dispatch(loadConversation(FRIEND, 0, true));
  expect(chat()).toMatchObject({ next_start: 10, messages: { length: 10 } });
  await dispatch(loadConversation(FRIEND, 10));

  // The ampersand must survive both the sending and the comparison with what the service stored.
  expect(await send('13 & more')).toBe(true);
  await dispatch(loadConversation(FRIEND));
  expect(chat()?.messages.map(({ text }) => text)).toEqual(['13 & more', ...'12 11 10 9 8 7 6 5 4 3 2 1'.split(' ')]);
  // All older messages are held by now, so the poll must not set this back to 10.
  expect(chat()?.next_start).toBeNull();

  const { home, social } = getState();
  await dispatch(readConversation(FRIEND));
  // `toBe` asks for the very same object. With no news `withMessages` returns what it was given,
  // so `readConversation` starts no further loads and nothing renders again.
  expect(getState().home).toBe(home);
  expect(getState().social).toBe(social);

  expect(await dispatch(deleteMessage(FRIEND, Number(chat()?.messages[0]?.id)))).toBe(true);
  // `deleteMessage` doesn't wait for the look it starts, so the message has to be gone without it.
  expect(chat()?.messages[0]).toMatchObject({ text: '12', user: { name: 'Alex Berg' } });
});

/**
 * Lists what a chat would show, waiting messages before stored ones. One that is in both places
 * appears twice, which is how these tests notice doubles.
 */
const shown = ({ getState }: AppStore) => {
  const { home, social } = getState();
  const messages = [...(social.outgoing[FRIEND] ?? []), ...(home.chatMessages[FRIEND]?.messages ?? [])];
  return messages.map(({ text, status }) => [text, status ?? 'STORED'].join(' '));
};

test('a message shows once while its answer is awaited, and when that is lost', async () => {
  const store = await signedInStore();
  const { dispatch, getState } = store;
  await dispatch(loadConversation(FRIEND));
  // The sender must have the user's own id, since `arrivalsOf` compares it along with the text.
  const sender = { id: getState().home.user.id, name: 'Alex', image: null };
  const page = { messages: [{ id: 900, timestamp: '2026-03-18 09:05:00', sender, message: 'Hi' }], next_start: null };
  await sandbox.rule({ method: 'POST', path: 'conversation', delayMs: 300 });
  const sending = dispatch(sendMessage(FRIEND, 'Hi'));
  // Nothing is awaited before this: the message has to be in the state as soon as it is
  // dispatched.
  expect(shown(store)).toEqual(['Hi PENDING']);
  // The service already shows the message while the answer to its POST is still held back.
  await sandbox.rule({ method: 'GET', path: 'conversation', body: { status: 'ok', result: page } });
  await dispatch(loadConversation(FRIEND));
  expect(shown(store)).toEqual(['Hi STORED']);
  // Ids given by the app are below zero. The map leads from the stored id back to that one.
  expect(getState().social.outgoingIds[900]).toBeLessThan(0);
  await sending;

  await sandbox.rule({ method: 'POST', path: 'conversation', drop: true, afterwards: true });
  // The service has taken the message but its answer is lost, so only the look that follows can
  // tell that it arrived.
  expect(await dispatch(sendMessage(FRIEND, 'See you'))).toBe(true);
  expect(shown(store)).toEqual(['See you STORED', 'Hi STORED']);
  expect(phone.alerts).toEqual([]);
});

test('the same message twice on a slow line is two messages', async () => {
  const store = await signedInStore();
  await store.dispatch(loadConversation(FRIEND));
  await sandbox.rule({ method: 'POST', path: 'conversation', delayMs: 300, times: 2 });
  // Neither waits for the other here. Each stored message may count for one waiting message only,
  // or one of the two would vanish.
  await Promise.all([1, 2].map(() => store.dispatch(sendMessage(FRIEND, 'haha'))));
  await store.dispatch(loadConversation(FRIEND));
  expect(shown(store)).toEqual(['haha STORED', 'haha STORED']);
});

test('a picture and a text arrive in the order in which they were sent', async () => {
  const store = await signedInStore();
  await store.dispatch(loadConversation(FRIEND));
  await sandbox.rule({ method: 'POST', path: 'conversation', delayMs: 300 });
  const picture = store.dispatch(sendMessage(FRIEND, 'The squat', { data: 'iVBOR', width: 1, height: 1 }));
  // The text is sent only once the picture is on its way, and the slow answer then gives it time
  // to overtake.
  await eventually(async () => expect(await sandbox.requests('POST .*conversation')).toHaveLength(1));
  await Promise.all([picture, store.dispatch(sendMessage(FRIEND, 'Is it deep enough?'))]);
  await store.dispatch(loadConversation(FRIEND));
  // Newest first, so the text stands above the picture that was sent before it.
  expect(shown(store)).toEqual(['Is it deep enough? STORED', 'The squat STORED']);
});

test.each([
  ['for half a minute at most', () => jest.advanceTimersByTime(30_000)],
  ['no longer once the app is left', () => reportState('background')],
])('a picture that takes its time holds a text back %s', async (_how, pass) => {
  const store = await signedInStore();
  await store.dispatch(loadConversation(FRIEND));
  await sandbox.rule({ method: 'POST', path: 'conversation', delayMs: 2000 });
  const picture = store.dispatch(sendMessage(FRIEND, 'The squat', { data: 'iVBOR', width: 1, height: 1 }));
  await eventually(async () => expect(await sandbox.requests('POST .*conversation')).toHaveLength(1));
  // The fake clock starts after the picture's request, which needs real time, and before the text,
  // whose waiting time must be set on it.
  jest.useFakeTimers();
  const text = store.dispatch(sendMessage(FRIEND, 'Is it deep enough?'));
  pass();
  // The text's own request needs the real clock again.
  jest.useRealTimers();
  expect(await text).toBe(true);
  // The text is through while the picture still waits for its answer, so it was not held back to
  // the end.
  expect(shown(store)).toContain('The squat PENDING');
  // Keeps the slow request from running on into the next test.
  await picture;
});

test('a message that failed stays until it is sent again, and is then sent once', async () => {
  const store = await signedInStore();
  const { dispatch, getState } = store;
  // Waiting messages are newest first, so the last is the oldest. Of two calls at once, the second
  // finds it PENDING instead of FAILED and ends with false.
  const sendLast = () => dispatch(sendAgain(FRIEND, Number(getState().social.outgoing[FRIEND]?.at(-1)?.id)));
  const posts = async () => (await sandbox.requests('POST .*conversation')).length;
  await dispatch(loadConversation(FRIEND));
  await sandbox.rule({ method: 'POST', path: 'conversation', status: 500 });
  expect(await dispatch(sendMessage(FRIEND, 'OK'))).toBe(false);
  await dispatch(sendMessage(FRIEND, 'OK'));
  await dispatch(loadConversation(FRIEND));
  // The stored message counts for the delivered one, not for its failed twin with the same text.
  expect(shown(store)).toEqual(['OK FAILED', 'OK STORED']);
  // Also when it is pressed twice.
  expect(await Promise.all([sendLast(), sendLast()])).toEqual([true, false]);
  await dispatch(loadConversation(FRIEND));
  expect(shown(store)).toEqual(['OK STORED', 'OK STORED']);

  // Nobody knows whether this one has arrived.
  await sandbox.rule({ method: 'POST', path: 'conversation', drop: true, afterwards: true });
  // One failure is for the look after the lost answer, the other for the look that opens the
  // second try.
  await sandbox.rule({ method: 'GET', path: 'conversation', times: 2, status: 500 });
  await dispatch(sendMessage(FRIEND, 'Hello'));
  const sent = await posts();
  // Without a look nobody can rule out that the message arrived, so it is not sent again.
  expect(await sendLast()).toBe(false);
  expect(shown(store)[0]).toBe('Hello FAILED');
  expect(await sendLast()).toBe(true);
  // This time the look finds the message, which settles it without another POST.
  expect(await posts()).toBe(sent);
  expect(shown(store)).toEqual(['Hello STORED', 'OK STORED', 'OK STORED']);
});

test('a look that set out before a message was sent does not take it away', async () => {
  const store = await signedInStore();
  const { dispatch, getState, subscribe } = store;
  const body = { status: 'ok', result: { messages: [], next_start: null, messages_count: 0 } };
  // This late, empty answer stands for the conversation as it was before the message.
  await sandbox.rule({ method: 'GET', path: 'conversation', delayMs: 500, body });
  const look = dispatch(loadConversation(FRIEND));
  const sending = dispatch(sendMessage(FRIEND, 'Hi'));
  const counts: number[] = [];
  // Notes the number of shown messages at every change, so that even a short disappearance leaves
  // a 0 in the list.
  subscribe(() => void counts.push(shown(store).length));
  await Promise.all([look, sending]);
  await dispatch(loadConversation(FRIEND));
  expect(counts).not.toContain(0);
  // The last look set out after the delivery, so it may clear the waiting message.
  expect(getState().social.outgoing[FRIEND]).toEqual([]);
});

test('a picture without a text, and a push token, arrive unchanged', async () => {
  const { dispatch } = await signedInStore();
  // Unescaped, the plus sign would reach a form as a space. The token below adds `&` and `%`,
  // which would split or spoil it.
  await dispatch(sendMessage(FRIEND, '', { data: 'iVBOR+a/b=', width: 1, height: 1 }));
  await dispatch(sendPushToken('a+b&platform=x%'));
  const [picture, token] = await sandbox.requests('POST .*(conversation|pushtoken)');
  expect(picture).toMatchObject({ status: 200, form: { image_type: 'png', base64_string: 'iVBOR+a/b=' } });
  expect(picture?.query).not.toHaveProperty('message');
  expect(token).toMatchObject({ status: 200, form: { pushtoken: 'a+b&platform=x%', notifications: 'true' } });
});
