/*
 * Builds the addresses of the Brekko ID pages and reads the made-up ones by which those pages
 * report how they ended. Whoever shows a page asks about each address it goes to: undefined lets
 * it load, and any other answer is the outcome.
 */
import { config } from '@/config/config';
import { settings } from '@/config/settings';

const page = (name: string, parameter: string, value: string) =>
  `${settings.webUrl}/resources.php/brekkoid/${name}?${parameter}=${encodeURIComponent(value)}`;

export const signInPage = (logOut = false) => page(logOut ? 'logoutredirect' : 'login', 'client_id', config.apiKey);

export const connectPage = (webviewToken: string) => page('connect', 'user', webviewToken);

/** The text after the first "<name>=", up to the next "&". Nothing is decoded. */
export function getSearchParam(name: string, address: string): string {
  const at = address.indexOf(`${name}=`);
  return at < 0 ? '' : (address.slice(at + name.length + 1).split('&')[0] ?? '');
}

/**
 * `decodeURI` throws on a broken escape such as "%E0%A4%A", which becomes an empty text here. It
 * leaves an escaped "&" as "%26", so that one does not end a parameter.
 */
function decoded(address: string): string {
  try {
    return decodeURI(address);
  } catch {
    return '';
  }
}

/** The pages end by going to a made-up address. Undefined for every other address, which may load. */
export function signInEnding(address: string): { code: string; created: boolean } | { error: string } | undefined {
  const text = decoded(address);
  // The address itself is tested and not its decoded text, so an ending is recognised even if
  // decoding failed. A success whose code cannot be read then counts as an error without a
  // message.
  if (address.toLowerCase().startsWith('http://brekkoid_login_ok')) {
    if (!text) return { error: '' };
    return { code: getSearchParam('code', text), created: getSearchParam('status', text) === 'created' };
  }
  if (address.toLowerCase().startsWith('http://brekkoid_login_failed')) return { error: getSearchParam('error', text) };
  return undefined;
}

export function connectEnding(address: string): { connected: boolean; error: string } | undefined {
  if (address.startsWith('http://brekkoid_auth_ok')) return { connected: true, error: '' };
  if (!address.startsWith('http://brekkoid_auth_failed')) return undefined;
  const text = decoded(address);
  // Takes all that follows "error=", so "Taken%20&%20locked" comes out as "Taken & locked".
  return { connected: false, error: text.slice(text.indexOf('error=') + 'error='.length) };
}
