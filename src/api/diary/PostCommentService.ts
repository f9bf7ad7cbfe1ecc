import { path } from '../encoding';
import { command } from '../request';
import type { CommentRecord } from './records';

export const PostCommentService = {
  /** `kind` is the type of a diary entry, or "streamitem" for an item of a feed. */
  postComment: (id: number | string, comment: string, kind = 'streamitem') =>
    command<Partial<CommentRecord>>('POST_COMMENT', 'post', path`v3/${kind}/${id}/comment`, { form: { comment } }),
};
