/*
 * Deletes a comment by its own id and that of the entry it belongs to; `kind` becomes part of the
 * path, and feed items use 'streamitem'.
 */
import { path } from '../encoding';
import { command } from '../request';
import type { ItemId } from './records';

const deleteNotationComment = (commentId: number, id: ItemId, kind: string) =>
  command('DELETE_COMMENT', 'delete', path`v3/${kind}/${id}/comment/${commentId}`);

export const DeleteCommentService = {
  deleteNotationComment,
  deleteStreamComment: (commentId: number, itemId: ItemId) => deleteNotationComment(commentId, itemId, 'streamitem'),
};
