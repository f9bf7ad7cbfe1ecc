import { createAction } from '@reduxjs/toolkit';
import type { MessageInboxRecord } from '@/api/inbox/records';
import { addFlagCases, initialState, type SocialCases } from '../state';

export const LOADING_MESSAGE_INBOX = createAction('LOADING_MESSAGE_INBOX');
export const MESSAGE_INBOX_LOADED = createAction<{ chats: MessageInboxRecord }>('MESSAGE_INBOX_LOADED');
export const MESSAGE_INBOX_ERROR = createAction('MESSAGE_INBOX_ERROR');

export function addInboxCases(builder: SocialCases): void {
  addFlagCases(builder, 'loadingMessageInbox', LOADING_MESSAGE_INBOX);
  builder
    .addCase(MESSAGE_INBOX_LOADED, (state, { payload }) => {
      state.messageInbox = payload.chats;
      state.loadingMessageInbox = false;
    })
    .addCase(MESSAGE_INBOX_ERROR, (state) => {
      state.messageInbox = initialState.messageInbox;
      state.loadingMessageInbox = false;
    });
}
