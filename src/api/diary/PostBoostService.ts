/*
 * Gives or withdraws a boost; `kind` becomes part of the path, a feed item by default.
 */
import { path } from '../encoding';
import { command } from '../request';

export const PostBoostService = {
  /** False takes a boost back. */
  postBoost: (id: number | string, pepp: boolean, kind = 'streamitem') =>
    command('POST_BOOST', 'post', path`v3/${kind}/${id}/pepp`, { form: { pepp } }),
};
