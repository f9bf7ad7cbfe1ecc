import {
  BREKKO,
  type Brand,
  editionOf,
  editions,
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

const all = editions.map(({ brand }) => brand);
const onThePlatform = all.filter((brand) => brand !== TORVANE);
const chain: Brand[] = [FENDRA, KELSTAD];

/** What the app would otherwise look for in the sandbox, and the editions whose members would meet it there. */
export const needed: Record<string, readonly Brand[]> = {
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
  CHAIN_GRAPHQL_URL: [...chain, QN],
  CHAIN_SITE_URL_SE: chain,
  CHAIN_SITE_URL_NO: chain,
  CHAIN_SITE_URL_DE: chain,
  CHAIN_MEMBER_PAGES_URL_SE: chain,
  CHAIN_MEMBER_PAGES_URL_NO: chain,
  CHAIN_MEMBER_PAGES_URL_DE: chain,
  LIFO_GRAPHQL_URL: [TORVANE],
  BRP_GRAPHQL_HOST: [BREKKO],
  BRP_API_URL: [BREKKO],
  BOOKING_URL: [SORVIK, VOLLARO],
  GETTING_STARTED_VIDEO_URL: [KOVANTA],
  PADEL_LEVELS_URL: [VOLLARO],
  SUPPORT_MAIL_DOMAIN: all,
  SUPPORT_MESSENGER_URL: [PELNO],
  CENTER_SUPPORT_URL: [MARVO],
  CONTENT_EMAIL: [MARVO],
  LETTER_RECEIVER_EMAIL: [QN],
};

/** What keeps these settings from a release: whatever is left out would be looked for on the member's own phone. */
export function releaseFaults(env: Record<string, string | undefined>, system: string): string[] {
  const edition = editionOf(env.BUNDLE_IDENTIFIER ?? '');
  if (!edition) return ['BUNDLE_IDENTIFIER is missing'];
  const own = Object.keys(needed).filter((name) => needed[name]?.includes(edition.brand));
  const client = ['CLIENT_ID', 'CLIENT_SECRET'].map((name) => `${name}_${system.toUpperCase()}`);
  const isLacking = (name: string) =>
    !env[`EXPO_PUBLIC_${name}`] && !(name === 'SUPPORT_MAIL_DOMAIN' && env.EXPO_PUBLIC_SUPPORT_EMAIL);
  const open = Object.keys(env).filter(
    (name) =>
      /^(UPDATES|EXPO_PUBLIC_(?!SANDBOX)\w+)_(URL|HOST)/.test(name) && /^(?!https:|wss:)./.test(env[name] ?? ''),
  );
  const missing = [...own, ...client].filter(isLacking);
  return [...missing.map((name) => `EXPO_PUBLIC_${name} is missing`), ...open.map((name) => `${name} is not https`)];
}
