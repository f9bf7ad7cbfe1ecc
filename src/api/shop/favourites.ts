import { gql, type TypedDocumentNode } from '@apollo/client';
import { initApollo } from '../graphql/apollo';
import type { FavouriteRecord } from './records';

// This module brings the GraphQL client with it: import it lazily from a screen that can do without.

type Change<Field extends string> = TypedDocumentNode<
  Record<Field, { success: boolean; errorMessage: string | null } | null>,
  { type: 'product'; refId: number }
>;

export const ADD_FAVOURITES: Change<'addFavorite'> = gql`
  mutation AddFavorite($type: String!, $refId: Int!) {
    addFavorite(type: $type, refId: $refId) { success errorMessage }
  }
`;

export const REMOVE_FAVOURITES: Change<'removeFavorite'> = gql`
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

/** Tells whether the product was added. If so, every list of favourites is refreshed in the background. */
export async function addFavouriteProduct(refId: number): Promise<boolean> {
  const client = initApollo();
  const reply = await client
    .mutate({ mutation: ADD_FAVOURITES, variables: { type: 'product', refId }, context })
    .catch(() => undefined);
  if (!reply?.data?.addFavorite?.success) return false;
  client
    .query({ query: LIST_FAVOURITES, variables: { type: 'product' }, context, fetchPolicy: 'network-only' })
    .catch(() => {});
  return true;
}
