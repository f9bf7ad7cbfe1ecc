import dayjs from 'dayjs';
import { ChatService } from '@/api/inbox/ChatService';
import type { ConversationPage } from '@/api/inbox/records';
import type { Size } from '@/lib/photoFit';
import { tellDisconnected } from '../dialogs';
import { sendOnce } from '../once/sendOnce';
import { deletion } from '../sending';
import type { Thunk } from '../types';
import { load, save } from '../work';
import { loadPrograms } from '../workouts/hub/actions';
import { loadNumberOfUnreadNotifications } from './actions';
import type { ChatPicture } from './conversation';
import { MESSAGE_SENDING, MESSAGE_SENT } from './outgoing';
import { CONVERSATION_LOADED, DELETE_CHAT_MESSAGE_LOADED } from './reducer';

/** Merges a page into the held conversation. With `replace`, the newest page takes its place. */
export const loadConversation =
  (userId: number, start = 0, replace = false): Thunk<ConversationPage | undefined> =>
  (dispatch, getState) => {
    // A look that set out before a message was delivered may not bring it.
    const brought = (getState().social.outgoing[userId] ?? [])
      .filter(({ status }) => status === 'DELIVERED')
      .map(({ id }) => id);
    return dispatch(
      load({
        request: ChatService.conversation(userId, start),
        // What set out earlier may lack the newest messages, which would pass for deleted.
        place: ['conversation', userId, start],
        loaded: (page) => CONVERSATION_LOADED({ userId, page, start, replace, brought }),
      }),
    );
  };

/** Loads the newest page, and what reading its news has changed. Tells whether it arrived. */
export const readConversation =
  (userId: number, replace = false): Thunk<boolean> =>
  async (dispatch, getState) => {
    const held = getState().home.chatMessages[userId];
    const page = await dispatch(loadConversation(userId, 0, replace));
    if (getState().home.chatMessages[userId] !== held) {
      void dispatch(loadNumberOfUnreadNotifications());
      void dispatch(loadPrograms(0));
    }
    return !!page;
  };

/** A JPEG as base64. */
export interface ChatPhoto extends Size {
  data: string;
}

function asPicture({ data, ...size }: ChatPhoto): ChatPicture {
  const url = `data:image/jpeg;base64,${data}`;
  return { smallUrl: url, mediumUrl: url, largeUrl: url, ...size };
}

let lastOwnId = 0;

/** The message shows at once, and until the conversation is loaded with the service's own in its place. */
export const sendMessage =
  (userId: number, text: string, photo?: ChatPhoto): Thunk<boolean> =>
  async (dispatch, getState) => {
    const { id: myId } = getState().home.user;
    lastOwnId -= 1;
    const id = lastOwnId;
    const createdAt = dayjs().format('YYYY-MM-DD HH:mm:ss');
    const images = photo && [asPicture(photo)];
    dispatch(
      MESSAGE_SENDING({ userId, message: { id, text, createdAt, images, user: { id: myId }, status: 'PENDING' } }),
    );

    // Who sees in the conversation that a message has arrived, and sends the same again, means another one.
    const seen = (getState().home.chatMessages[userId]?.messages ?? []).map((message) => message.id);
    const request = sendOnce({
      key: `chat ${userId} ${text} ${photo?.data.length}`,
      trace: { fields: { message: text }, known: seen },
      look: ChatService.conversation(userId, 0),
      read: ({ result }) => result.messages.filter((sent) => sent.sender?.id === myId && !seen.includes(sent.id)),
      save(storedId): ReturnType<typeof ChatService.sendMessage> | object {
        if (storedId) return {};
        return photo ? ChatService.uploadImage(userId, photo.data, text) : ChatService.sendMessage(userId, text);
      },
    });
    const sent = await dispatch(save({ request, tell: tellDisconnected('home.errors.send_message') }));
    dispatch(MESSAGE_SENT({ userId, id, status: sent ? 'DELIVERED' : 'FAILED' }));
    if (sent) void dispatch(loadConversation(userId));
    return sent;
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
