import dayjs from 'dayjs';
import { ChatService } from '@/api/inbox/ChatService';
import { strings } from '@/i18n/strings';
import type { Thunk } from '../../types';
import { operation } from '../kinds';
import type { HeldUser } from '../user/state';
import { CONVERSATION_LOADED, DELETE_CHAT_MESSAGE_LOADED, SEND_CHAT_MESSAGE_LOADING } from './reducer';

/** Merges a page into the held conversation. With `replace`, the newest page takes its place. */
export const loadConversation = (userId: number, start = 0, replace = false) =>
  operation({
    request: ChatService.conversation(userId, start),
    alert: strings('home.errors.load_conversation'),
    done: ({ result }) => CONVERSATION_LOADED({ userId, page: result, start, replace }),
  });

/** The message shows at once, as a placeholder. */
export const sendMessage =
  (userId: number, { id, image }: Pick<HeldUser, 'id' | 'image'>, text = '', picture?: string): Thunk<boolean> =>
  async (dispatch) => {
    const createdAt = dayjs().format('YYYY-MM-DD HH:mm:ss');
    const message = { text, createdAt, user: { id, image }, placeholder: true } as const;
    dispatch(SEND_CHAT_MESSAGE_LOADING({ userId, message }));
    const request = picture ? ChatService.uploadImage(userId, picture, text) : ChatService.sendMessage(userId, text);
    return !!(await dispatch(operation({ request, alert: strings('home.errors.send_message') })));
  };

/** The message goes from the held conversation either way: the reload that follows brings it back after a failure. */
export const deleteMessage =
  (userId: number, messageId: number): Thunk<boolean> =>
  async (dispatch) => {
    const request = ChatService.deleteMessage(messageId);
    const reply = await dispatch(operation({ request, alert: strings('home.errors.delete_message') }));
    dispatch(DELETE_CHAT_MESSAGE_LOADED({ userId, messageId }));
    return !!reply;
  };
