import dayjs from 'dayjs';
import { ChatService } from '@/api/inbox/ChatService';
import { tellDisconnected } from '../../alerts';
import { sendOnce } from '../../once/sendOnce';
import type { Thunk } from '../../types';
import { load, save } from '../../work';
import type { HeldUser } from '../user/state';
import { CONVERSATION_LOADED, DELETE_CHAT_MESSAGE_LOADED, SEND_CHAT_MESSAGE_LOADING } from './reducer';

/** Merges a page into the held conversation. With `replace`, the newest page takes its place. */
export const loadConversation = (userId: number, start = 0, replace = false) =>
  load({
    request: ChatService.conversation(userId, start),
    loaded: (page) => CONVERSATION_LOADED({ userId, page, start, replace }),
    tell: tellDisconnected('home.errors.load_conversation'),
  });

/** The message shows at once, as a placeholder. */
export const sendMessage =
  (userId: number, { id, image }: Pick<HeldUser, 'id' | 'image'>, text = '', picture?: string): Thunk<boolean> =>
  async (dispatch, getState) => {
    const createdAt = dayjs().format('YYYY-MM-DD HH:mm:ss');
    const message = { text, createdAt, user: { id, image }, placeholder: true } as const;
    dispatch(SEND_CHAT_MESSAGE_LOADING({ userId, message }));
    // Who sees in the conversation that a message has arrived, and sends the same again, means another one.
    const seen = (getState().home.chatMessages[userId]?.messages ?? []).flatMap(({ id: seenId }) => seenId ?? []);
    const request = sendOnce({
      key: `chat ${userId} ${text} ${picture?.length}`,
      trace: { fields: { message: text }, known: seen },
      look: ChatService.conversation(userId, 0),
      read: ({ result }) => result.messages.filter((sent) => sent.sender?.id === id && !seen.includes(sent.id)),
      save(storedId): ReturnType<typeof ChatService.sendMessage> | object {
        if (storedId) return {};
        return picture ? ChatService.uploadImage(userId, picture, text) : ChatService.sendMessage(userId, text);
      },
    });
    return dispatch(save({ request, tell: tellDisconnected('home.errors.send_message') }));
  };

/** The message goes from the held conversation either way: the reload that follows brings it back after a failure. */
export const deleteMessage =
  (userId: number, messageId: number): Thunk<boolean> =>
  async (dispatch) => {
    const request = ChatService.deleteMessage(messageId);
    const deleted = await dispatch(save({ request, tell: tellDisconnected('home.errors.delete_message') }));
    dispatch(DELETE_CHAT_MESSAGE_LOADED({ userId, messageId }));
    return deleted;
  };
