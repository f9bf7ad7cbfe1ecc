/*
 * Forms the addresses of pictures and takes in uploaded ones. For a drawn picture, the title is
 * matched against an ordered list of subjects to choose a scene, and a simplified form of the
 * title becomes the seed, so one title leads to one address. Uploads are checked by how their
 * base64 text begins, and kept in the database under a new id.
 */
import { type Db, nextId } from '../core/db';
import { refuse } from '../core/refusal';
import type { Scene } from './scenes/scenes';

declare module '../core/db' {
  interface Db {
    /** Uploaded pictures as base64, by id. */
    uploads: Record<number, string>;
  }
}

/**
 * The seed goes into the path unchanged, so it has to be fit for an address.
 */
export const portrait = (seed: string, gender: 'female' | 'male') => `/media/portrait/${gender}/${seed}.svg`;

/** A drawn picture, the same for the same seed. */
export const photo = (scene: Scene, seed: string | number) => `/media/photo/${scene}/${seed}.svg`;

/** The first that a title speaks of is what its picture shows. */
const subjects: [RegExp, Scene][] = [
  [/^dumbbell$/, 'studio-curl'],
  [/^(glove|boxing)$/i, 'ring-punch'],
  [/^stairs$/, 'roof-stepup'],
  [/value.card/i, 'card'],
  [/personal.training|fitness.check|\bcoaches|^instruction/i, 'coached'],
  [/\b(test.week|goal)\b/i, 'book'],
  [/after dinner/i, 'park'],
  [/light a candle/i, 'calm'],
  [/ask for help/i, 'together'],
  [/sun go down|warm your feet|rest days/i, 'lake'],
  [/thirty minutes outside|new path|look back/i, 'hills'],
  [/danc/i, 'dance'],
  [/twelve|climb/i, 'boulder'],
  [/swim|pool|aqua|water aer/i, 'pool'],
  [/padel|tennis|court|squash|racket/i, 'court'],
  [/indoor cyc|spin|cycle/i, 'bikes'],
  [/yoga|stretch|mobility/i, 'yoga'],
  [/pilates/i, 'studio-legraise'],
  [/\bcore\b/i, 'studio-plank'],
  [/strong.back|your.back/i, 'lounge-birddog'],
  [/smoothie/i, 'smoothie'],
  [/towel|gym.bag/i, 'towel'],
  [/shoes/i, 'shoes'],
  [/\beat|food|dinner|meal|breakfast|protein|kitchen|cook/i, 'kitchen'],
  [/\brow(ing)?\b|gym.cardio|^pulse|on the move/i, 'club-rowing'],
  [/barbell|powerlift|singles|big day/i, 'barbell'],
  [/full.body/i, 'garage-hinge'],
  [/upper.body/i, 'loft-curl'],
  [/push.and.pull/i, 'loft-bench'],
  [/^film/i, 'garage-frontsquat'],
  [/lower.body|\blegs?\b|squat/i, 'club-frontsquat'],
  [/quick.start/i, 'studio-squat'],
  [/dumbbell|lift|strength|strong|muscle|gym/i, 'gym'],
  [/bike|cycling|\brid(e|ing)/i, 'ride'],
  [/heavy|kettlebell/i, 'weights'],
  [/class|circuit|hiit|burn|timer/i, 'class'],
  [/meditat|breath|\bmind|sleep|\bbed\b|quiet|still|lamps|recover|\bnap|evening\b(?!-sky)|\bface|\bcross/i, 'calm'],
  [/^run(ning)?$|couch/i, 'quay-run'],
  [/tempo|faster/i, 'track-run'],
  [/outdoors|marathon/i, 'snow-run'],
  [/\brun|jog|interval|tempo|pace|marathon|\bkm\b|kilomet|thousand.metres/i, 'street'],
  [/\bread|book|letter|writ|page|learn|question|checklist/i, 'book'],
  [/open.house|early|centre|first-visit/i, 'welcome'],
  [/volunteer|friend|someone|together|club|relay|campaign|habit|ball|stick/i, 'together'],
  [/lake|sunrise|shore|water|sky/i, 'lake'],
  [/winter/i, 'winter'],
  [/forest|tree|fresh|nature/i, 'forest'],
  [/europe on foot/i, 'beach-walk'],
  [/europe/i, 'summit-walk'],
  [/ridge|valley|snow|hill|mountain|\bview|summit|metres/i, 'hills'],
  [/walk|step|every.day|spring|city/i, 'park'],
];

/**
 * The first match wins, so narrow patterns must stand before broad ones: "Indoor cycling" finds
 * the bikes scene before the later pattern with "cycling" could make it a ride. The patterns have
 * no g flag, with which test would remember its position from one call to the next.
 */
export const sceneOf = (title: string, otherwise: Scene = 'gym'): Scene =>
  subjects.find(([words]) => words.test(title))?.[1] ?? otherwise;

/**
 * Each run of characters other than a to z, digits and underscore becomes one hyphen: "Strong
 * back!" gives /media/photo/lounge-birddog/strong-back-.svg.
 */
export const photoOf = (title: string, otherwise?: Scene) =>
  photo(sceneOf(title, otherwise), title.toLowerCase().replace(/\W+/g, '-'));

/**
 * Base64 turns three bytes into four characters, so the fixed bytes at the start of a format show
 * as a fixed beginning of the text. Only that beginning is looked at, not the rest of the picture.
 */
export function imageTypeOf(base64: string): string | undefined {
  if (base64.startsWith('/9j/')) return 'image/jpeg';
  return base64.startsWith('iVBOR') ? 'image/png' : undefined;
}

/** Keeps an uploaded picture, given as base64 with or without its "data:" head, and returns its address. */
export function storeUpload(db: Db, text: string): string {
  // A head that doesn't fit the pattern, such as one with "svg+xml", stays on the text, which then
  // fails the check of its beginning.
  const base64 = text.replace(/^data:image\/\w+;base64,/, '');
  // A blank is what a "+" turns into when it is sent unencoded.
  if (!imageTypeOf(base64) || base64.includes(' ')) refuse(400, 1, 'The picture is not a JPEG or PNG in base64');
  // The id is drawn only after the check, so a refused picture uses up none and leaves nothing
  // behind.
  const id = nextId(db);
  db.uploads[id] = base64;
  return `/media/upload/${id}`;
}
