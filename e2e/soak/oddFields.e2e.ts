import { expect } from '@playwright/test';
import { tour } from '@tour/entries';
import { editions } from '@/config/brands';
import { seededRandom } from '../../sandbox/core/db';
import { isFullRun, test } from './fixtures';
import { pick, pickOddField } from './oddFields';
import { callsOfEveryScreen, countOf, outcomeOf, problemsOf } from './outcome';

const seed = process.env.SOAK_SEED ?? '1';
const tries = Number(process.env.SOAK_TRIES ?? 200);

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
    await rig.open(name, edition);
    const { screen, problems } = await outcomeOf(rig);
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
      const field = pickOddField(reply, random, request.startsWith('GraphQL') ? [null] : undefined);
      if (!field) continue;
      const visit = async () => {
        await rig.open(name, edition, { spoil: { request, field } });
        return problemsOf(await outcomeOf(rig), request, screen);
      };
      const change = `${request}, ${field.path.join('.')} ${JSON.stringify(field.value) ?? 'missing'}`;
      // The second look tells what breaks from a video that was slow to load.
      if ((await visit()).length > 0) found.push(...(await visit()).map((problem) => `${change}: ${problem}`));
      test.info().annotations.push({ type: 'spoiled', description: change });
    }
    expect(found, `To replay: npm run soak -- 'odd fields: the screen ${name}$' --seed=${seed}`).toEqual([]);
  });
}
