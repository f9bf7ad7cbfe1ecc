import type { Reactor } from '@/api/diary/records';
import type { SocialUser } from '@/api/social/records';
import { strings } from '@/i18n/strings';
import { joinTexts, textOf } from '@/lib/text';

type Named = Partial<Pick<SocialUser, 'firstname' | 'lastname' | 'name' | 'username'>>;

/** Whoever signs up without a name gets their e-mail address as the user name, and strangers must not read that. */
const isAddress = (text: string) => text.includes('@');

/** Empty only while nothing is known of the member. */
export function displayName({ firstname, lastname, name, username }: Named): string {
  const names = [joinTexts([firstname, lastname], ' '), textOf(name), textOf(username)].map((text) => text.trim());
  const isKnown = [firstname, lastname, name, username].some((text) => text != null);
  return names.find((text) => text && !isAddress(text)) ?? (isKnown ? strings('userData.nameless') : '');
}

/** For where the user name comes before the others. */
export function userNameOf(user: Named): string {
  const name = textOf(user.username);
  return name && !isAddress(name) ? name : displayName(user);
}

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
