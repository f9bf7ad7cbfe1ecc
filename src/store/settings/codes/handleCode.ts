/*
 * Takes the text of a code field and either redeems it through `sendCode` or, if it matches a
 * developer code from the settings, runs that code's action on the device. The outcome goes to
 * `onDone`, where `{ internal: true }` means that an alert has already told the member. Announcing
 * any other outcome is up to the caller, with one function for a redeemed connection and one for a
 * refusal.
 */
import { codeIn, type ServerError } from '@/api/ResponseError';
import type { CodeConnection, CodeRedemptionResult } from '@/api/settings/codeRecords';
import { settings } from '@/config/settings';
import { spacedDash } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { testCrash } from '@/platform/reports';
import { confirm, showMessage } from '../../dialogs';
import { setStaging } from '../../shell/actions';
import { enableExperimentalFeatures, enableFendraStagingAPI, enablePelnoDebugMode } from '../../signIn/actions';
import type { AppDispatch, Thunk } from '../../types';
import { sendCode } from './actions';

interface DeveloperCode {
  title?: string;
  message: string;
  /** The field is told, and empties itself. */
  tellsField?: boolean;
  /**
   * Shows a question that can be declined, in place of a message whose button runs the code.
   */
  asks?: boolean;
  /**
   * The result is not awaited, so a promise returned here has to handle its own failures.
   */
  run: (dispatch: AppDispatch) => unknown;
}

/**
 * Keyed by the names in the settings, so a name added there does not compile until it has an entry
 * here.
 */
const developerCodes: Record<keyof typeof settings.developerCodes, DeveloperCode> = {
  staging: {
    title: 'Code push',
    message: 'Staging deployment activated.',
    tellsField: true,
    // This also checks for an update at once, and the app restarts if one was downloaded.
    run: (dispatch) => dispatch(setStaging(true)),
  },
  production: {
    title: 'Code push',
    message: 'Production deployment activated.',
    tellsField: true,
    run: (dispatch) => dispatch(setStaging(false)),
  },
  experimental: {
    message: 'Experimental features activated.',
    tellsField: true,
    run: (dispatch) => dispatch(enableExperimentalFeatures()),
  },
  crash: { message: 'Do you want to test a crash?', asks: true, run: () => testCrash() },
  fendraStaging: { message: 'Fendra Staging API activated.', run: (dispatch) => dispatch(enableFendraStagingAPI()) },
  debug: { message: 'Pelno Debug mode enabled', run: (dispatch) => dispatch(enablePelnoDebugMode()) },
};

/**
 * Just the typed text is put in lower case, so the codes in the settings must be lower case to
 * match: "ABC" is compared as "abc". If two are equal, the first in the table wins.
 */
const developerCodeOf = (code: string): DeveloperCode | undefined =>
  (Object.keys(developerCodes) as (keyof typeof developerCodes)[])
    .filter((name) => settings.developerCodes[name] === code.toLocaleLowerCase())
    .map((name) => developerCodes[name])[0];

export const showEmptyCode = (): void => showMessage(strings('failed'), strings('home.profile.code_empty'));

/** What every code field does with its text. A developer code never leaves the device. */
export const handleSendCode =
  (code: string | undefined, onDone: (outcome: CodeRedemptionResult) => void): Thunk =>
  async (dispatch) => {
    // `onDone` is not called for an empty field, since the alert says it all.
    if (!code) return showEmptyCode();
    const own = developerCodeOf(code);
    if (!own) return void (await dispatch(sendCode(code, (outcome) => onDone(outcome))));

    const run = () => {
      if (own.tellsField) onDone({ internal: true });
      own.run(dispatch);
    };
    // A message leaves `run` to its button, and this thunk ends before the press. A question is
    // awaited, and declining it neither runs the code nor tells the field.
    if (!own.asks) showMessage(own.title ?? '', own.message, run);
    else if (await confirm('', own.message, { yes: strings('ok') })) run();
  };

const CHANNEL_SUFFIX = 'channel access code';

function textOf({ type, name }: Partial<CodeConnection>): string {
  // Without a name the gap is left out too, so the text does not end in spaces.
  const named = (text: string, gap: string) => (name ? text + gap + name : text);
  switch (type) {
    case 'shop_code':
      if (!name) return strings('home.profile.code_added_default');
      if (!name.includes(CHANNEL_SUFFIX)) return strings('home.profile.code_added_campaign');
      // "Lakeside channel access code 7" becomes "Lakeside ": the suffix and what follows it are
      // dropped, and the space before it stays.
      return `${strings('home.profile.code_added_channel')} ${name.split(CHANNEL_SUFFIX)[0]}`;
    case 'company_challenge':
      return named(strings('home.profile.code_added_challenge'), ' ');
    case 'company_challenge_team':
      return named(strings('home.profile.code_added_team'), '  ');
    case 'company_challenge_section':
      return named(strings('home.profile.code_added_section'), '  ');
    case 'challenge':
      return strings('home.profile.code_added_challenge');
    case 'company_group':
    case 'socialgroup':
      return strings('home.profile.code_added_group');
    // A missing connection ends up here as well, as it arrives as an empty object without a type.
    default:
      return strings('home.profile.code_added_default');
  }
}

/** Announces one connection of a redeemed code, and returns the text that it showed. */
export function handleCodeResultSuccess(connection: CodeConnection | undefined): string {
  const text = textOf(connection ?? {});
  showMessage(strings('home.profile.code_registered'), text);
  return text;
}

const refusals: Partial<Record<number, 'home.profile.code_failed_missing' | 'home.profile.code_failed_expired'>> = {
  2044: 'home.profile.code_failed_missing',
  400: 'home.profile.code_failed_expired',
};

export function handleCodeResultError(code: string, serverError: ServerError): void {
  // A refusal without a code is looked up as 0, which has no entry, and so gets the general reason
  // like an unknown code.
  const reason = refusals[codeIn(serverError) ?? 0] ?? 'home.profile.code_failed';
  showMessage(strings('failed'), `${code}${spacedDash()}${strings(reason)}`);
}
