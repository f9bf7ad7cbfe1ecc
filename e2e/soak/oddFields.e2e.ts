import { expect } from '@playwright/test';
import { tour } from '@tour/entries';
import { editions } from '@/config/editions';
import { seededRandom } from '../../sandbox/core/db';
import { isFullRun, test } from './fixtures';
import type { OddField, Spoil } from './network';
import { pick, pickOddField } from './oddFields';
import { callsOfEveryScreen, countOf, outcomeOf, problemsOf, withoutRareCalls } from './outcome';

const seed = process.env.SOAK_SEED ?? '1';
const tries = Number(process.env.SOAK_TRIES ?? 200);

/** More would hide each other: what stands in a list's place hides its entries. */
const AT_ONCE = 5;

// Before the sign-in, hardly anything is asked for.
const rows = editions
  .flatMap(({ id }) => tour.filter((row) => row.edition === id && row.who !== 'signedOut'))
  .filter((_, index) => isFullRun || index % 6 === 0);

for (const row of rows) {
  const { name, edition } = row;
  test(`odd fields: the screen ${name}`, async ({ rig }) => {
    test.setTimeout(600_000);
    const random = seededRandom(`${name} ${seed}`);
    const shared = await callsOfEveryScreen(rig, edition);
    const visit = (spoil?: Spoil) => rig.open(name, edition, { spoil }).then(() => outcomeOf(rig));
    const { screen, problems } = await visit();
    // They arrive in any order, and the seed must find the same one.
    const replies = Object.entries(await rig.replies()).sort(([a], [b]) => a.localeCompare(b));
    const own = replies.filter(([request]) => countOf(screen.calls, request) > countOf(shared, request));
    const found = problems;
    // A part that no route shows often asks for nothing itself.
    const hasReplies = 'route' in row ? replies.length > 0 : own.length > 0;

    for (let left = Math.ceil(tries / rows.length); left > 0 && hasReplies; left -= 1) {
      // What every screen asks for gets its turn on the others, too.
      const [request, reply] = pick(own.length > 0 && random() < 0.8 ? own : replies, random) ?? ['', {}];
      // A GraphQL server checks the types of its replies itself.
      const oddities = request.startsWith('GraphQL') ? [null] : undefined;
      const fields = Array.from({ length: AT_ONCE }, () => pickOddField(reply, random, oddities) ?? []).flat();
      if (fields.length === 0) continue;
      const problemsWith = async (fields: OddField[]) => {
        const spoiled = problemsOf(await visit({ request, fields }), request, screen);
        const changes = fields.map(({ path, value }) => `${path.join('.')} ${JSON.stringify(value) ?? 'missing'}`);
        const problems = await withoutRareCalls(spoiled, request, visit);
        return problems.map((problem) => `${request}, ${changes.join(' and ')}: ${problem}`);
      };
      test.info().annotations.push({ type: 'spoiled', description: `${request}, ${fields.length} fields` });
      if ((await problemsWith(fields)).length === 0) continue;
      // The second look names the field, and tells what breaks from a video that was slow to load.
      const alone: string[] = [];
      for (const field of fields) alone.push(...(await problemsWith([field])));
      found.push(...(alone.length > 0 ? alone : await problemsWith(fields)));
    }
    expect(found, `To replay: npm run soak -- 'odd fields: the screen ${name}$' --seed=${seed}`).toEqual([]);
  });
}
