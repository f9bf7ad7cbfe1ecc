import { createAction } from '@reduxjs/toolkit';
import type { MessageInboxRecord } from '@/api/inbox/records';
import type { SocialCases } from '../state';

export const MESSAGE_INBOX_LOADED = createAction<{ chats: MessageInboxRecord }>('MESSAGE_INBOX_LOADED');

export function addInboxCases(builder: SocialCases): void {
  builder.addCase(MESSAGE_INBOX_LOADED, (state, { payload }) => {
    state.messageInbox = payload.chats;
  });
}
