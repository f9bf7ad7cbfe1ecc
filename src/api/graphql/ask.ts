/*
 * Puts one typed question to a named GraphQL endpoint through the shared Apollo client and reads
 * the answer by its shape. Importing it brings in that heavy client, so it belongs in lazily
 * loaded code.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { readShape, type Shape } from '../shape';
import { initApollo } from './apollo';

interface Question<Data, Variables> {
  clientName: 'pelno' | 'zezo';
  variables: Variables;
  shape: Shape<Data>;
}

/** Asks the service itself, past the cache. Resolves to nothing after a failure. */
export async function ask<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  { clientName, variables, shape }: Question<Data, Variables>,
): Promise<Data | undefined> {
  // A rejected query becomes an absent reply here, so a caller cannot tell why it got nothing.
  const reply = await initApollo()
    .query<Data>({ query, variables, context: { clientName }, fetchPolicy: 'no-cache' })
    .catch(() => undefined);
  return readShape(reply?.data, shape);
}
