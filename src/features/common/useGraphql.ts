import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useMemo, useState } from 'react';
import { initApollo } from '@/api/graphql/apollo';
import { client as chainClient } from '@/api/graphql/chainClient';
import { readShape, type Shape } from '@/api/shape';
import { useRetryOnReturn } from '@/ui/lists/useRetryOnReturn';
import { useReturn } from '@/ui/lists/useReturn';

interface Options<Data, Variables> {
  /** Which endpoint answers: the gym chain's own without a name. */
  clientName?: 'pelno' | 'zezo' | 'lifo';
  variables?: Variables;
  shape: Shape<Data>;
  /** Neither reads nor fills the client's cache. */
  uncached?: boolean;
}

/**
 * A GraphQL query of a screen, asked again at each return to it, and after a failure once the connection is back. Gives
 * the result and its states like `useLoad`: what has come stays in view while a later answer is on its way, or when it
 * fails.
 */
export function useGraphql<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  { clientName, variables, shape, uncached }: Options<Data, Variables>,
) {
  const [client] = useState(() => (clientName ? initApollo() : chainClient));
  const reply = useQuery<Data, OperationVariables>(query, {
    client,
    variables,
    context: { clientName },
    fetchPolicy: uncached ? 'no-cache' : 'cache-and-network',
  });

  const reload = () =>
    reply.refetch().then(
      () => {},
      () => {},
    );

  // The last answer is no answer to other variables.
  const asked = JSON.stringify(variables);
  const [held, setHeld] = useState({ asked, data: reply.data });
  if (reply.data && reply.data !== held.data) setHeld({ asked, data: reply.data });
  const data = reply.data ?? (held.asked === asked ? held.data : undefined);
  // The same answer stays the same object, so that effects can follow it.
  const result = useMemo(() => (data ? readShape(data, shape) : undefined), [data, shape]);
  const failed = !reply.loading && (!!reply.error || !result);
  useReturn(() => failed || reload());
  useRetryOnReturn(failed ? reload : undefined);
  return { result, loading: reply.loading && !result, failed, onRefresh: reload };
}
