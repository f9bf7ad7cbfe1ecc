/*
 * German feed table under this path, empty like its English model.
 */
import type { feed as english } from '../en/feed';

export const feed: typeof english = {};
