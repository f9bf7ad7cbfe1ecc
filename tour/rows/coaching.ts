/*
 * Builds the rows for the coaching program pages. `program` and `atHome` make rows that need
 * nothing but an id, while the pages that want loaded data go through `load`, which asks the store
 * for the active product and rejects if there is none. The row functions then pick or rename the
 * fields that their page takes.
 */
import { demoProgramIds as programs } from '../../sandbox/coaching/demoIds';
import type { TourRow, TourStore } from '../types';

/**
 * The edition comes last so that it can be left out: `program-marvo` is the same program as
 * `program`, opened in another edition.
 */
const program = (name: string, id: number, shows: string, edition: TourRow['edition'] = 'pelno'): TourRow => ({
  name,
  edition,
  route: 'active_program',
  params: { id },
  shows,
});

/**
 * Falls back to the `strong` program. An empty result becomes an error with the id in it, so
 * `addOns` and `thisWeek` can use the product without checking it.
 */
async function load({ dispatch }: TourStore, id: number = programs.strong) {
  const { loadActiveCoachProduct } = await import('@/store/coaching/activeProgram');
  const loaded = await dispatch(loadActiveCoachProduct(id));
  if (!loaded) throw new Error(`The program ${id} could not be loaded.`);
  return loaded;
}

/**
 * Passes the product on whole, under the key `product`, unlike the rows that pick single fields.
 */
const addOns = async (store: TourStore) => ({ product: await load(store) });

/**
 * Two pairs of dates leave this function and must not be mixed up: `startDate` and `endDate` bound
 * the week from `openingWeek`, while `programStartDate` and `programEndDate` span the whole
 * program. `weekly: true` goes with the first pair; the row `program-days` opens the same route
 * without it.
 */
async function thisWeek(store: TourStore) {
  const { id, status, start_date, end_date, period_type } = await load(store);
  const { start, end } = (await import('@/features/coaching/plan')).openingWeek(start_date, end_date);
  const shown = { id, startDate: start, endDate: end, programStatus: status, weekly: true };
  return { ...shown, programStartDate: start_date, programEndDate: end_date, periodType: period_type };
}

/** The page of the home stack, which no edition's tabs show. */
const atHome = (name: string, id: number, shows: string): TourRow => ({
  name,
  edition: 'pelno',
  route: 'active_program',
  in: 'home',
  params: { id },
  shows,
});

export const coaching: TourRow[] = [
  program('program', programs.strong, 'Latest instruction'),
  program('program-marvo', programs.strong, 'Latest instruction', 'marvo'),
  program('program-ended', programs.ended, 'The coaching has ended'),
  program('program-pending', programs.pending, '5 days'),
  program('program-accepted', programs.accepted, 'Pay now'),
  program('program-meet-up', programs.meetUp, 'Meet up'),
  program('program-challenge', programs.challenge, 'Leaderboard'),
  atHome('home-program', programs.strong, 'Show plan'),
  atHome('home-program-applied', programs.applied, 'The coach is reviewing your application'),
  atHome('home-program-accepted', programs.accepted, 'Pay now'),
  atHome('home-program-denied', programs.denied, 'Remove application'),
  atHome('home-program-ended', programs.ended, 'What a race! Take two easy weeks now.'),
  {
    name: 'program-instructions',
    edition: 'pelno',
    route: 'active_program_instructions',
    // The default list applies when `instructions` is undefined; a null would pass through
    // unchanged. `coach` is handed on as it was loaded.
    params: async (store) => {
      const { instructions = [], coach } = await load(store);
      return { instructions, coach };
    },
    shows: 'Keep the weights from last week',
  },
  {
    name: 'program-add-ons',
    edition: 'pelno',
    route: 'active_program_files',
    params: addOns,
    shows: 'Eating for strength',
  },
  {
    name: 'program-week',
    edition: 'pelno',
    route: 'active_program_details',
    params: thisWeek,
    shows: 'Evening stretch',
  },
  {
    name: 'program-days',
    edition: 'pelno',
    route: 'active_program_details',
    params: { id: programs.strong, programStatus: 'active' },
    shows: 'Why rest days work',
  },
];
