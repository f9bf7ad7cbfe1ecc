import { assertSecure } from './apiConfig';

const LIMITS_MS = { usual: 30_000, upload: 120_000, renewal: 15_000 };

export type TimeLimit = keyof typeof LIMITS_MS;

export interface TextReply {
  response: Response;
  text: string;
}

/** Everything that the data layer sends goes through here. A silent service is a failure once the time is up. */
export async function fetchText(url: string, init?: RequestInit, limit: TimeLimit = 'usual'): Promise<TextReply> {
  assertSecure(url);
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), LIMITS_MS[limit]);
  try {
    // Tokens tell who asks. On a phone, cookies would come along by themselves, also those of the member before.
    const response = await fetch(url, { ...init, credentials: 'omit', signal: controller.signal });
    return { response, text: await response.text() };
  } finally {
    clearTimeout(timer);
  }
}
