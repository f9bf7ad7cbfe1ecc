/*
 * Asks for the private message inbox, whose shape names `conversations` as a list.
 */
import { path } from '../encoding';
import { request } from '../request';
import type { MessageInboxRecord } from './groupRecords';

export const InboxService = {
  getMessageInbox: () =>
    request<MessageInboxRecord>('GET_MESSAGE_INBOX', 'get', path`v3/privatemessage/inbox`, {
      shape: { conversations: 'list' },
    }),
};
