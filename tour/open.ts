/*
 * Turns the name of a tour entry into an opening for the app: an initial navigation state, plus
 * the rows that borrow the spare route. The visitor is signed in first, since the session read
 * from the store decides where a screen is found. The steps found by `locate` are then nested into
 * one state, and the screen's code is loaded before the result is returned.
 */
import type { InitialState } from '@react-navigation/native';
import type { Opening } from '@/app/entrance';
import { screenEntry } from '@/app/registry/registry';
import { selectIsGamified, selectSession } from '@/app/stacks/router';
import { loadEntry } from '@/ui/useEntry';
import { tour } from './entries';
import { locate, SPARE_ROUTE, type Step } from './locate';
import { signInAs } from './signIn';
import type { TourRow, TourStore } from './types';

/**
 * Nests the steps from the outside in and gives the params to the innermost route. Steps A, with B
 * beneath, and then C become the routes B and A, where A's own state holds C. The last route is
 * the one shown, so B is what going back from A reveals.
 */
function stateOf([step, ...inner]: Step[], params: object | undefined): InitialState | undefined {
  if (!step) return undefined;
  const top = inner.length ? { name: step.row.name, state: stateOf(inner, params) } : { name: step.row.name, params };
  return { routes: step.beneath ? [{ name: step.beneath }, top] : [top] };
}

/** Signs the row's visitor in, loads what it needs, and tells the app where to open. */
async function prepareRow(row: TourRow, store: TourStore): Promise<Opening> {
  await signInAs(row.who ?? 'demo', store);
  const session = selectSession(store.getState());
  const isGamified = selectIsGamified(store.getState());

  // An entry with its own component belongs to no stack, so it is placed on the spare route. Its
  // component is made after the sign-in and may read the visitor's data from the store.
  if ('component' in row) {
    const steps = locate({ route: SPARE_ROUTE }, session, isGamified);
    return {
      state: stateOf(steps, undefined),
      standIns: [{ name: SPARE_ROUTE, component: await row.component(store) }],
    };
  }

  const steps = locate(row, session, isGamified);
  const params = typeof row.params === 'function' ? await row.params(store) : row.params;
  // Steps that open a stack have no screen and yield false, which Promise.all lets through.
  await Promise.all(steps.map((step) => 'screen' in step.row && loadEntry(screenEntry(step.row.screen))));
  // Keeps just the steps on the spare route, so the list is empty for a route that the edition
  // shows itself.
  return {
    state: stateOf(steps, params),
    standIns: steps.map((step) => step.row).filter(({ name }) => name === SPARE_ROUTE),
  };
}

export function prepareEntry(name: string, store: TourStore): Promise<Opening> {
  const row = tour.find((entry) => entry.name === name);
  if (!row) throw new Error('The tour has no such entry.');
  return prepareRow(row, store);
}
