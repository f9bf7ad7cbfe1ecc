import { spinning } from './areas';
import type { Rig, Screen } from './fixtures';

/** Longer than every round of retries in the app. */
const PATIENCE_MS = 6000;
const MOST_ALERTS = 3;
const MOST_TRIES = 16;
const NOT_MADE = 'The request was not made';

export interface Outcome {
  screen: Screen;
  alerts: string[];
  problems: string[];
}

export const countOf = (calls: string[], request: string) => calls.filter((call) => call === request).length;

/** Waits until the app has done all that it will, and closes its alerts. */
export async function outcomeOf(rig: Rig): Promise<Outcome> {
  const alerts: string[] = [];
  let screen = await rig.after(PATIENCE_MS);
  while (screen.alert && alerts.length <= MOST_ALERTS) {
    alerts.push(screen.alert);
    // The first goes no further: it cancels, or there is no other.
    await rig.page.locator('dialog[open]').last().locator('button').first().dispatchEvent('click');
    screen = await rig.after(PATIENCE_MS);
  }
  const problems = rig.harmIn(screen);
  if (screen.alert) problems.push(`Its alerts never end: ${screen.alert}`);
  return { screen, alerts, problems };
}

/** What is wrong after `request` failed, given how the screen looks when nothing does. */
export function problemsOf({ screen, problems }: Outcome, request: string, sound: Screen): string[] {
  const tries = countOf(screen.calls, request);
  const hasWayBack = screen.controls.some(({ name }) => /^(Back|Close|Show the list)$/.test(name));
  const maySpin = hasWayBack && spinning.some((pattern) => pattern.test(request));
  return [
    ...problems,
    tries === 0 && NOT_MADE,
    tries > MOST_TRIES * Math.max(1, countOf(sound.calls, request)) && `It tried ${tries} times`,
    !maySpin && screen.spinners.length > sound.spinners.length && `A spinner never ends: ${screen.spinners}`,
    screen.controls.length === 0 && sound.controls.length > 0 && 'Nothing is left to press',
  ].filter((problem) => typeof problem === 'string');
}

/**
 * Leaves out a request that is missing also when nothing is spoiled. The first start of a page can draw a tab beneath
 * the screen before it is covered, whose lists no later start asks for.
 */
export async function withoutRareCalls(problems: string[], request: string, visit: () => Promise<Outcome>) {
  if (!problems.includes(NOT_MADE) || (await visit()).screen.calls.includes(request)) return problems;
  return problems.filter((problem) => problem !== NOT_MADE);
}

const sharedCalls = new Map<string, string[]>();

/** The calls of the start and of the tab beneath. They are swept once for each edition, not with every screen. */
export async function callsOfEveryScreen(rig: Rig, edition: string): Promise<string[]> {
  if (!sharedCalls.has(edition)) {
    await rig.openFirstTab(edition);
    sharedCalls.set(edition, (await outcomeOf(rig)).screen.calls);
  }
  return sharedCalls.get(edition) ?? [];
}
