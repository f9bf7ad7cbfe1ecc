/*
 * Builds thunks that change an item on the service through `save`, each pairing a request with the
 * message for its failure. The caller supplies `reload`, so nothing here knows which list holds
 * the item, and one `alertTitle` serves the whole set.
 */
import { PostBoostService } from '@/api/diary/PostBoostService';
import { DeleteCommentService } from '@/api/social/DeleteCommentService';
import type { TextKey } from '@/i18n/types';
import { tellFailed } from '../dialogs';
import { newComment } from '../once/newComment';
import { deletion } from '../sending';
import type { Thunk } from '../types';
import { save } from '../work';

/** Comments and boosts on an item of a feed. Each ends when `reload` has, and so with the fresh item. */
export const reactionsOf = (alertTitle?: TextKey) => ({
  comment: (itemId: number, text: string, reload: Thunk<unknown>) =>
    save({
      request: newComment(itemId, text),
      saved: () => reload,
      tell: tellFailed('social.errors.comment', alertTitle),
    }),

  // The request names both the comment and the item it belongs to. A failure shows the same text
  // as a failed comment.
  deleteComment: (commentId: number, itemId: number, reload: Thunk<unknown>) =>
    save({
      request: deletion(DeleteCommentService.deleteStreamComment(commentId, itemId)),
      saved: () => reload,
      tell: tellFailed('social.errors.comment', alertTitle),
    }),

  boost: (itemId: number, boosted: boolean, reload: Thunk<unknown>) =>
    save({
      request: PostBoostService.postBoost(itemId, boosted, 'streamitem'),
      saved: () => reload,
      tell: tellFailed('social.errors.boost', alertTitle),
    }),
});
