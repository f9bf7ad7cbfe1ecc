/*
 * Describes saves as data: where to start, what to type and press, which request does the saving
 * and how the screen shows success. An entry is read in the order `steps`, `send` and, after a
 * failure, `again`. The other fields take no action; they say what to expect. The constants before
 * the list hold what several entries share, and two of them are spread into entries, so a change
 * there reaches all of those.
 */
import type { RouteName } from '@/navigation/types';

type Name = string | RegExp;

/** A control to press, or a field and what to type into it. */
export type Step = Name | [Name, string];

/**
 * `send` must hold the press that starts `request`, and what comes before it belongs in `steps`.
 * `request` is compared as plain text, so method, space and `:n` have to be written just as in the
 * recorded calls. Without `isCommand`, an empty reply counts as a failure. The text in `shows`
 * mustn't stand on the screen before the save, or a failed one would look done.
 */
export interface Save {
  name: string;
  /** The tour's entry to start at. */
  entry: string;
  /**
   * Left out where the screen can be sent as it opens, as for 'a feeling'.
   */
  steps?: Step[];
  /** The steps that send it. Every request that follows them is spoiled in turn. */
  send: Step[];
  /** The steps that send it again after a failure, if they are others. */
  again?: Step[];
  /** The request that saves. */
  request: string;
  /** It is sent with `command`, for which an empty reply is a success. */
  isCommand?: boolean;
  /** What must still be on the screen after a failure. */
  keeps?: string[];
  /** How a member can tell that it has worked. */
  done: { shows: string } | { leaves: RouteName };
}

/**
 * Holds a letter outside ASCII, an ampersand, a percent sign and a tag, which URL or HTML encoding
 * would change. `keeps` looks for it literally, so a text that came back escaped twice would count
 * as lost.
 */
const TEXT = 'Zoë & 50% <b>';
const EMAIL = 'tove@example.com';
/**
 * It stands in `keeps` as well: the value of a password field can be read even though the screen
 * shows dots.
 */
const PASSWORD = 'demo-password';

/**
 * Spread into the questionnaire, the account and the privacy settings, which differ in their steps
 * and in how they end.
 */
const preferences = { request: 'POST v3/user/me/preferences', isCommand: true };
/**
 * It has no `isCommand`, so the three entries that spread it must treat an empty 200 as a failure.
 */
const workout = { request: 'POST v5/workout' };
/**
 * The type is needed: without it the pairs would be inferred as arrays of strings, which don't fit
 * `[Name, string]`.
 */
const signUp: Step[] = [
  ['E-mail', EMAIL],
  ['Password', PASSWORD],
  ['Confirm Password', PASSWORD],
];

/**
 * Names serve as test titles and have to be unique. `again` is given where a failure leaves the
 * screen in another state than before `send`. For 'a comment', the first try presses Send after
 * TEXT was typed; the second presses the control that bears TEXT, then Send. The account's
 * deletion presses 'Delete my account' once to send, but twice to send again. Two entries may
 * share a request, as the two for `v3/user/me/code` do, since they start on different screens.
 */
export const saves: Save[] = [
  {
    name: 'a sign-in',
    entry: 'login',
    steps: [['E-mail', 'demo@example.com'], ['Password', PASSWORD], /^I approve/],
    send: ['Log In'],
    request: 'POST v3/oauth/token',
    keeps: ['demo@example.com', PASSWORD],
    done: { leaves: 'login' },
  },
  {
    name: 'a sign-up',
    entry: 'signup',
    steps: signUp,
    send: ['Sign Up'],
    request: 'POST v3/user/register',
    keeps: [EMAIL, PASSWORD],
    done: { leaves: 'signup' },
  },
  {
    name: 'a forgotten password',
    entry: 'forgot-password',
    steps: [['E-mail', 'demo@example.com']],
    send: ['Send'],
    request: 'POST v3/user/requestnewpassword',
    isCommand: true,
    keeps: ['demo@example.com'],
    done: { shows: 'We have sent you an e-mail' },
  },
  {
    name: "Marvo's member code",
    entry: 'marvo-member-code',
    steps: [['Code', 'MEMBER1']],
    send: ['Send'],
    request: 'POST v3/marvo/user/code',
    isCommand: true,
    keeps: ['MEMBER1'],
    done: { leaves: 'signupCodeMarvo' },
  },
  {
    name: 'a code in the onboarding',
    entry: 'onboarding-code',
    steps: [['Code', 'TEAM']],
    send: ['Send'],
    request: 'POST v3/user/me/code',
    keeps: ['TEAM'],
    done: { shows: 'Activated codes' },
  },
  {
    name: 'the questionnaire',
    entry: 'questionnaire-personal',
    steps: [['Weight (kg)', '71']],
    send: ['Next'],
    ...preferences,
    keeps: ['71'],
    done: { leaves: 'personal' },
  },
  {
    name: 'a weight',
    entry: 'diary-edit-weight',
    steps: [[/^Weight/, '71.5']],
    send: [/^(Save|Update)/],
    request: 'POST v3/weight/:n',
    isCommand: true,
    keeps: ['71.5'],
    done: { leaves: 'weightNotation' },
  },
  {
    name: 'steps',
    entry: 'diary-edit-steps',
    steps: [[/steps/i, '4321']],
    send: [/^(Save|Update)/],
    request: 'POST v3/steps',
    isCommand: true,
    keeps: ['4321'],
    done: { leaves: 'stepsNotation' },
  },
  {
    name: 'a feeling',
    entry: 'diary-edit-feeling',
    send: ['Save'],
    request: 'POST v3/feeling/:n',
    isCommand: true,
    done: { leaves: 'formNotation' },
  },
  {
    name: 'an injury',
    entry: 'diary-edit-injury',
    steps: [[/./, TEXT]],
    send: [/^(Save|Update)/],
    request: 'POST v3/injury/:n',
    isCommand: true,
    keeps: [TEXT],
    done: { leaves: 'injuryNotation' },
  },
  {
    name: 'a logged activity',
    entry: 'log-activity',
    steps: [
      [/^Name your workout/, TEXT],
      [/comment/i, 'Windy'],
    ],
    send: ['Save workout'],
    ...workout,
    keeps: [TEXT, 'Windy'],
    done: { leaves: 'logActivity' },
  },
  {
    name: 'a template',
    entry: 'log-activity-edit-template',
    steps: [[/^Name your/, TEXT]],
    send: [/^(Save|Update)/],
    request: 'POST v5/template/workout/:n',
    isCommand: true,
    keeps: [TEXT],
    done: { leaves: 'logActivity' },
  },
  {
    name: 'an activity type',
    entry: 'create-activity',
    steps: [['Name the activity', TEXT], 'Next', 'Sport', 'Next', 'Moderate', 'Next', 'Icon 14'],
    send: ['Done'],
    request: 'POST v3/activity',
    done: { leaves: 'createActivity' },
  },
  {
    name: 'a photo entry',
    entry: 'image-notation-edit',
    steps: [['Title (optional)', TEXT]],
    send: ['Save'],
    request: 'POST v3/image/:n',
    isCommand: true,
    keeps: [TEXT],
    done: { leaves: 'imageNotation' },
  },
  {
    name: "Torvane's activity",
    entry: 'log-torvane-activity',
    steps: [[/comment/i, TEXT]],
    send: [/^(Save|Update)/],
    request: 'POST v3/torvaneapp/notation',
    keeps: [TEXT],
    done: { leaves: 'logTorvaneActivity' },
  },
  {
    name: 'a workout as performed',
    entry: 'workout-figures',
    send: ['Save as performed'],
    ...workout,
    done: { shows: 'Nice work!' },
  },
  {
    name: 'a played workout',
    entry: 'player-quick',
    steps: [['kg', '22.5'], 'Done: Squat'],
    send: ['Back', 'Yes'],
    ...workout,
    keeps: ['22.5'],
    done: { shows: 'Nice work!' },
  },
  {
    name: 'a copy of a template',
    entry: 'workout-figures',
    send: ['More actions', 'Copy'],
    request: 'POST v5/template/workout/',
    isCommand: true,
    done: { shows: 'Your workout has been copied' },
  },
  {
    name: 'a shared workout',
    entry: 'workout',
    steps: ['Share', /Maja/],
    send: ['Send'],
    again: [/Maja/, 'Send'],
    request: 'POST v3/user/:n/copyrequest',
    isCommand: true,
    done: { shows: 'will soon receive a notification' },
  },
  {
    name: 'an accepted workout',
    entry: 'accept-workout',
    send: ['Accept'],
    request: 'POST v3/copyrequest/:n/accept',
    done: { shows: 'Go to workout' },
  },
  {
    name: 'a comment',
    entry: 'comments',
    steps: [['Comment', TEXT]],
    send: ['Send'],
    again: [TEXT, 'Send'],
    request: 'POST v3/streamitem/:n/comment',
    isCommand: true,
    keeps: [TEXT],
    done: { shows: 'Write an encouraging comment' },
  },
  {
    name: 'a new friend',
    entry: 'social-empty',
    steps: ['Friends', ['Find and add friends', 'sami'], 'Samir Rahimi'],
    send: ['Follow'],
    request: 'POST v3/friendrequest/:n',
    isCommand: true,
    done: { shows: 'Following' },
  },
  {
    name: 'the account',
    entry: 'account',
    steps: [['First name', TEXT]],
    send: ['Save'],
    ...preferences,
    keeps: [TEXT],
    done: { shows: 'Saved' },
  },
  {
    name: 'the privacy settings',
    entry: 'privacy-settings',
    steps: [/^Who can see my maps/, 'All', 'Select'],
    send: ['Save'],
    ...preferences,
    done: { shows: 'Saved' },
  },
  {
    name: 'a code in the menu',
    entry: 'menu',
    steps: [['Code', 'studio']],
    send: ['Send'],
    request: 'POST v3/user/me/code',
    keeps: ['studio'],
    done: { shows: 'You are connected' },
  },
  {
    name: "the account's deletion",
    entry: 'delete-account',
    steps: ['Delete my account', /^Yes, /],
    send: ['Delete my account'],
    again: ['Delete my account', 'Delete my account'],
    request: 'DELETE v3/user/me',
    isCommand: true,
    done: { leaves: 'deleteAccount' },
  },
];
