import { ChatService } from '@/api/inbox/ChatService';
import { load } from '../../work';
import { MESSAGE_INBOX_LOADED } from './reducer';

export const loadMessageInbox = () =>
  load({ request: ChatService.getMessageInbox(), loaded: (chats) => MESSAGE_INBOX_LOADED({ chats }) });
