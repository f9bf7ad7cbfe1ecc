/*
 * Gathers what the build was given into one object, worked out once when the module loads; a later
 * change to the environment does not reach it. The fallbacks use ||, so an empty variable counts
 * as one that is not set. Most addresses fall back to a path under the sandbox, which is itself
 * the given address, else the device's origin, else localhost. The socket address swaps only the
 * leading "http" for "ws", so https turns into wss. A few values, such as the support addresses,
 * fall back to the empty text, and getAppsupportEmail relies on that to move on to its next
 * choice.
 */
import { device } from '@/platform/device';

// The bundler replaces each `process.env.EXPO_PUBLIC_…` by its value, so every name is written out.
const sandboxUrl = process.env.EXPO_PUBLIC_SANDBOX_URL || device.origin || 'http://localhost:8080';
/**
 * Kept apart because other defaults build on it: giving this one address also moves the terms,
 * privacy, booking, padel, chain, messenger and center support pages that have none of their own.
 * They add their own slash, so it should end without one. The "{language}" in two of them is plain
 * text here, not a template value.
 */
const webUrl = process.env.EXPO_PUBLIC_WEB_URL || `${sandboxUrl}/web`;

/**
 * Both systems are spelled out and the running one is picked afterwards, because a name put
 * together from device.os would not be replaced by the bundler. The system must be one of these
 * two keys, or reading client.id below would throw while the module loads. An id or secret that
 * was not given stays undefined here and gets its sandbox value in the settings.
 */
const client = {
  ios: { id: process.env.EXPO_PUBLIC_CLIENT_ID_IOS, secret: process.env.EXPO_PUBLIC_CLIENT_SECRET_IOS },
  android: { id: process.env.EXPO_PUBLIC_CLIENT_ID_ANDROID, secret: process.env.EXPO_PUBLIC_CLIENT_SECRET_ANDROID },
}[device.os];

/** What a build is told from outside. `.env.example` explains each; all default to the sandbox. */
export const settings = {
  sandboxUrl,
  apiUrl: process.env.EXPO_PUBLIC_API_URL || `${sandboxUrl}/api/`,
  clientId: client.id || `sandbox-${device.os}`,
  clientSecret: client.secret || 'sandbox-secret',

  pelnoGraphqlUrl: process.env.EXPO_PUBLIC_PELNO_GRAPHQL_URL || `${sandboxUrl}/graphql/pelno`,
  zezoGraphqlUrl: process.env.EXPO_PUBLIC_ZEZO_GRAPHQL_URL || `${sandboxUrl}/graphql/zezo`,
  zezoSocketUrl: process.env.EXPO_PUBLIC_ZEZO_SOCKET_URL || sandboxUrl.replace(/^http/, 'ws'),
  chainGraphqlUrl: process.env.EXPO_PUBLIC_CHAIN_GRAPHQL_URL || `${sandboxUrl}/graphql/chain`,
  lifoGraphqlUrl: process.env.EXPO_PUBLIC_LIFO_GRAPHQL_URL || `${sandboxUrl}/graphql/lifo`,
  brpGraphqlHost: process.env.EXPO_PUBLIC_BRP_GRAPHQL_HOST || sandboxUrl,
  brpApiUrl: process.env.EXPO_PUBLIC_BRP_API_URL || `${sandboxUrl}/brp/`,

  webUrl,
  imageHost: process.env.EXPO_PUBLIC_IMAGE_HOST || `${sandboxUrl}/media`,
  pictureStoreUrl: process.env.EXPO_PUBLIC_PICTURE_STORE_URL || `${sandboxUrl}/media`,
  policyUrl: process.env.EXPO_PUBLIC_POLICY_URL || `${webUrl}/{language}/terms`,
  privacyUrl: process.env.EXPO_PUBLIC_PRIVACY_URL || `${webUrl}/{language}/privacy`,
  bookingUrl: process.env.EXPO_PUBLIC_BOOKING_URL || `${webUrl}/booking`,
  gettingStartedVideoUrl: process.env.EXPO_PUBLIC_GETTING_STARTED_VIDEO_URL || `${sandboxUrl}/media/video/class.mp4`,
  padelLevelsUrl: process.env.EXPO_PUBLIC_PADEL_LEVELS_URL || `${webUrl}/padel-levels`,

  vimeoApiUrl: process.env.EXPO_PUBLIC_VIMEO_API_URL || `${sandboxUrl}/services/vimeo/`,
  vimeoToken: process.env.EXPO_PUBLIC_VIMEO_TOKEN || '0123456789abcdef0123456789abcdef',
  youtubeUrl: process.env.EXPO_PUBLIC_YOUTUBE_URL || `${sandboxUrl}/services/youtube`,
  youtubePictureHost: process.env.EXPO_PUBLIC_YOUTUBE_PICTURE_HOST || `${sandboxUrl}/services/youtube`,

  chainSiteUrl: {
    se: process.env.EXPO_PUBLIC_CHAIN_SITE_URL_SE || `${webUrl}/chain/se`,
    no: process.env.EXPO_PUBLIC_CHAIN_SITE_URL_NO || `${webUrl}/chain/no`,
    de: process.env.EXPO_PUBLIC_CHAIN_SITE_URL_DE || `${webUrl}/chain/de`,
  },
  chainMemberPagesUrl: {
    se: process.env.EXPO_PUBLIC_CHAIN_MEMBER_PAGES_URL_SE || `${webUrl}/chain-members/se`,
    no: process.env.EXPO_PUBLIC_CHAIN_MEMBER_PAGES_URL_NO || `${webUrl}/chain-members/no`,
    de: process.env.EXPO_PUBLIC_CHAIN_MEMBER_PAGES_URL_DE || `${webUrl}/chain-members/de`,
  },

  supportMailDomain: process.env.EXPO_PUBLIC_SUPPORT_MAIL_DOMAIN || 'example.com',
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || '',
  supportEmailDe: process.env.EXPO_PUBLIC_SUPPORT_EMAIL_DE || '',
  supportEmailNb: process.env.EXPO_PUBLIC_SUPPORT_EMAIL_NB || '',
  supportMessengerUrl: process.env.EXPO_PUBLIC_SUPPORT_MESSENGER_URL || `${webUrl}/messenger`,
  centerSupportUrl: process.env.EXPO_PUBLIC_CENTER_SUPPORT_URL || `${webUrl}/center-support`,
  contentEmail: process.env.EXPO_PUBLIC_CONTENT_EMAIL || 'content@example.com',
  letterReceiverEmail: process.env.EXPO_PUBLIC_LETTER_RECEIVER_EMAIL || 'letters@example.com',

  facebookAppId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '',
  /** Typed into a code field, these switch things on the device. */
  developerCodes: {
    staging: process.env.EXPO_PUBLIC_CODE_STAGING || 'plumbor',
    production: process.env.EXPO_PUBLIC_CODE_PRODUCTION || 'wexfalquin',
    experimental: process.env.EXPO_PUBLIC_CODE_EXPERIMENTAL || 'tumbrek',
    crash: process.env.EXPO_PUBLIC_CODE_CRASH || 'volmpiker',
    fendraStaging: process.env.EXPO_PUBLIC_CODE_FENDRA_STAGING || 'qorvu_mindlex',
    debug: process.env.EXPO_PUBLIC_CODE_DEBUG || 'snerplovax',
  },

  sentryDsn: process.env.EXPO_PUBLIC_SENTRY_DSN || '',
};
