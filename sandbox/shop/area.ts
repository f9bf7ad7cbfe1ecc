import type { FavouriteRecord, ProductRecord } from '@/api/shop/records';
import type { Area, GraphqlContext } from '../core/area';
import { type Db, nextId, now } from '../core/db';
import { notFound } from '../diary/entries';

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

/** The only products so far are the ones that the demo workouts came with. */
function findProduct(db: Db, id: number): Omit<ProductRecord, 'is_favorite'> | undefined {
  const template = db.templates.find(({ data }) => data.coachinfo?.product_id === id)?.data;
  if (!template) return undefined;
  const { coachinfo, template_name, template_id, header_url } = template;
  const name = coachinfo?.product ?? template_name;
  return { id, name, product_type: coachinfo?.type ?? 'program', template_id, header_image: header_url };
}

const findFavourite = (db: Db, userId: number | undefined, { type, refId }: Reference) =>
  db.favourites.find((held) => held.userId === userId && held.type === type && held.refId === refId);

function addFavorite(_: unknown, wanted: Reference, { db, me }: GraphqlContext) {
  if (wanted.type !== 'product' || !findProduct(db, wanted.refId)) {
    return { success: false, errorMessage: 'No such product' };
  }
  if (!findFavourite(db, me.user.id, wanted)) {
    db.favourites.push({ ...wanted, id: nextId(db), userId: me.user.id, createdAt: now(db).toISOString() });
  }
  return { success: true };
}

function removeFavorite(_: unknown, unwanted: Reference, { db, me }: GraphqlContext) {
  const favourite = findFavourite(db, me.user.id, unwanted);
  db.favourites = db.favourites.filter((held) => held !== favourite);
  return favourite ? { success: true } : { success: false, errorMessage: 'No such favourite' };
}

function listFavorites(_: unknown, { type }: Pick<Reference, 'type'>, { db, me }: GraphqlContext) {
  const favorites = db.favourites
    .filter((held) => held.userId === me.user.id && held.type === type)
    .map((held) => {
      const product = findProduct(db, held.refId);
      return { ...held, product: product && { ...product, image: product.header_image, type: product.product_type } };
    });
  return { favoriteCount: favorites.length, favorites };
}

export const shopArea: Area = {
  seed(db) {
    db.favourites = [];
  },

  api(api) {
    api.open.get('v7/coachproduct/:id', ({ db, me, params }) => {
      const product = findProduct(db, params.number('id')) ?? notFound();
      const is_favorite = Boolean(findFavourite(db, me?.user.id, { type: 'product', refId: product.id }));
      return { product: { ...product, is_favorite } };
    });
  },

  graphql: { pelno: { typeDefs, resolvers: { Query: { listFavorites }, Mutation: { addFavorite, removeFavorite } } } },
};
