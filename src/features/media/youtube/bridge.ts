import { isRecord, ownValue, parseJson } from '@/lib/records';

type Functions = Record<string, (argument: never) => unknown>;

/**
 * The app's half of the call bridge to the player's page, which holds the other half. Messages are JSON:
 * `{ hello }` when the page is up, `{ id, name, args }` for a call, and `{ id, result }` or `{ id, error }` for its answer.
 */
export function createBridge(post: (text: string) => void) {
  const waiting = new Map<unknown, { resolve: (result: unknown) => void; reject: (error: Error) => void }>();
  let held: string[] | undefined = [];
  let lastId = 0;

  const send = (message: object) => (held ? held.push(JSON.stringify(message)) : post(JSON.stringify(message)));

  function connect() {
    const early = held ?? [];
    held = undefined;
    for (const text of early) post(text);
  }

  function answer(id: unknown, called: Functions[string] | undefined, args: unknown) {
    try {
      if (!called) return send({ id, error: 'No such function' });
      send({ id, result: called((Array.isArray(args) ? args[0] : undefined) as never) });
    } catch (error) {
      send({ id, error: String(error) });
    }
  }

  return {
    /** A call made before the page is up is held until it is. */
    call: (name: string, ...args: unknown[]) =>
      new Promise<unknown>((resolve, reject) => {
        lastId += 1;
        waiting.set(lastId, { resolve, reject });
        send({ id: lastId, name, args });
      }),

    /** Takes one message from the page, which may call any of `functions`. */
    receive(text: string, functions: Functions): void {
      const message = parseJson(text);
      if (!isRecord(message)) return;
      if (message.hello) connect();
      else if (typeof message.name === 'string') answer(message.id, ownValue(functions, message.name), message.args);
      else {
        const caller = waiting.get(message.id);
        waiting.delete(message.id);
        if (message.error) caller?.reject(new Error(String(message.error)));
        else caller?.resolve(message.result);
      }
    },
  };
}
