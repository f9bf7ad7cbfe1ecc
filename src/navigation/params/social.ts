import { type Id, type InModal, route, type TabStart, type WithTopTabs } from '../route';

interface CommentsParams extends InModal {
  id: Id;
  parentType?: string;
  item?: object;
  comments?: readonly object[];
  user?: object;
  userId?: Id;
  callerName?: string;
  getItemLinkTitle?(item: object): string | undefined;
  onItemPressed?(item: object): void;
  onUploadComment?: () => void;
  onDeleteComment?: () => void;
}

export const socialRoutes = {
  /** Also the first screen of the discover tab. */
  socialStart: route<(TabStart & WithTopTabs) | undefined>(),
  friend: route<InModal & { userId: Id }>(),
  friends: route<{ isStandAlone?: boolean } | undefined>(),
  comments: route<CommentsParams>(),
  boosts: route<{ boosts: readonly object[] }>(),
  stream_item: route<InModal & { id: Id }>(),
};
