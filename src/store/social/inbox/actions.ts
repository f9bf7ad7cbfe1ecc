import { callApi } from '@/api/callApi';
import { ChatService } from '@/api/inbox/ChatService';
import type { Thunk } from '../../types';
import { LOADING_MESSAGE_INBOX, MESSAGE_INBOX_ERROR, MESSAGE_INBOX_LOADED } from './reducer';

export const loadMessageInbox = (): Thunk => async (dispatch) => {
  dispatch(LOADING_MESSAGE_INBOX());
  const { error, payload } = await callApi(dispatch, ChatService.getMessageInbox());
  dispatch(error ? MESSAGE_INBOX_ERROR() : MESSAGE_INBOX_LOADED({ chats: payload.result }));
};
