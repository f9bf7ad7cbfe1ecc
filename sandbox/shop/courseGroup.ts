import type { Db } from '../core/db';
import { admit, type Group } from '../groups/groups';
import type { HeldProduct } from './catalogue';

/** Puts a buyer among those who take the course with them, and the coach, who opens the group for the first one. */
export function joinCourseGroup(db: Db, userId: number, product: HeldProduct) {
  const { id, name, slogan = '', header_image: image = '', coach } = product;
  if (!product.social_group) return undefined;
  let group = db.groups.find((held) => held.id === id);
  if (!group) {
    const coaches = coach ? [coach.user.id] : [];
    const people = { members: [...coaches], admins: coaches, invited: [], muted: [], applications: [] };
    group = { id, name, description: slogan, image, access: 'closed', ...people } satisfies Group;
    db.groups.push(group);
  }
  admit(db, group, userId);
  return { id, name, image };
}
