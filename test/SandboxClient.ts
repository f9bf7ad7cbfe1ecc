import type { LoggedRequest, Rule } from '../sandbox/core/traffic';

/** A logged call with its form body decoded. */
export type SeenRequest = LoggedRequest & { form: Record<string, string> };

/** The ways in which a request goes wrong, as rules without their path. */
export const faults = {
  'a 500': { status: 500 },
  'a cut connection': { drop: true },
  'a 200 with status "error"': { body: { status: 'error' } },
  'a 200 that is not JSON': { body: '<html>Sign in to this network</html>' },
} satisfies Record<string, Omit<Rule, 'path'>>;

/** Steers a running sandbox, from Jest and from the browser tests. */
export class SandboxClient {
  readonly port: number;

  constructor(port: number) {
    this.port = port;
  }

  private async call(method: string, name: string, body?: object) {
    const response = await fetch(`http://127.0.0.1:${this.port}/_sandbox/${name}`, {
      method,
      body: JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`The sandbox refused "${name}": ${await response.text()}`);
    return response.json();
  }

  async reset(now?: string): Promise<void> {
    await this.call('POST', 'reset', { now });
  }

  async rule(rule: Rule): Promise<void> {
    await this.call('POST', 'rules', rule);
  }

  /** Sends to every open websocket of the path, and tells to how many. */
  async push(path: string, message: unknown): Promise<number> {
    return (await this.call('POST', 'sockets', { path, message })).sent;
  }

  async expireTokens(): Promise<void> {
    await this.call('POST', 'expire-tokens');
  }

  /** The calls so far, or those whose "METHOD /path" matches the pattern: `requests('POST .*v5/workout$')`. */
  async requests(pattern: string | RegExp = ''): Promise<SeenRequest[]> {
    const all: LoggedRequest[] = await this.call('GET', 'requests');
    return all
      .filter(({ method, path }) => new RegExp(pattern).test(`${method} ${path}`))
      .map((request) => ({ ...request, form: Object.fromEntries(new URLSearchParams(request.body)) }));
  }
}
