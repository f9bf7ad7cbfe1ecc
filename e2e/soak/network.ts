/** The ways in which a request goes wrong. Without a status, the connection is cut. */
export const FAULTS = {
  'a 500': { status: 500, body: { status: 'error', error: { code: 0, message: 'Spoiled' } } },
  'a cut connection': {},
  'a 200 with status "error"': { status: 200, body: { status: 'error' } },
  'a 200 with {}': { status: 200, body: {} },
} satisfies Record<string, Omit<Spoil, 'request'>>;

/** For what saves: the service has done its work, and only its answer is lost. */
export const LOST_ANSWER = { 'a lost answer': { arrives: true } };

export interface Spoil {
  /** As in `calls`. Every such call is spoiled, so retries are too. */
  request: string;
  /** The service does its work all the same. */
  arrives?: boolean;
  status?: number;
  body?: object;
  /** The real reply comes, but for these fields. */
  fields?: OddField[];
}

export interface OddField {
  path: (string | number)[];
  /** What stands in its place. Absent when the field is missing. */
  value?: unknown;
}

declare global {
  interface Window {
    soakNetwork: {
      /** The calls since the screen opened, as "GET v3/user/:n" or "GraphQL Bookings". */
      calls: string[];
      /** The reply to the first call of each name, if it was JSON. */
      replies: Record<string, unknown>;
      spoil?: Spoil;
      /** Calls and scripts under way. */
      pending: number;
    };
  }
}

/**
 * Runs in the page. The sandbox's rules cannot tell the tour's own calls from the screen's, nor one GraphQL
 * operation from another, so calls are named and spoiled here.
 */
export function installNetwork(): void {
  if (window !== top) return;
  const query = new URLSearchParams(location.search);
  const isTour = query.has('screen');
  if (isTour) localStorage.clear();
  const spoil = JSON.parse(query.get('spoil') ?? 'null');
  const network: Window['soakNetwork'] = { calls: [], replies: {}, pending: 0, spoil };
  window.soakNetwork = network;
  window.open = () => null;

  function nameOf(address: string, { method = 'GET', body }: RequestInit): string {
    const path = new URL(address, location.href).pathname;
    if (path.includes('graphql')) return `GraphQL ${/"operationName":"(\w+)"/.exec(String(body))?.[1] ?? path}`;
    return `${method} ${path.replace(/^\/(api\/)?/, '').replace(/\/\d[\d-]*(?=\/|$)/g, '/:n')}`;
  }

  /** Reading a body takes real time, in which the app would pass for idle and the clock would run on without it. */
  async function readAhead(response: Response): Promise<Response> {
    const text = await response.clone().text();
    return Object.assign(response, { text: async () => text });
  }

  function changeField(reply: unknown, { path, value }: OddField): void {
    const record = path.slice(0, -1).reduce((part, key) => Object(part)[key], reply);
    const last = path.at(-1) ?? '';
    if (!Object.hasOwn(Object(record), last)) return;
    if (value === undefined) Reflect.deleteProperty(Object(record), last);
    else Object(record)[last] = value;
  }

  async function readJson(response: Response, keepAs?: string, fields?: OddField[]): Promise<Response> {
    if (!response.headers.get('content-type')?.includes('json')) return response;
    const reply = await response.clone().json();
    if (keepAs) network.replies[keepAs] = reply;
    if (!fields) return response;
    for (const field of fields) changeField(reply, field);
    return Response.json(reply, { status: response.status });
  }

  const realFetch = fetch;
  window.fetch = async (address, init = {}) => {
    const name = nameOf(address instanceof Request ? address.url : String(address), init);
    // The tour signs in and loads what it needs before anything is drawn.
    const isScreens = !isTour || !!document.querySelector('html[data-tour], #root [role]');
    const isFirst = !network.calls.includes(name);
    if (isScreens) network.calls.push(name);
    const spoil = isScreens && network.spoil?.request === name ? network.spoil : undefined;
    network.pending += 1;
    try {
      if (spoil && !spoil.fields) {
        await (spoil.arrives ? realFetch(address, init) : window.soakClock.realFrame());
        if (!spoil.status) throw new TypeError('Failed to fetch');
        return await readAhead(Response.json(spoil.body, { status: spoil.status }));
      }
      const response = await realFetch(address, init);
      return await readAhead(
        isScreens ? await readJson(response, isFirst ? name : undefined, spoil?.fields) : response,
      );
    } finally {
      network.pending -= 1;
    }
  };

  new MutationObserver((changes) => {
    for (const node of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
      if (!(node instanceof HTMLScriptElement) || !node.src || document.readyState === 'loading') continue;
      network.pending += 1;
      for (const end of ['load', 'error']) node.addEventListener(end, () => (network.pending -= 1));
    }
  }).observe(document, { childList: true, subtree: true });
}
