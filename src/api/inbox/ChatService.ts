/*
 * Reads the inbox and conversations, and sends or deletes private messages. Reading and writing a
 * conversation share one address, built from the other person's user id.
 */
import { path } from '../encoding';
import { command, request } from '../request';
import { listOf } from '../shape';
import { type ConversationPage, type MessageInboxRecord, messageInboxShape, messageShape } from './records';

const conversationWith = (userId: number) => path`v3/privatemessage/conversation/${userId}`;

export const ChatService = {
  getMessageInbox: () =>
    request<MessageInboxRecord>('GET_MESSAGE_INBOX', 'get', path`v3/privatemessage/inbox`, {
      shape: messageInboxShape,
    }),

  // `start` is where the page begins; the reply's `next_start` gives the following one, or null.
  conversation: (userId: number, start: number) =>
    request<ConversationPage>('GET_CONVERSATION', 'get', conversationWith(userId), {
      params: { start },
      shape: { messages: listOf(messageShape) },
    }),

  sendMessage: (userId: number, message: string) =>
    command('SEND_CHAT_MESSAGE', 'post', conversationWith(userId), { params: { message } }),

  // Posts to the same address as a plain message, with the picture in the form. An empty caption
  // is left undefined.
  uploadImage: (userId: number, base64_string: string, message?: string) =>
    command('SEND_CHAT_MESSAGE', 'post', conversationWith(userId), {
      params: { message: message || undefined },
      form: { image_type: 'png', base64_string },
      limit: 'upload',
    }),

  // Takes the message's own id, not the user's.
  deleteMessage: (messageId: number) =>
    command('DELETE_CHAT_MESSAGE', 'delete', path`v3/privatemessage/message/${messageId}`),
};
