import type { NotificationRecord } from '@/api/inbox/records';
import { hasChainBookings } from '@/config/hasChainBookings';
import { displayName } from '@/features/common/displayName';
import { shownName } from '@/i18n/shownName';
import { numberOf } from '@/lib/numbers';
import { textOf } from '@/lib/text';
import { AppNavigation, navigationRef } from '@/navigation/AppNavigation';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { RouteParams } from '@/navigation/types';
import { focusedNavigators } from '@/navigation/visibleNavigators';

const { openTarget } = AppNavigation;

const workout = (id: number) => ({ type: 'workout', data: { id } }) as const;

const CALLER = 'notificationManagerComments';

/** The comments name the workout that they belong to, and lead to it. */
const commentsOnWorkout = (id: number): RouteParams['comments'] => ({
  callerName: CALLER,
  id,
  parentType: 'workout',
  getItemLinkTitle: ({ activity }) => activity && shownName(activity),
  onItemPressed: (_item, caller) =>
    caller === CALLER
      ? openTarget('notation', { notation: workout(id), callerName: 'commentsScene' })
      : ReactNavigationActions.pop(),
});

/** Of feed items, only a post has somewhere to lead to: its group. */
const commentsInFeed = (id: number): RouteParams['comments'] => ({
  id,
  parentType: 'stream_comment',
  getItemLinkTitle: ({ type, groupName }) => (type === 'group_post' ? groupName : undefined),
  onItemPressed: ({ type, groupId }) =>
    type === 'group_post' && groupId && openTarget('group', { group: { id: groupId } }),
});

type Opener = (id: number, type: string, record?: NotificationRecord) => void;

const openProgram: Opener = (id) => openTarget('active_program', { id });
const openItem: Opener = (id) => openTarget('stream_item', { id });
const openGroup: Opener = (id) => openTarget('group', { group: { id } });

/** By the kind of the target. */
const openers: Partial<Record<string, Opener>> = {
  workout: (id, type) =>
    ['diary_comment', 'diary_comment_reply'].includes(type)
      ? openTarget('comments', commentsOnWorkout(id))
      : openTarget('notation', { notation: workout(id), callerName: 'notificationManager' }),
  imagenotation: (id) => openTarget('notation', { notation: { type: 'image', data: { id } } }),
  challenge: (id) => openTarget('challengeDetails', { challengeId: id }),
  user: (id) => openTarget('friend', { userId: id }),
  coachproduct: openProgram,
  coachinstruction: openProgram,
  streamitem: openItem,
  stream_pepp: openItem,
  stream_comment: (id) => openTarget('comments', commentsInFeed(id)),
  socialgroup_invite: openGroup,
  socialgroup_message: openGroup,
  privatemessage: (id, _type, record) =>
    openTarget('chat', { userId: id, recipientName: record && displayName(record.sender) }),
  copy_request: (id, _type, record) => openTarget('accept_workout', { id, title: textOf(record?.string) }),
  workout_template: (id) => openTarget('workout', { templateId: id }),
};

/** Tabs at a page's top are a navigator of the same type. */
const isTabBarCovered = () =>
  navigationRef.isReady() &&
  !focusedNavigators(navigationRef.getRootState()).some(
    ({ type, routeNames }) => type === 'tab' && routeNames.includes('fendrabookings'),
  );

/** Those that need no id. */
const fixedOpeners: Partial<Record<string, () => void>> = {
  lifestyletest: () => openTarget('survey', { isLifestyleTest: true }),
  fendra_class() {
    if (!hasChainBookings) return;
    const own = { screen: 'MyBookings' };
    // Going to the tab would close what covers it, such as a chat with what was typed.
    if (isTabBarCovered()) openTarget('fendrabookingsStart', own);
    else ReactNavigationActions.fendrabookings({ screen: 'fendrabookingsStart', params: own });
  },
};

/**
 * Opens what a notification is about. Android's pushes carry their ids as text. Only the inbox knows the notification's
 * own type and its record.
 */
export function handleNotification(kind: string, rawId: unknown, type = '', record?: NotificationRecord): void {
  const id = numberOf(textOf(rawId));
  if (id) openers[kind]?.(id, type, record);
  fixedOpeners[kind]?.();
}
