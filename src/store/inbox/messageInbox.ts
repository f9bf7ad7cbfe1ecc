/*
 * Fetches the overview of conversations and puts it in the state as `messageInbox`.
 */
import { ChatService } from '@/api/inbox/ChatService';
import { load } from '../work';
import { MESSAGE_INBOX_LOADED } from './outgoing';

export const loadMessageInbox = () =>
  load({ request: ChatService.getMessageInbox(), loaded: (chats) => MESSAGE_INBOX_LOADED({ chats }) });
