import { createAction } from '@reduxjs/toolkit';
import { PostBoostService } from '@/api/diary/PostBoostService';
import { PostCommentService } from '@/api/diary/PostCommentService';
import { DeleteCommentService } from '@/api/social/DeleteCommentService';
import type { TextKey } from '@/i18n/types';
import type { Thunk } from '../types';
import { submit } from './submit';

const DELETING_COMMENT = createAction('DELETING_COMMENT');
const COMMENT_DELETED = createAction('COMMENT_DELETED');

/**
 * Comments and boosts on the items of one slice's lists; `prefix` names that slice's actions.
 * Each ends when `reload` has, so that whoever waits for it has the fresh item by then.
 */
export const reactionsOf = (prefix: 'SOCIAL' | 'FRIENDS', alertTitle: TextKey) => ({
  comment: (itemId: number, text: string, reload: Thunk) =>
    submit({
      request: PostCommentService.postComment(itemId, text, 'streamitem'),
      start: { type: `${prefix}_POSTING_COMMENT` },
      end: { type: `${prefix}_COMMENT_POSTED` },
      alertTitle,
      alert: 'social.errors.comment',
      after: reload,
    }),

  deleteComment: (commentId: number, itemId: number, reload: Thunk) =>
    submit({
      request: DeleteCommentService.deleteStreamComment(commentId, itemId),
      start: DELETING_COMMENT(),
      end: COMMENT_DELETED(),
      alertTitle,
      alert: 'social.errors.comment',
      after: reload,
    }),

  boost: (itemId: number, boosted: boolean, reload: Thunk) =>
    submit({
      request: PostBoostService.postBoost(itemId, boosted, 'streamitem'),
      start: { type: `${prefix}_POSTING_BOOST` },
      end: { type: `${prefix}_BOOST_POSTED` },
      alertTitle,
      alert: 'social.errors.boost',
      after: reload,
    }),
});
