/*
 * Loads the friends' feed, a page at a time or as a single item.
 */
import { path } from '../encoding';
import { request } from '../request';
import {
  type ItemId,
  type LastId,
  type StreamItemRecord,
  type StreamPage,
  streamItemShape,
  streamPageShape,
} from './records';

export const GetFriendsFlowService = {
  // Any falsy `lastId` goes out as empty text, so null and undefined both ask for the first page.
  load: (lastId?: LastId) =>
    request<StreamPage>('FRIENDS_STREAM', 'get', path`v5/streamitem`, {
      params: { last_id: lastId || '' },
      shape: streamPageShape,
    }),

  loadOne: (id: ItemId) =>
    request<StreamItemRecord>('FRIENDS_STREAM_ITEM', 'get', path`v5/streamitem/${id}`, {
      shape: streamItemShape,
    }),
};
