import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { loadNotifications, loadNumberOfUnreadNotifications, sendPushToken } from './actions';
import { deleteMessage, loadConversation, readConversation, sendMessage } from './chat';

const FRIEND = 5;

test('the inbox pages without doubles, and reading it leaves the unread messages', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(loadNumberOfUnreadNotifications());
  expect(getState().home).toMatchObject({ unreadNotificationsCount: 2, unreadMessagesCount: 1 });

  await dispatch(loadNotifications());
  const { notificationsLastId } = getState().home;
  await Promise.all([1, 2].map(() => dispatch(loadNotifications(notificationsLastId))));
  expect(getState().home.notifications).toHaveLength(20);
  expect(getState().home).toMatchObject({ unreadNotificationsCount: 0, unreadMessagesCount: 1 });

  await dispatch(loadNotifications());
  expect(getState().home.notifications).toHaveLength(10);
});

test('a poll brings what is new, and otherwise changes nothing', async () => {
  const { dispatch, getState } = await signedInStore();
  const chat = () => getState().home.chatMessages[FRIEND];
  const send = (text: string) => dispatch(sendMessage(FRIEND, text));
  for (let number = 1; number <= 12; number += 1) await send(`${number}`);
  await dispatch(loadConversation(FRIEND, 0, true));
  expect(chat()).toMatchObject({ next_start: 10, messages: { length: 10 } });
  await dispatch(loadConversation(FRIEND, 10));

  expect(await send('13 & more')).toBe(true);
  await dispatch(loadConversation(FRIEND));
  expect(chat()?.messages.map(({ text }) => text)).toEqual(['13 & more', ...'12 11 10 9 8 7 6 5 4 3 2 1'.split(' ')]);
  expect(chat()?.next_start).toBeNull();

  const { home, social } = getState();
  await dispatch(readConversation(FRIEND));
  expect(getState().home).toBe(home);
  expect(getState().social).toBe(social);

  expect(await dispatch(deleteMessage(FRIEND, Number(chat()?.messages[0]?.id)))).toBe(true);
  expect(chat()?.messages[0]).toMatchObject({ text: '12', user: { name: 'Alex Berg' } });
});

test('a message shows while it is sent, whatever is loaded meanwhile, and until the next try once it has failed', async () => {
  const { dispatch, getState } = await signedInStore();
  const outgoing = () => getState().social.outgoing[FRIEND]?.map(({ text, status }) => [text, status]);
  await sandbox.rule({ method: 'POST', path: 'conversation', delayMs: 300, status: 500 });
  const sending = dispatch(sendMessage(FRIEND, 'Hi'));
  await dispatch(loadConversation(FRIEND));
  expect(outgoing()).toEqual([['Hi', 'PENDING']]);
  expect(await sending).toBe(false);
  await dispatch(loadConversation(FRIEND));
  expect(outgoing()).toEqual([['Hi', 'FAILED']]);

  await dispatch(sendMessage(FRIEND, 'Hello'));
  await dispatch(loadConversation(FRIEND));
  expect(outgoing()).toEqual([]);
  expect(getState().home.chatMessages[FRIEND]?.messages).toMatchObject([{ text: 'Hello' }]);
});

test('a look that set out before a message was sent does not take it away', async () => {
  const { dispatch, getState, subscribe } = await signedInStore();
  const isShown = () => {
    const { home, social } = getState();
    const messages = [...(social.outgoing[FRIEND] ?? []), ...(home.chatMessages[FRIEND]?.messages ?? [])];
    return messages.some(({ text }) => text === 'Hi');
  };
  const body = { status: 'ok', result: { messages: [], next_start: null, messages_count: 0 } };
  await sandbox.rule({ method: 'GET', path: 'conversation', delayMs: 500, body });
  const look = dispatch(loadConversation(FRIEND));
  const sending = dispatch(sendMessage(FRIEND, 'Hi'));
  const shown: boolean[] = [];
  subscribe(() => void shown.push(isShown()));
  await Promise.all([look, sending]);
  await dispatch(loadConversation(FRIEND));
  expect(shown).not.toContain(false);
  expect(getState().social.outgoing[FRIEND]).toEqual([]);
});

test('a picture without a text, and a push token, arrive unchanged', async () => {
  const { dispatch } = await signedInStore();
  await dispatch(sendMessage(FRIEND, '', { data: 'iVBOR+a/b=', width: 1, height: 1 }));
  await dispatch(sendPushToken('a+b&platform=x%'));
  const [picture, token] = await sandbox.requests('POST .*(conversation|pushtoken)');
  expect(picture).toMatchObject({ status: 200, form: { image_type: 'png', base64_string: 'iVBOR+a/b=' } });
  expect(picture?.query).not.toHaveProperty('message');
  expect(token).toMatchObject({ status: 200, form: { pushtoken: 'a+b&platform=x%', notifications: 'true' } });
});
