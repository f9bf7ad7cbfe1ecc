import dayjs from 'dayjs';
import { ChatService } from '@/api/inbox/ChatService';
import type { ConversationPage } from '@/api/inbox/records';
import { inSession, onSessionEnd, pause } from '@/api/session';
import type { Size } from '@/lib/photoFit';
import { onAppStateChange } from '@/platform/appState';
import { tellDisconnected } from '../dialogs';
import { deletion } from '../sending';
import type { RootState, SyncThunk, Thunk } from '../types';
import { loadOne, save } from '../work';
import { loadPrograms } from '../workouts/hub/actions';
import { loadNumberOfUnreadNotifications } from './actions';
import { arrivalsOf, type ChatPicture } from './conversation';
import { MESSAGE_BEGUN, MESSAGE_SENDING, MESSAGE_SENT, type OutgoingMessage } from './outgoing';
import { CONVERSATION_LOADED, DELETE_CHAT_MESSAGE_LOADED } from './reducer';

const outgoingTo = (userId: number, { social }: RootState) => social.outgoing[userId] ?? [];

const arrivalsAt = (userId: number, page: ConversationPage, state: RootState) =>
  arrivalsOf(outgoingTo(userId, state), page, state.home.chatMessages[userId]);

/** Merges a page into the held conversation. With `replace`, the newest page takes its place. */
export const loadConversation =
  (userId: number, start = 0, replace = false): Thunk<ConversationPage | null | undefined> =>
  (dispatch, getState) => {
    // A look that set out before a message was delivered may not bring it.
    const delivered = outgoingTo(userId, getState()).flatMap(({ id, status }) =>
      status === 'DELIVERED' ? { id } : [],
    );
    return dispatch(
      loadOne({
        request: ChatService.conversation(userId, start),
        // What set out earlier may lack the newest messages, which would pass for deleted.
        place: ['conversation', userId, start],
        loaded(page) {
          const arrivals = start > 0 ? [] : [...delivered, ...arrivalsAt(userId, page, getState())];
          return CONVERSATION_LOADED({ userId, page, start, replace, arrivals });
        },
      }),
    );
  };

/** Loads the newest page, and what reading its news has changed. Tells whether it arrived: null when it is gone. */
export const readConversation =
  (userId: number, replace = false): Thunk<boolean | null> =>
  async (dispatch, getState) => {
    const held = getState().home.chatMessages[userId];
    const page = await dispatch(loadConversation(userId, 0, replace));
    if (getState().home.chatMessages[userId] !== held) {
      void dispatch(loadNumberOfUnreadNotifications());
      void dispatch(loadPrograms(0));
    }
    return page === null ? null : !!page;
  };

/** A JPEG as base64. */
export interface ChatPhoto extends Size {
  data: string;
}

function asPicture({ data, ...size }: ChatPhoto): ChatPicture {
  const url = `data:image/jpeg;base64,${data}`;
  return { smallUrl: url, mediumUrl: url, largeUrl: url, ...size };
}

/** How long a message without an answer may wait for the look that can find it. */
const LOOK_MS = 5000;

/** Tells whether the message has arrived, also when the answer to it was lost. */
const deliver =
  (userId: number, { id, text, photo }: OutgoingMessage, isSecondTry: boolean): Thunk<boolean> =>
  async (dispatch, getState) => {
    const isHeld = userId in getState().home.chatMessages;
    /** Nothing when the conversation could not be looked at. */
    async function look(): Promise<boolean | undefined> {
      const page = await dispatch(loadConversation(userId));
      if (!page) return undefined;
      const isId = (one: { id: number }) => one.id === id;
      return !outgoingTo(userId, getState()).some(isId) || arrivalsAt(userId, page, getState()).some(isId);
    }

    const hasArrived = isSecondTry || !isHeld ? await look() : false;
    if (hasArrived) return true;
    // Whoever cannot look must not send again, and on a dead line the message would only take as long once more.
    if (hasArrived === undefined) return false;
    const request = photo ? ChatService.uploadImage(userId, photo.data, text) : ChatService.sendMessage(userId, text);
    // What a slower look finds still takes the place of the message.
    return (await dispatch(save({ request, tell: null }))) || !!(await Promise.race([look(), pause(LOOK_MS)]));
  };

/** How long a message waits for the one before it. A picture may take minutes to fail, and the app be closed by then. */
const TURN_MS = 30_000;

/** A phone may end an app that is left, and with it what still waits. */
const appIsLeft = () =>
  new Promise<void>((resolve) => {
    const stop = onAppStateChange((state) => {
      if (state !== 'background') return;
      stop();
      resolve();
    });
  });

/** The last delivery to each member: a text must not overtake the picture that was sent before it. */
const deliveries = new Map<number, Promise<boolean>>();

onSessionEnd(() => deliveries.clear());

const deliverInTurn =
  (userId: number, message: OutgoingMessage, isSecondTry: boolean): Thunk<boolean> =>
  (dispatch) => {
    const start = () => dispatch(deliver(userId, message, isSecondTry));
    const earlier = deliveries.get(userId);
    const turn = earlier && Promise.race([earlier, pause(TURN_MS), inSession(appIsLeft())]);
    const delivery = turn ? turn.then(start, start) : start();
    deliveries.set(userId, delivery);
    const end = () => deliveries.get(userId) === delivery && deliveries.delete(userId);
    delivery.then(end, end);
    return delivery;
  };

/** The message shows at once, and until a look at the conversation brings the service's own in its place. */
const showAndDeliver =
  (userId: number, message: OutgoingMessage, isSecondTry = false): Thunk<boolean> =>
  async (dispatch) => {
    const createdAt = dayjs().format('YYYY-MM-DD HH:mm:ss');
    dispatch(MESSAGE_SENDING({ userId, message: { ...message, createdAt, status: 'PENDING' } }));
    const sent = await dispatch(deliverInTurn(userId, message, isSecondTry));
    dispatch(MESSAGE_SENT({ userId, id: message.id, status: sent ? 'DELIVERED' : 'FAILED' }));
    if (sent) void dispatch(loadConversation(userId));
    else tellDisconnected('home.errors.send_message')();
    return sent;
  };

/** Keeps what isn't sent yet. After a sign-out, the phone may still correct the last word of a page that closes. */
export const beginMessage =
  (userId: number, begun: { text?: string; photo?: ChatPhoto }): SyncThunk =>
  (dispatch, getState) => {
    if (getState().auth.isLoggedIn) dispatch(MESSAGE_BEGUN({ userId, begun }));
  };

let lastOwnId = 0;

export const sendMessage =
  (userId: number, text: string, photo?: ChatPhoto): Thunk<boolean> =>
  (dispatch, getState) => {
    lastOwnId -= 1;
    const user = { id: getState().home.user.id };
    const images = photo && [asPicture(photo)];
    return dispatch(showAndDeliver(userId, { id: lastOwnId, text, photo, images, user, createdAt: '' }));
  };

/** For a message that has failed, which stays until it is sent or given up. */
export const sendAgain =
  (userId: number, id: number): Thunk<boolean> =>
  async (dispatch, getState) => {
    const message = outgoingTo(userId, getState()).find((one) => one.id === id && one.status === 'FAILED');
    return !!message && dispatch(showAndDeliver(userId, message, true));
  };

export const deleteMessage = (userId: number, messageId: number) =>
  save({
    request: deletion(ChatService.deleteMessage(messageId)),
    saved: () => (dispatch) => {
      dispatch(DELETE_CHAT_MESSAGE_LOADED({ userId, messageId }));
      void dispatch(loadConversation(userId, 0, true));
    },
    tell: tellDisconnected('home.errors.delete_message'),
  });
