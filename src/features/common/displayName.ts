import type { Reactor } from '@/api/diary/records';
import type { SocialUser } from '@/api/social/records';
import { joinTexts, textOf } from '@/lib/text';

type Named = Partial<Pick<SocialUser, 'firstname' | 'lastname' | 'name' | 'username'>>;

export const displayName = ({ firstname, lastname, name, username }: Named): string =>
  joinTexts([firstname, lastname], ' ') || textOf(name) || textOf(username);

/** Comments, boosts and new friends spell the names with an underscore. */
export const toSocialUser = (
  user: Pick<Reactor, 'id' | 'username' | 'image'> & { first_name?: string | null; last_name?: string | null },
): SocialUser => ({
  id: user.id,
  username: user.username ?? '',
  firstname: user.first_name,
  lastname: user.last_name,
  image: user.image,
});
