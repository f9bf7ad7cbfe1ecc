/*
 * Serves the list of shops, a single shop, the channels that a member has added, and the coaches.
 * Shops are looked up through findShop, which takes an id or a chain's name, while userShops
 * stores nothing but pairs of ids.
 */
import type { Api } from '../core/area';
import type { Db } from '../core/db';
import { found } from '../core/refusal';
import { pageOf } from './pages';
import { allShops, findShop, wholeShop } from './shops';

declare module '../core/db' {
  interface Db {
    /** The channels that members have added, newest first. */
    userShops: { userId: number; shopId: number }[];
  }
}

export function addUserShop(db: Db, userId: number, shopId: number): void {
  // An older entry for the same pair is dropped, so adding a channel again moves it to the front
  // and makes no duplicate.
  db.userShops = [
    { userId, shopId },
    ...db.userShops.filter((held) => held.userId !== userId || held.shopId !== shopId),
  ];
}

export function shopRoutes(api: Api): void {
  api.open.get('v7/shop', (call) => {
    const shops = allShops(call);
    // shop_count is the full number, though at most ten shops are sent at a time.
    return { shops: pageOf(shops, call.query.number('offset'), 10).items, shop_count: shops.length };
  });
  api.open.get('v7/shop/:id', (call) => {
    const id = call.params.text('id');
    return call.query.flag('include_products') ? wholeShop(call, id) : findShop(call, id);
  });

  api.get('v7/user/me/shop', (call) => ({
    shops: call.db.userShops
      .filter(({ userId }) => userId === call.me.user.id)
      .map(({ shopId }) => findShop(call, String(shopId))),
  }));
  api.post('v7/user/me/shop', (call) => {
    // The lookup comes first, so an unknown shop is never stored, and a name is turned into its
    // numeric id.
    const { id } = findShop(call, call.query.text('shop_id'));
    addUserShop(call.db, call.me.user.id, id);
  });
  api.delete('v7/user/me/shop/:id', ({ db, me, params }) => {
    const id = params.number('id');
    const held = db.userShops.find(({ userId, shopId }) => userId === me.user.id && shopId === id);
    // Entries are compared by identity, so exactly the one found is removed.
    db.userShops = db.userShops.filter((shop) => shop !== found(held, 'channel'));
  });

  api.get('v7/coach', ({ db, query }) => {
    const shop = query.number('shop_id');
    // A shop that isn't among the stored channels gets the coaches of all channels with an id
    // below 7.
    const isHouse = db.shops.every(({ id }) => id !== shop);
    return { coaches: db.storeCoaches.filter(({ shopId }) => shopId === shop || (isHouse && shopId < 7)) };
  });
  api.get('v7/coach/:id', ({ db, params }) =>
    found(
      db.storeCoaches.find(({ id }) => id === params.number('id')),
      'coach',
    ),
  );
}
