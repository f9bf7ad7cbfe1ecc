/** The ways in which a request goes wrong. Without a status, the connection is cut. */
export const FAULTS = {
  'a 500': { status: 500, body: { status: 'error', error: { code: 0, message: 'Spoiled' } } },
  'a cut connection': {},
  'a 200 with status "error"': { status: 200, body: { status: 'error' } },
  'a 200 with {}': { status: 200, body: {} },
} satisfies Record<string, Omit<Spoil, 'request'>>;

export interface Spoil {
  /** As in `calls`. Every such call is spoiled, so retries are too. */
  request: string;
  status?: number;
  body?: object;
}

declare global {
  interface Window {
    soakNetwork: {
      /** The calls since the screen opened, as "GET v3/user/:n" or "GraphQL Bookings". */
      calls: string[];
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
  const network: Window['soakNetwork'] = { calls: [], pending: 0, spoil: JSON.parse(query.get('spoil') ?? 'null') };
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

  const realFetch = fetch;
  window.fetch = async (address, init = {}) => {
    const name = nameOf(address instanceof Request ? address.url : String(address), init);
    // The tour signs in and loads what it needs before anything is drawn.
    const isScreens = !isTour || !!document.querySelector('html[data-tour], #root [role]');
    if (isScreens) network.calls.push(name);
    const spoil = isScreens && network.spoil?.request === name ? network.spoil : undefined;
    network.pending += 1;
    try {
      if (spoil) {
        await window.soakClock.realFrame();
        if (!spoil.status) throw new TypeError('Failed to fetch');
        return await readAhead(Response.json(spoil.body, { status: spoil.status }));
      }
      return await readAhead(await realFetch(address, init));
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
