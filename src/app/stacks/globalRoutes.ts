/*
 * Combines shared lists of rows into one list of global routes for each kind of router.
 * `presented` gives a list of names one way of appearing, so the same route can be a modal in one
 * router and a card in another.
 */
import { presented, type Row } from './stack';

// The routes of the root stacks that every screen can open, whoever is signed in.

const everywhere: Row[] = [
  ...presented('overlay', [
    'demo_lightbox',
    'program_purchased_lightbox',
    'retry_lightbox',
    'first_channel_lightbox',
    'achievement_info_lightbox',
    'info_lightbox',
    'markdown_lightbox',
    'image_lightbox',
    'exercise_lightbox',
    'value_input',
    'value_select',
    'value_slide_select',
    'duration_picker',
    'pick_image',
    'fullscreenVideo',
    'formNotation',
  ]),
  ...presented('modal', [
    'performWorkoutList',
    'videoWorkout',
    'selectActivity',
    'selectChallengeActivity',
    'logActivity',
    'createActivity',
    'imageNotation',
    'weightNotation',
    'stepsNotation',
    'injuryNotation',
    'pdf_viewer',
    'postInput',
    'blank',
    // The profile settings open these, and every router holds those.
    'rewards_and_achievements',
    'join_mission',
    'all_missions',
    'streaks',
    'streakDetails',
    { name: 'profileScene', stack: 'profileScene' },
  ]),
  ...presented('card', ['chat', 'achievement_info', 'genericWebViewScene']),
  ...presented('fade', ['ChatImage']),
];

/**
 * Kept as bare names because the presentation differs: modal in the main and letters lists, card
 * in the generic one.
 */
const strengthLogging = ['logExercises', 'selectExercise', 'editStrengthExercise'] as const;

const editionLogging = presented('modal', [
  'selectTorvaneActivity',
  'logTorvaneActivity',
  'selectMorvantaActivity',
  'logMorvantaActivity',
]);

/**
 * Left out of `lettersGlobals`, as are the editions' own logging routes.
 */
const bookingLightboxes = presented('overlay', ['vdl_booking_info_lightbox', 'fendraBookingInfoLightbox']);

export const mainGlobals: Row[] = [
  ...everywhere,
  ...editionLogging,
  ...bookingLightboxes,
  ...presented('modal', [...strengthLogging, 'memberQr']),
];

/**
 * `createActivity` and `imageNotation` stand here as cards, and again as modals within
 * `everywhere`. Before reordering these spreads, look at how rows with the same name are resolved.
 */
export const genericGlobals: Row[] = [
  ...presented('card', [...strengthLogging, 'createActivity', 'imageNotation', 'workout']),
  ...everywhere,
  ...editionLogging,
  ...bookingLightboxes,
  ...presented('modal', ['rankNotation']),
];

/**
 * `notifications` is a nested stack here, laid over the rest as a modal.
 */
export const lettersGlobals: Row[] = [
  ...everywhere,
  ...presented('modal', [...strengthLogging]),
  { name: 'notifications', stack: 'notifications', presentation: 'modal' },
];
