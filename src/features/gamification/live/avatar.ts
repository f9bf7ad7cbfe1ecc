import type { AvatarParts } from '@/api/gamification/records';
import { memberTexts } from '@/platform/memberTraces';

/** In the order in which they are offered. Each takes its parts from one list of the catalogue. */
export const categories = [
  { name: 'head', list: 'heads' },
  { name: 'hair', list: 'hair' },
  { name: 'eyes', list: 'eyes' },
  { name: 'nose', list: 'noses' },
  { name: 'mouth', list: 'mouths' },
  { name: 'clothes', list: 'clothes' },
  { name: 'misc', list: 'misc' },
  { name: 'background', list: 'backgrounds' },
] as const satisfies { name: string; list: keyof AvatarParts }[];

export type Category = (typeof categories)[number];
export type Avatar = Record<Category['name'], string>;

/** From the bottom up. */
export const layers: Category['name'][] = ['background', 'head', 'mouth', 'clothes', 'nose', 'eyes', 'hair', 'misc'];

export const noAvatar: Avatar = {
  head: '',
  hair: '',
  eyes: '',
  nose: '',
  mouth: '',
  clothes: '',
  misc: '',
  background: '',
};

/** An avatar always has a head and a ground, once there are any to choose from. */
export const completeAvatar = (chosen: Avatar, { heads, backgrounds }: Partial<AvatarParts>): Avatar => ({
  ...chosen,
  head: chosen.head || (heads?.[0] ?? ''),
  background: chosen.background || (backgrounds?.[0] ?? ''),
});

const keyOf = (name: Category['name']) => `avatarScene_${name}` as const;

/** What the member chose last. */
export async function loadAvatar(): Promise<Avatar> {
  const stored = await Promise.all(layers.map(async (name) => [name, (await memberTexts.get(keyOf(name))) ?? '']));
  return Object.fromEntries(stored);
}

export const storeAvatar = (avatar: Avatar) =>
  Promise.all(layers.map((name) => memberTexts.set(keyOf(name), avatar[name])));
