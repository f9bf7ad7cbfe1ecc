import { expect, type Page } from '@playwright/test';
import { tour } from '@tour/entries';
import { field } from '../support/controls';
import type { Save, Step } from './area';
import { saves } from './areas';
import { isFullRun, type Rig, type Screen, test } from './fixtures';
import { FAULTS, type Spoil } from './network';
import { callsOfEveryScreen, outcomeOf, problemsOf } from './outcome';

const SHORT_RUN = ['a comment'];
const CONTROLS = ['button', 'radio', 'checkbox', 'switch', 'tab'] as const;

async function take(rig: Rig, steps: Step[]): Promise<void> {
  for (const step of steps) {
    await rig.after(1000);
    const [name, text] = Array.isArray(step) ? step : [step];
    const named = (role: Parameters<Page['getByRole']>[0]) => rig.page.getByRole(role, { name, exact: true });
    if (text !== undefined) await field(rig.page, name).last().fill(text);
    else if (String(name).includes('I approve')) await named('checkbox').press('Space');
    else
      await CONTROLS.map(named)
        .reduce((either, or) => either.or(or))
        .last()
        .click();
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

async function attempt(rig: Rig, { done }: Save, steps: Step[], spoil?: Spoil) {
  await rig.after(1000);
  await rig.spoil(spoil);
  await take(rig, steps);
  // A text of success may stay for a moment only.
  await rig.after(500);
  const atOnce = await textOf(rig, []);
  const outcome = await outcomeOf(rig);
  const names = outcome.screen.controls.map(({ name }) => name);
  const text = await textOf(rig, [...names, ...outcome.alerts]);
  return { ...outcome, text, atOnce, looksDone: looksDone(done, outcome.screen, text, atOnce) };
}

for (const save of saves.filter(({ name }) => isFullRun || SHORT_RUN.includes(name))) {
  const { name, entry, steps = [], send, again = send, request, keeps = [], isCommand, closesFirst, notice } = save;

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
    expect(sound.screen.calls).toContain(request);

    const found: string[] = [];
    for (const spoiled of new Set(sound.screen.calls.filter((call) => !shared.includes(call)))) {
      for (const [fault, reply] of Object.entries(FAULTS)) {
        const outcome = await run({ request: spoiled, ...reply });
        const problems = problemsOf(outcome, spoiled, sound.screen);
        if (spoiled === request && !(isCommand && successes.includes(fault))) {
          const { looksDone, text, atOnce, alerts } = outcome;
          if (looksDone && !closesFirst) problems.push('It looks as if it had worked');
          const isTold = notice ? (atOnce + text).includes(notice) : alerts.length === 1;
          if (!isTold) problems.push(`It gave ${alerts.length} alerts: ${alerts}`);
          problems.push(...keeps.filter((typed) => !text.includes(typed)).map((typed) => `"${typed}" is lost`));
          if (!looksDone && !(await attempt(rig, save, again)).looksDone) problems.push('A second try does not work');
        }
        found.push(...problems.map((problem) => `${spoiled}, ${fault}: ${problem}`));
        test.info().annotations.push({ type: 'spoiled', description: `${spoiled}, ${fault}` });
      }
    }
    expect(found).toEqual([]);
  });
}
