import { createAction } from '@reduxjs/toolkit';
import type { MessageInboxRecord } from '@/api/inbox/records';
import type { SocialCases } from '../slices/social';
import type { ChatPhoto } from './chat';
import type { ChatMessageRecord, MessageStatus } from './conversation';
import { CONVERSATION_LOADED } from './reducer';

export interface OutgoingMessage extends ChatMessageRecord {
  photo?: ChatPhoto;
}

/** What is written or chosen for a member, and not sent yet. */
interface BegunMessage {
  text: string;
  photo?: ChatPhoto;
}

export const nothingBegun: BegunMessage = { text: '' };

export const initialOutgoingState = {
  messageInbox: { conversations: [] } as MessageInboxRecord,
  /** Messages that the service has not shown yet, newest first, by the other member's id. Never saved: they hold photos. */
  outgoing: {} as Record<number, OutgoingMessage[]>,
  /** The id that each of them had until then, by the one that the service has given it. */
  outgoingIds: {} as Record<number, number>,
  /** By the other member's id. Never saved either. */
  begunMessages: {} as Record<number, BegunMessage>,
};

export const MESSAGE_INBOX_LOADED = createAction<{ chats: MessageInboxRecord }>('MESSAGE_INBOX_LOADED');
export const MESSAGE_BEGUN = createAction<{ userId: number; begun: Partial<BegunMessage> }>('MESSAGE_BEGUN');
export const MESSAGE_SENDING = createAction<{ userId: number; message: OutgoingMessage }>('MESSAGE_SENDING');
export const MESSAGE_SENT = createAction<{ userId: number; id: number; status: MessageStatus }>('MESSAGE_SENT');
export const MESSAGE_GIVEN_UP = createAction<{ userId: number; id: number }>('MESSAGE_GIVEN_UP');

const without = (messages: OutgoingMessage[] = [], ids: number[]) => messages.filter(({ id }) => !ids.includes(id));

export function addOutgoingCases(builder: SocialCases): void {
  builder
    .addCase(MESSAGE_INBOX_LOADED, (state, { payload }) => {
      state.messageInbox = payload.chats;
    })
    .addCase(MESSAGE_BEGUN, ({ begunMessages }, { payload: { userId, begun } }) => {
      begunMessages[userId] = { ...(begunMessages[userId] ?? nothingBegun), ...begun };
    })
    .addCase(MESSAGE_SENDING, ({ outgoing }, { payload: { userId, message } }) => {
      outgoing[userId] = [message, ...without(outgoing[userId], [message.id])];
    })
    .addCase(MESSAGE_SENT, ({ outgoing }, { payload: { userId, id, status } }) => {
      const message = outgoing[userId]?.find((one) => one.id === id);
      if (message) message.status = status;
    })
    .addCase(MESSAGE_GIVEN_UP, ({ outgoing }, { payload: { userId, id } }) => {
      outgoing[userId] = without(outgoing[userId], [id]);
    })
    .addCase(CONVERSATION_LOADED, ({ outgoing, outgoingIds }, { payload: { userId, arrivals } }) => {
      if (arrivals.length === 0) return;
      // The service's own message now stands in the place of each.
      outgoing[userId] = without(
        outgoing[userId],
        arrivals.map(({ id }) => id),
      );
      for (const { id, storedId } of arrivals) if (storedId) outgoingIds[storedId] = id;
    });
}
