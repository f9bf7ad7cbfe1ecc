/*
 * Sells avatar packs for coins and serves their pictures. The packs table sets the prices,
 * db.coinPacks records who has bought what, and the balance is the coins on the member's own
 * record. The list and the purchase both go through packsFor, so they agree on what is already
 * owned. The pictures are drawn once, when the module loads.
 */
import type { Hono } from 'hono';
import type { CoinPack } from '@/api/shop/CoinShopService';
import type { Api, Call } from '../../core/area';
import type { Db } from '../../core/db';
import { found, refuse } from '../../core/refusal';
import { DEMO_ID } from '../../user/members';
import { svg } from '../pictures';
import { drawAvatar } from './avatar';

declare module '../../core/db' {
  interface Db {
    /** Who has bought which packs. */
    coinPacks: { userId: number; pack: string }[];
  }
}

const packs = [
  ['first-steps', 'First steps', 'A plain shirt and a fresh haircut.', 40],
  ['summer', 'Summer days', 'Sunglasses, a striped shirt and the sea behind you.', 60],
  ['first-snow', 'First snow', 'A cap and a scarf for cold mornings.', 90],
  ['night-run', 'Night run', 'Everything that shines in the dark.', 120],
  ['champion', 'Champion', 'A laurel wreath, a medal and a ground of gold.', 300],
] as const;

/**
 * Has to run before the routes are used, since owns reads the list without a fallback. It replaces
 * the whole list, so earlier purchases are gone.
 */
export function seedCoinShop(db: Db): void {
  db.coinPacks = [{ userId: DEMO_ID, pack: 'first-steps' }];
}

const owns = ({ db, me }: Call, id: string) =>
  db.coinPacks.some(({ userId, pack }) => userId === me.user.id && pack === id);

const packsFor = (call: Call): CoinPack[] =>
  packs.map(([id, title, description, value]) => ({ id, title, description, value, purchased: owns(call, id) }));

function buy(call: Call): void {
  const { db, me, params } = call;
  const { id, value, purchased } = found(
    packsFor(call).find((pack) => pack.id === params.text('id')),
    'pack',
  );
  const coins = me.user.zezo.coins ?? 0;
  // Both checks come before the first write, so a refusal leaves coins and purchases as they were.
  // With 120 coins, the summer pack at 60 leaves 60, and first-snow at 90 is then refused with
  // 402. An owned pack gives 409 even when the coins are too few.
  if (purchased) refuse(409, 1, 'The pack is already theirs');
  if (coins < value) refuse(402, 1, 'Too few coins');
  me.user.zezo.coins = coins - value;
  db.coinPacks.push({ userId: me.user.id, pack: id });
}

export function coinShopRoutes(api: Api): void {
  api.get('v3/zezo/shop/item', packsFor);
  api.post('v3/zezo/shop/item/:id/purchase', buy);
}

/** What a pack has in it, worn by someone. */
const looks: Record<string, string> = {
  'first-steps': drawAvatar({ backgrounds: 0, heads: 1, mouths: 0, clothes: 0, noses: 0, eyes: 0, hair: 0 }),
  summer: drawAvatar({ backgrounds: 1, heads: 0, mouths: 1, clothes: 1, noses: 1, eyes: 0, hair: 1, misc: 1 }),
  'first-snow': drawAvatar({ backgrounds: 2, heads: 2, mouths: 0, clothes: 2, noses: 0, eyes: 1, hair: 3, misc: 3 }),
  'night-run': drawAvatar({ backgrounds: 3, heads: 3, mouths: 2, clothes: 3, noses: 1, eyes: 2, hair: 2, misc: 2 }),
  champion: drawAvatar({ backgrounds: 4, heads: 0, mouths: 1, clothes: 4, noses: 0, eyes: 1, hair: 4, misc: 4 }),
};

export function addPackPictures(app: Hono): void {
  app.get('/media/avatar/packs/:size/:file', ({ req }) => {
    // The size is not read: summer.jpg gives the same drawing at each size, as SVG.
    const pack = req.param('file').replace(/\.jpg$/, '');
    return svg(found(new Map(Object.entries(looks)).get(pack), 'picture'), 8, 66);
  });
}
