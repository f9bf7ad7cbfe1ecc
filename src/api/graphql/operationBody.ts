/** An operation as it is posted, under the name that its text gives it. */
export function operationBody(query: string, variables?: object): string {
  const [, operationName] = /^\s*(?:query|mutation) (\w+)/.exec(query) ?? [];
  return JSON.stringify({ operationName, query, variables });
}
