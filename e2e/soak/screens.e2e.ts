/*
 * Opens screens again and again, each time with one of their requests spoiled, and expects no
 * problem and no unexpected alert. A visit with nothing spoiled comes first: it supplies the
 * requests to spoil and the screen that later visits are compared with. `sweep` does this work
 * both for an edition's start and for a single screen.
 */
import { expect } from '@playwright/test';
import { tour } from '@tour/entries';
import { editions } from '@/config/editions';
import { loud } from './areas';
import { isFullRun, type Screen, test } from './fixtures';
import { FAULTS, type Spoil } from './network';
import { callsOfEveryScreen, countOf, type Outcome, outcomeOf, problemsOf, withoutRareCalls } from './outcome';

const SHORT_RUN = ['friend', 'workout'];

type Visit = (spoil?: Spoil) => Promise<Outcome>;

/**
 * `visit` must open the screen anew on each call, or what one fault left behind would blur the
 * next.
 */
async function sweep(visit: Visit, sound: Screen, requests: string[]): Promise<string[]> {
  const found: string[] = [];
  for (const request of new Set(requests)) {
    for (const [fault, reply] of Object.entries(FAULTS)) {
      const outcome = await visit({ request, ...reply });
      const problems = await withoutRareCalls(problemsOf(outcome, request, sound), request, visit);
      // Only requests that match a pattern in `loud` may raise an alert when spoiled.
      if (outcome.alerts.length > 0 && !loud.some((pattern) => pattern.test(request)))
        problems.push(`Not silent: ${outcome.alerts}`);
      found.push(...problems.map((problem) => `${request}, ${fault}: ${problem}`));
      test.info().annotations.push({ type: 'spoiled', description: `${request}, ${fault}` });
    }
  }
  return found;
}

test.describe.configure({ timeout: 600_000 });

// In a short run the list is empty, so none of these tests is declared.
for (const { id } of isFullRun ? editions : []) {
  test(`sweep: the start of ${id}`, async ({ rig }) => {
    const visit: Visit = async (spoil) => {
      await rig.openFirstTab(id, { spoil });
      return outcomeOf(rig);
    };
    const { screen, problems } = await visit();
    expect([...problems, ...(await sweep(visit, screen, screen.calls))]).toEqual([]);
  });
}

// An edition's rows share a browser process for as long as they follow one another.
const rows = editions.flatMap(({ id }) => tour.filter(({ edition }) => edition === id));

for (const { name, edition } of rows.filter(({ name }) => isFullRun || SHORT_RUN.includes(name))) {
  test(`sweep: the screen ${name}`, async ({ rig }) => {
    const shared = await callsOfEveryScreen(rig, edition);
    const visit: Visit = (spoil) => rig.open(name, edition, { spoil }).then(() => outcomeOf(rig));
    const { screen, problems } = await visit();
    // Counts are compared, not mere presence: a call made twice here and once in `shared` is kept,
    // since 2 > 1.
    const own = screen.calls.filter((call) => countOf(screen.calls, call) > countOf(shared, call));
    expect([...problems, ...(await sweep(visit, screen, own))]).toEqual([]);
  });
}
