/*
 * Runs one random walk for each chosen edition: the monkey picks a step from the last screen, the
 * step is taken, a second of the app's time passes, and the first harm ends the test. A step is
 * logged before it is taken, so the log includes the one that failed.
 */
import { editions } from '@/config/editions';
import { isFullRun, type Screen, test } from './fixtures';
import { Monkey } from './monkey';

const SHORT_RUN = ['pelno', 'marvo'];

const seed = process.env.SOAK_SEED ?? '1';
const stepCount = Number(process.env.SOAK_STEPS ?? 40);

for (const { id } of editions.filter(({ id }) => isFullRun || SHORT_RUN.includes(id))) {
  test(`monkey: ${id} survives ${stepCount} steps`, async ({ rig }) => {
    // Real time: 40 steps allow 90 + 60 = 150 seconds.
    test.setTimeout(90_000 + stepCount * 1500);
    const monkey = new Monkey(rig, id, seed);
    const steps: string[] = [];
    let screen: Screen | undefined;
    try {
      while (steps.length < stepCount) {
        const step = monkey.next(screen);
        steps.push(`${steps.length + 1}. ${screen?.route ?? 'start'}: ${step.text}`);
        await step.take();
        screen = await rig.after(1000);
        const harm = rig.harmIn(screen);
        if (harm.length > 0) throw new Error(harm.join('\n'));
      }
    } catch (error) {
      // The space after the id keeps out editions whose id merely begins alike.
      const replay = `npm run soak -- 'monkey: ${id} ' --seed=${seed} --steps=${steps.length}`;
      const sinceOpening = steps.slice(steps.findLastIndex((step) => step.includes(': open ')));
      throw new Error([String(error), `Seed ${seed}. To replay: ${replay}`, ...sinceOpening].join('\n'));
    } finally {
      await test.info().attach('steps', { body: steps.join('\n'), contentType: 'text/x-steps' });
    }
  });
}
