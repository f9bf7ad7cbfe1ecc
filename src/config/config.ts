/*
 * Builds the one `config` object that other modules read. The running edition picks its row from a
 * table of functions, its switches are merged with the base ones, and the values from `settings`
 * are laid on top, so these win over a switch of the same name. All of it happens once, when the
 * module loads, so the edition and the user's language must be known by then.
 */
import { mergeDeep } from '@/lib/records';
import { baseConfig, baseStatisticsConfig, type EditionConfig } from '@/resources/__base/config';
import { brekko } from '@/resources/brekko/config';
import { fendra } from '@/resources/fendra/config';
import { kelstad } from '@/resources/kelstad/config';
import { kovanta } from '@/resources/kovanta/config';
import { marvo } from '@/resources/marvo/config';
import { morvanta } from '@/resources/morvanta/config';
import { olvika } from '@/resources/olvika/config';
import { ostavo } from '@/resources/ostavo/config';
import { pelno } from '@/resources/pelno/config';
import { quillon } from '@/resources/quillon/config';
import { sorvik } from '@/resources/sorvik/config';
import { telmark } from '@/resources/telmark/config';
import { torvane } from '@/resources/torvane/config';
import { vollaro } from '@/resources/vollaro/config';
import { yolmi } from '@/resources/yolmi/config';
import { zenvik } from '@/resources/zenvik/config';
import { type EditionTable, inLine } from './editions';
import { edition } from './isWL';
import { getUserLanguage } from './locale';
import { settings } from './settings';

/** Functions, so that only the running edition's file is ever run. */
const editionConfigs: EditionTable<() => EditionConfig> = {
  brekko: () => brekko,
  fendra: () => fendra,
  kelstad: () => kelstad,
  kovanta: () => kovanta,
  marvo: () => marvo,
  morvanta: () => morvanta,
  olvika: () => olvika,
  ostavo: () => ostavo,
  pelno: () => pelno,
  quillon: () => quillon,
  sorvik: () => sorvik,
  // Also serves Telmark Global, which has no row of its own: inLine falls back to the nearest
  // edition that it takes after.
  telmark: () => telmark,
  torvane: () => torvane,
  vollaro: () => vollaro,
  yolmi: () => yolmi,
  zenvik: () => zenvik,
};

/**
 * Without a known edition the app gets no tabs and, as null is not undefined, no default
 * statistics cards either.
 */
const own = inLine(editionConfigs, edition)?.() ?? { config: { tabs: [] }, statisticsConfig: null };
const switches = mergeDeep(baseConfig, own.config);
/**
 * Replaces the first `{language}` only: with 'sv', `terms-{language}` becomes `terms-sv`, and an
 * address without the mark stays as it is.
 */
const inUserLanguage = (address: string) => address.replace('{language}', getUserLanguage());

/** The running edition's switches, joined with the addresses and keys that this build was given. */
export const config = {
  ...switches,
  appName: edition?.name ?? '',
  deepLinkName: edition?.brand ?? '',
  apiUrl: settings.apiUrl,
  apiKey: settings.clientId,
  apiSecret: settings.clientSecret,
  policyUrl: inUserLanguage(settings.policyUrl),
  privacyUrl: inUserLanguage(settings.privacyUrl),
  fendraAppSyncDomain: settings.chainGraphqlUrl,
  bookingUrl: settings.bookingUrl,
  letterReceiverEmail: settings.letterReceiverEmail,
  supportMessengerUrl: settings.supportMessengerUrl,
  brpBookingsConfig: { ...switches.brpBookingsConfig, brpApiUrl: settings.brpApiUrl },
};

/** The cards that a member sees before choosing their own. */
export const statisticsConfig = own.statisticsConfig === undefined ? baseStatisticsConfig : own.statisticsConfig;
