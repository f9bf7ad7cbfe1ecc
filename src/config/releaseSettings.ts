/*
 * Decides whether a set of environment variables will do for releasing one edition on one system.
 * The table maps setting names, without their EXPO_PUBLIC_ prefix, to tests on the edition;
 * releaseFaults picks the names that apply, adds the system's client credentials and returns a
 * line for each fault. An empty list lets the release through.
 */
import {
  BREKKO,
  type Brand,
  brandTest,
  editionOf,
  FENDRA,
  KELSTAD,
  KOVANTA,
  MARVO,
  PELNO,
  QN,
  SORVIK,
  TORVANE,
  VOLLARO,
} from './editions';

type IsBrand = ReturnType<typeof brandTest>;

const all = () => true;
const onThePlatform = (is: IsBrand) => !is(TORVANE);
const only =
  (...brands: Brand[]) =>
  (is: IsBrand) =>
    brands.some(is);
const chain = only(FENDRA, KELSTAD);

/** What the app would otherwise look for in the sandbox, and the editions whose members would meet it there. */
export const needed: Record<string, (is: IsBrand) => boolean> = {
  API_URL: all,
  PELNO_GRAPHQL_URL: all,
  ZEZO_GRAPHQL_URL: onThePlatform,
  ZEZO_SOCKET_URL: onThePlatform,
  PICTURE_STORE_URL: onThePlatform,
  WEB_URL: all,
  IMAGE_HOST: all,
  POLICY_URL: all,
  PRIVACY_URL: all,
  VIMEO_API_URL: all,
  VIMEO_TOKEN: all,
  YOUTUBE_URL: all,
  YOUTUBE_PICTURE_HOST: all,
  CHAIN_GRAPHQL_URL: only(FENDRA, KELSTAD, QN),
  CHAIN_SITE_URL_SE: chain,
  CHAIN_SITE_URL_NO: chain,
  CHAIN_SITE_URL_DE: chain,
  CHAIN_MEMBER_PAGES_URL_SE: chain,
  CHAIN_MEMBER_PAGES_URL_NO: chain,
  CHAIN_MEMBER_PAGES_URL_DE: chain,
  LIFO_GRAPHQL_URL: only(TORVANE),
  BRP_GRAPHQL_HOST: only(BREKKO),
  BRP_API_URL: only(BREKKO),
  BOOKING_URL: only(SORVIK, VOLLARO),
  GETTING_STARTED_VIDEO_URL: only(KOVANTA),
  PADEL_LEVELS_URL: only(VOLLARO),
  SUPPORT_MAIL_DOMAIN: all,
  SUPPORT_MESSENGER_URL: only(PELNO),
  CENTER_SUPPORT_URL: only(MARVO),
  CONTENT_EMAIL: only(MARVO),
  LETTER_RECEIVER_EMAIL: only(QN),
};

/** What keeps these settings from a release: whatever is left out would be looked for on the member's own phone. */
export function releaseFaults(env: Record<string, string | undefined>, system: string): string[] {
  const { BUNDLE_IDENTIFIER = '' } = env;
  // Without a known edition the table cannot be asked, so this fault is returned alone.
  if (!editionOf(BUNDLE_IDENTIFIER)) return ['BUNDLE_IDENTIFIER is missing'];
  const is = brandTest(BUNDLE_IDENTIFIER);
  const own = Object.keys(needed).filter((name) => needed[name]?.(is));
  const client = ['CLIENT_ID', 'CLIENT_SECRET'].map((name) => `${name}_${system.toUpperCase()}`);
  // An empty value counts as missing, just as it does in the settings. The mail domain may be left
  // out when there is a support address, because the domain only serves to make one up.
  const isLacking = (name: string) =>
    !env[`EXPO_PUBLIC_${name}`] && !(name === 'SUPPORT_MAIL_DOMAIN' && env.EXPO_PUBLIC_SUPPORT_EMAIL);
  // Looks at whatever is set, needed by this edition or not. The pattern has no end anchor, so
  // CHAIN_SITE_URL_SE matches as well, and the final dot demands a character, so an empty value is
  // never called open.
  const open = Object.keys(env).filter(
    (name) =>
      /^(UPDATES|EXPO_PUBLIC_(?!SANDBOX)\w+)_(URL|HOST)/.test(name) && /^(?!https:|wss:)./.test(env[name] ?? ''),
  );
  const missing = [...own, ...client].filter(isLacking);
  return [...missing.map((name) => `EXPO_PUBLIC_${name} is missing`), ...open.map((name) => `${name} is not https`)];
}
