const ADDRESS = /^([a-z][a-z\d+.-]*):(?:\/\/(?:[^/?#\\]*@)?(\[[^\]]*\]|[^/?#:\\]*))?/i;

/** The scheme in lower case and without its colon, or the empty text when the address has none. */
export const schemeOf = (address: string): string => ADDRESS.exec(address)?.[1]?.toLowerCase() ?? '';

export const hostOf = (address: string): string => ADDRESS.exec(address)?.[2]?.toLowerCase() ?? '';

export const isWebAddress = (address: string): boolean =>
  ['http', 'https'].includes(schemeOf(address)) && hostOf(address) !== '';

/** What a link from outside may lead to: the web, a mail, a call, or one of the app schemes named for it. */
export const isSafeLink = (address: string, appSchemes: readonly string[] = []): boolean =>
  isWebAddress(address) || ['mailto', 'tel', ...appSchemes].includes(schemeOf(address));

/** Pages write another app's address for Android as "intent://path#Intent;scheme=bankid;package=…;end". */
export function appAddressOf(address: string): string {
  const [, rest, scheme] = /^intent:(.*)#Intent;(?:.*;)?scheme=([^;]+);/i.exec(address) ?? [];
  return scheme ? `${scheme}:${rest}` : address;
}

export const isLoopback = (address: string): boolean =>
  /^(localhost|.+\.localhost|127(\.\d+){3}|\[::1\])$/.test(hostOf(address));

/** Cuts the query off every address in a text. Queries carry passwords and tokens, so none is ever reported. */
export const withoutQueries = (text: string): string => text.replace(/\?[^\s"]*=[^\s"]*/g, '');
