/*
 * Keeps the products that users have marked in `db.favourites`, and serves them through one query
 * and two mutations. A row holds only a type and a refId; the product is looked up anew for each
 * listing, so a changed name or picture shows at once. Both mutations find the row through
 * findFavourite.
 */
import type { FavouriteRecord } from '@/api/shop/records';
import type { Area, GraphqlContext } from '../core/area';
import { type Db, nextId, now } from '../core/db';

type Favourite = Omit<FavouriteRecord, 'product'> & { userId: number };
type Reference = Pick<Favourite, 'type' | 'refId'>;

declare module '../core/db' {
  interface Db {
    favourites: Favourite[];
  }
}

const typeDefs = `
  type FavoriteChange { success: Boolean!, errorMessage: String }
  type FavoriteChannel { id: Int!, name: String! }
  type FavoriteCoach { id: Int!, userName: String!, firstName: String!, lastName: String!, image: String }
  type FavoriteProduct {
    id: Int!, name: String!, image: String, type: String!, channel: FavoriteChannel, coach: FavoriteCoach
  }
  type Favorite { id: Int!, type: String!, refId: Int!, product: FavoriteProduct, createdAt: String! }
  type FavoriteList { favoriteCount: Int!, favorites: [Favorite!]!, nextOffset: Int }
  extend type Query { listFavorites(type: String!): FavoriteList! }
  extend type Mutation {
    addFavorite(type: String!, refId: Int!): FavoriteChange!
    removeFavorite(type: String!, refId: Int!): FavoriteChange!
  }
`;

/**
 * User, type and refId together identify a row, as ids alone may be shared between users'
 * favourites.
 */
export const findFavourite = (db: Db, userId: number | undefined, { type, refId }: Reference) =>
  db.favourites.find((held) => held.userId === userId && held.type === type && held.refId === refId);

function addFavorite(_: unknown, wanted: Reference, { db, me }: GraphqlContext) {
  // Only products can be added, and only those that exist.
  if (wanted.type !== 'product' || !db.products.some(({ id }) => id === wanted.refId)) {
    return { success: false, errorMessage: 'No such product' };
  }
  // Adding twice succeeds without a second row, and the first createdAt stays.
  if (!findFavourite(db, me.user.id, wanted)) {
    db.favourites.push({ ...wanted, id: nextId(db), userId: me.user.id, createdAt: now(db).toISOString() });
  }
  return { success: true };
}

function removeFavorite(_: unknown, unwanted: Reference, { db, me }: GraphqlContext) {
  const favourite = findFavourite(db, me.user.id, unwanted);
  // Without a match `favourite` is undefined, so the filter keeps every row.
  db.favourites = db.favourites.filter((held) => held !== favourite);
  return favourite ? { success: true } : { success: false, errorMessage: 'No such favourite' };
}

function favouriteProduct(db: Db, id: number): FavouriteRecord['product'] | undefined {
  const product = db.products.find((held) => held.id === id);
  if (!product) return undefined;
  const { name, header_image = null, product_type, shopId, coach } = product;
  // Spreading a missing coach adds nothing, so the defaults stand: id 0 and empty names. The
  // schema's non-null fields are then still filled.
  const {
    id: coachId,
    firstname,
    lastname,
    image,
  } = { id: 0, firstname: '', lastname: '', image: null, ...coach?.user };
  return {
    ...{ id, name, image: header_image, type: product_type },
    channel: { id: shopId, name: db.shops.find((shop) => shop.id === shopId)?.name ?? '' },
    coach: { id: coachId, userName: firstname.toLowerCase(), firstName: firstname, lastName: lastname, image },
  };
}

function listFavorites(_: unknown, { type }: Pick<Reference, 'type'>, { db, me }: GraphqlContext) {
  // Rows of deleted products stay in the list and in the count, with `product` undefined, which
  // GraphQL sends as null.
  const favorites = db.favourites
    .filter((held) => held.userId === me.user.id && held.type === type)
    .map((held) => ({ ...held, product: favouriteProduct(db, held.refId) }));
  return { favoriteCount: favorites.length, favorites };
}

export const favouriteGraphql: Area['graphql'] = {
  pelno: { typeDefs, resolvers: { Query: { listFavorites }, Mutation: { addFavorite, removeFavorite } } },
};
