/*
 * Changes the member's favourites over GraphQL and defines the query that lists them.
 * `changeFavourite` sends one of two mutations, brings every way of failing down to false, and
 * after a success fetches the list anew into the client's cache, where those watching the same
 * query and variables see it.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { initApollo } from '../graphql/apollo';
import type { FavouriteRecord } from './records';

// This module brings the GraphQL client with it: import it lazily from a screen that can do without.

type Change<Field extends string> = TypedDocumentNode<
  Record<Field, { success: boolean; errorMessage: string | null } | null>,
  { type: 'product'; refId: number }
>;

const ADD_FAVOURITES: Change<'addFavorite'> = gql`
  mutation AddFavorite($type: String!, $refId: Int!) {
    addFavorite(type: $type, refId: $refId) { success errorMessage }
  }
`;

const REMOVE_FAVOURITES: Change<'removeFavorite'> = gql`
  mutation RemoveFavorite($type: String!, $refId: Int!) {
    removeFavorite(type: $type, refId: $refId) { success errorMessage }
  }
`;

export const LIST_FAVOURITES: TypedDocumentNode<
  { listFavorites: { favoriteCount: number; favorites: FavouriteRecord[]; nextOffset: number | null } },
  { type: 'product' }
> = gql`
  query ListFavourites($type: String!) {
    listFavorites(type: $type) {
      favoriteCount
      favorites {
        id
        type
        refId
        product { id name image type channel { id name } coach { id userName firstName lastName image } }
        createdAt
      }
      nextOffset
    }
  }
`;

const context = { clientName: 'pelno' };

/** Adds a product, or takes it out, and tells whether that worked. If so, every list of favourites is refreshed. */
export async function changeFavourite(refId: number, isFavourite: boolean): Promise<boolean> {
  const client = initApollo();
  // Without `as const`, `type` would widen to a string and no longer match the variables of
  // `Change`.
  const change = { variables: { type: 'product', refId }, context } as const;
  const reply = isFavourite
    ? client.mutate({ mutation: ADD_FAVOURITES, ...change }).then(({ data }) => data?.addFavorite)
    : client.mutate({ mutation: REMOVE_FAVOURITES, ...change }).then(({ data }) => data?.removeFavorite);
  // A rejected call becomes undefined and so ends as false, like a null field or `success: false`.
  // The `errorMessage` is not passed on.
  const outcome = await reply.catch(() => undefined);
  if (!outcome?.success) return false;
  // Not awaited, so the caller has its answer before the list arrives, and a failed refresh cannot
  // undo the report of a change that worked. The cached list would still show the state before the
  // change, hence `network-only`.
  client
    .query({ query: LIST_FAVOURITES, variables: { type: 'product' }, context, fetchPolicy: 'network-only' })
    .catch(() => {});
  return true;
}
