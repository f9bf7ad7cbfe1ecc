import { path } from '../encoding';
import { request } from '../request';
import type { ItemId, LastId, StreamItemRecord, StreamPage } from './records';

export const GetFriendsFlowService = {
  load: (lastId?: LastId) =>
    request<StreamPage>('FRIENDS_STREAM', 'get', path`v5/streamitem`, {
      params: { last_id: lastId || '' },
      shape: { items: 'list' },
    }),

  loadOne: (id: ItemId) =>
    request<StreamItemRecord>('FRIENDS_STREAM_ITEM', 'get', path`v5/streamitem/${id}`, {
      shape: { id: 'present', user: 'record', object: 'record' },
    }),
};
