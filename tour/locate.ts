import { barTabs, rootRows, type Session, Stacks } from '@/app/stacks/router';
import type { Row, StackName } from '@/app/stacks/stack';
import type { RouteName } from '@/navigation/types';

/** One navigator on the way to a screen: the row to open in it, and the route to put beneath that. */
export interface Step {
  row: Row;
  beneath?: RouteName;
}

interface Place {
  steps: Step[];
  rows: Row[];
  stack?: StackName;
  isTabBar?: boolean;
}

/** The root route that the tour borrows for what the edition itself never shows. */
export const SPARE_ROUTE = 'blank';

const tabsRow: Row = { name: 'tabs', component: () => null };

const stepTo = (row: Row, { rows: [first], isTabBar }: Place): Step => ({
  row,
  beneath: isTabBar || row === first ? undefined : first?.name,
});

/** Every navigator of the running edition, each once, the outer ones first. */
function placesOf(session: Session, isGamified: boolean): Place[] {
  const places: Place[] = [{ steps: [], rows: rootRows(session, tabsRow) }];
  const tabs = barTabs(isGamified).map(({ key }): Row => ({ name: key, stack: key }));
  const visit = (place: Place) => {
    for (const row of place.rows) {
      const steps = [...place.steps, stepTo(row, place)];
      if (row === tabsRow) visit({ steps, rows: tabs, isTabBar: true });
      else if ('stack' in row && !places.some(({ stack }) => stack === row.stack)) {
        places.push({ steps, rows: Stacks[row.stack]?.rows ?? [], stack: row.stack });
      }
    }
  };
  for (const place of places) visit(place);
  return places;
}

/** The way from the root to a route's screen. */
export function locate(target: { route: RouteName; in?: StackName }, session: Session, isGamified: boolean): Step[] {
  const shown = placesOf(session, isGamified);
  const unshown = (Object.keys(Stacks) as StackName[]).map(
    (stack): Place => ({
      steps: [{ row: { name: SPARE_ROUTE, stack }, beneath: shown[0]?.rows[0]?.name }],
      rows: Stacks[stack]?.rows ?? [],
      stack,
    }),
  );
  for (const place of [...shown, ...unshown]) {
    const row = place.rows.find((candidate) => candidate.name === target.route && 'screen' in candidate);
    if (row && (!target.in || target.in === place.stack)) return [...place.steps, stepTo(row, place)];
  }
  throw new Error(
    `No stack${target.in ? ` named "${target.in}"` : ''} of this edition holds the route "${target.route}".`,
  );
}
