import { createAction } from '@reduxjs/toolkit';
import type { MessageInboxRecord } from '@/api/inbox/records';
import type { SocialCases } from '../slices/social';
import type { ChatMessageRecord, MessageStatus } from './conversation';
import { CONVERSATION_LOADED } from './reducer';

export const initialOutgoingState = {
  messageInbox: { conversations: [] } as MessageInboxRecord,
  /** Messages that the service has not shown yet, newest first, by the other member's id. Never saved: they hold photos. */
  outgoing: {} as Record<number, ChatMessageRecord[]>,
};

export const MESSAGE_INBOX_LOADED = createAction<{ chats: MessageInboxRecord }>('MESSAGE_INBOX_LOADED');
export const MESSAGE_SENDING = createAction<{ userId: number; message: ChatMessageRecord }>('MESSAGE_SENDING');
export const MESSAGE_SENT = createAction<{ userId: number; id: number; status: MessageStatus }>('MESSAGE_SENT');

export function addOutgoingCases(builder: SocialCases): void {
  builder
    .addCase(MESSAGE_INBOX_LOADED, (state, { payload }) => {
      state.messageInbox = payload.chats;
    })
    .addCase(MESSAGE_SENDING, ({ outgoing }, { payload: { userId, message } }) => {
      // What had failed went back into the field, and is in this one.
      const others = outgoing[userId]?.filter(({ status }) => status !== 'FAILED') ?? [];
      outgoing[userId] = [message, ...others];
    })
    .addCase(MESSAGE_SENT, ({ outgoing }, { payload: { userId, id, status } }) => {
      const message = outgoing[userId]?.find((one) => one.id === id);
      if (message) message.status = status;
    })
    .addCase(CONVERSATION_LOADED, ({ outgoing }, { payload: { userId, start, brought } }) => {
      const held = outgoing[userId];
      // The service's own message now stands in the place of each.
      if (start > 0 || !held || brought.length === 0) return;
      outgoing[userId] = held.filter(({ id }) => !brought.includes(id));
    });
}
