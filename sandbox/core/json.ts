/** Stored addresses have no host, since every edition reaches the sandbox under a name of its own. */
export const jsonReply = (body: unknown, origin: string): Response =>
  new Response(
    JSON.stringify(body, (_key, value) =>
      typeof value === 'string' && /^\/(media|web)\//.test(value) ? origin + value : value,
    ),
    { headers: { 'Content-Type': 'application/json' } },
  );
