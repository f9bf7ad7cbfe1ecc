/*
 * Declares one test per save that repeats it with its requests spoiled in turn and gathers what
 * goes wrong. A first run with nothing spoiled gives the list of requests and the screen to
 * compare with. Each later run opens the entry anew, takes the preparing steps, then spoils one
 * request with one fault and sends. For the request that saves, the test also wants a message, the
 * typed text kept and a second try that works. Problems go into one list, so that a single one
 * doesn't hide the rest.
 */
import { expect, type Page } from '@playwright/test';
import { tour } from '@tour/entries';
import { field } from '../support/controls';
import type { Save, Step } from './area';
import { saves } from './areas';
import { isFullRun, type Rig, type Screen, test } from './fixtures';
import { FAULTS, LOST_ANSWER, type Spoil } from './network';
import { callsOfEveryScreen, outcomeOf, problemsOf } from './outcome';

const SHORT_RUN = ['a comment'];
const CONTROLS = ['button', 'radio', 'checkbox', 'switch', 'tab'] as const;

async function take(rig: Rig, steps: Step[]): Promise<void> {
  for (const step of steps) {
    await rig.after(1000);
    // Pairs and regular expressions are objects too, so it is `hold` that tells a held step. A
    // pair such as ['Code', 'TEAM'] gives a name and a text to fill in, while 'Send' is wrapped to
    // give a name alone.
    const isHeld = typeof step === 'object' && 'hold' in step;
    const [name, text] = Array.isArray(step) ? step : [isHeld ? step.hold : step];
    const named = (role: Parameters<Page['getByRole']>[0]) => rig.page.getByRole(role, { name, exact: true });
    if (text !== undefined) await field(rig.page, name).last().fill(text);
    else if (String(name).includes('I approve')) await named('checkbox').press('Space');
    else
      await CONTROLS.map(named)
        .reduce((either, or) => either.or(or))
        .last()
        .click({ button: isHeld ? 'right' : 'left' });
  }
}

/** All that can be read on the screen, also in its fields. */
async function textOf({ page }: Rig, others: string[]): Promise<string> {
  const values = await page
    .locator('input:visible, textarea:visible')
    .evaluateAll((fields: HTMLInputElement[]) => fields.map(({ value }) => value));
  return [await page.locator('body').innerText(), ...values, ...others].join('\n');
}

function looksDone(done: Save['done'], { route }: Screen, text: string, atOnce: string): boolean {
  if ('shows' in done) return (atOnce + text).includes(done.shows);
  return 'hides' in done ? !text.includes(done.hides) : route !== done.leaves;
}

/**
 * The spoil is set after a pause that follows the preparing steps, so it is meant for what `steps`
 * sends here.
 */
async function attempt(rig: Rig, { done }: Save, steps: Step[], spoil?: Spoil) {
  await rig.after(1000);
  await rig.spoil(spoil);
  await take(rig, steps);
  // A text of success may stay for a moment only.
  await rig.after(500);
  const atOnce = await textOf(rig, []);
  const outcome = await outcomeOf(rig);
  const names = outcome.screen.controls.map(({ name }) => name);
  // Control names and alerts are added, since a label that is read out need not stand in the
  // body's text.
  const text = await textOf(rig, [...names, ...outcome.alerts]);
  return { ...outcome, text, atOnce, looksDone: looksDone(done, outcome.screen, text, atOnce) };
}

for (const save of saves.filter(({ name }) => isFullRun || SHORT_RUN.includes(name))) {
  const { name, entry, steps = [], send, again = send, request, keeps = [], isCommand, closesFirst } = save;
  const { notice, already } = save;

  // The booking system tells of a failure by its status alone.
  const successes = request.includes(' brp/') ? ['a 200 with {}', 'a 200 with status "error"'] : ['a 200 with {}'];

  test(`sweep: the save of ${name}`, async ({ rig }) => {
    test.setTimeout(600_000);
    const edition = tour.find((row) => row.name === entry)?.edition ?? '';
    const shared = await callsOfEveryScreen(rig, edition);
    const run = async (spoil?: Spoil) => {
      await rig.open(entry, edition);
      await take(rig, steps);
      return attempt(rig, save, send, spoil);
    };
    const sound = await run();
    expect(sound, 'with nothing spoiled').toMatchObject({ looksDone: true, problems: [] });
    // Without this, a misspelt `request` would match no call, and the checks of the save below
    // would never run.
    expect(sound.screen.calls).toContain(request);

    const found: string[] = [];
    for (const spoiled of new Set(sound.screen.calls.filter((call) => !shared.includes(call)))) {
      const faults = { ...FAULTS, ...(spoiled === request && LOST_ANSWER) };
      for (const [fault, reply] of Object.entries(faults)) {
        const outcome = await run({ request: spoiled, ...reply });
        const problems = problemsOf(outcome, spoiled, sound.screen);
        // For a command an empty 200 is a success, so it owes no message and no second try.
        if (spoiled === request && !(isCommand && successes.includes(fault))) {
          const { looksDone, text, atOnce, alerts } = outcome;
          const hasWorked = fault in LOST_ANSWER;
          // After a lost answer the save may have gone through: looking done is then right, and
          // nothing need be told.
          if (!hasWorked || !looksDone) {
            if (looksDone && !closesFirst) problems.push('It looks as if it had worked');
            const isTold = notice ? (atOnce + text).includes(notice) : alerts.length === 1;
            if (!isTold) problems.push(`It gave ${alerts.length} alerts: ${alerts}`);
            problems.push(...keeps.filter((typed) => !text.includes(typed)).map((typed) => `"${typed}" is lost`));
          }
          // A form that already looks done isn't sent again. After a lost answer, the second try
          // may also end in the text of `already`.
          const second = looksDone ? outcome : await attempt(rig, save, again);
          const isKnown = hasWorked && already !== undefined && second.text.includes(already);
          if (!second.looksDone && !isKnown) problems.push('A second try does not work');
        }
        found.push(...problems.map((problem) => `${spoiled}, ${fault}: ${problem}`));
        test.info().annotations.push({ type: 'spoiled', description: `${spoiled}, ${fault}` });
      }
    }
    expect(found).toEqual([]);
  });
}
