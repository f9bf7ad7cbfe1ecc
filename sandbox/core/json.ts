function withOrigin(text: string, origin: string): string {
  if (/^\/(media|web)\//.test(text)) return origin + text;
  // The map of a route is sent as an encoded address.
  return text.startsWith('%2Fmedia%2F') ? encodeURIComponent(origin) + text : text;
}

/** Stored addresses have no host, since every edition reaches the sandbox under a name of its own. */
export const toJson = (body: unknown, origin: string): string =>
  JSON.stringify(body, (_key, value) => (typeof value === 'string' ? withOrigin(value, origin) : value));

export const jsonReply = (body: unknown, origin: string): Response =>
  new Response(toJson(body, origin), { headers: { 'Content-Type': 'application/json' } });
