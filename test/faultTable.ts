import { strings } from '@/i18n/strings';
import type { AppStore } from '@/store/store';
import type { RootState, Thunk } from '@/store/types';
import { pressAlertButton } from './device';
import { faults } from './SandboxClient';
import { sandbox } from './sandbox';
import { eventually, signedInStore } from './store';

export interface FaultCase {
  /** The pattern of the path that fails. */
  path: string;
  action: () => Thunk<unknown>;
  /** Fills the store first, so that there is something to lose. */
  prepare?: (store: AppStore) => unknown;
  /** It reads no `result`, so a reply without one is a success. */
  readsNothing?: boolean;
  /** It returns something that is held, and not "nothing", after a failure. */
  returnsHeld?: boolean;
  /** It offers "retry" and waits for the answer, which here is "cancel". */
  offersRetry?: boolean;
  /** What a failure may change, as "slice.key". */
  changes?: string[];
}

const NO_RESULT = 'a reply without result';
const rules = {
  'a 500': faults['a 500'],
  'a cut connection': faults['a cut connection'],
  [NO_RESULT]: { body: { status: 'ok' } },
};

// There a failure is noted: that it happened, and what it leaves in doubt.
const ALWAYS_LEFT_OUT = /^(failed|once)\./;

const flatten = (state: RootState, leftOut: string[] = []) =>
  Object.fromEntries(
    Object.entries(state)
      .flatMap(([slice, keys]) => Object.entries(keys).map(([key, value]) => [`${slice}.${key}`, value] as const))
      .filter(([name]) => !ALWAYS_LEFT_OUT.test(name) && !leftOut.includes(name)),
  );

/** Checks of each action that a failed request leaves no flag set, loses nothing, and is not passed off as a success. */
export function testFaults(cases: Record<string, FaultCase>): void {
  describe.each(Object.entries(cases))('%s', (_name, row) => {
    test.each(Object.entries(rules))('survives %s', async (fault, rule) => {
      const store = await signedInStore();
      await row.prepare?.(store);
      await eventually(() => expect(store.getState().busy).toEqual({}));
      const before = flatten(store.getState(), row.changes);
      const sentBefore = (await sandbox.requests(row.path)).length;
      await sandbox.rule({ path: row.path, times: 99, ...rule });

      const worked = fault === NO_RESULT && row.readsNothing;
      const running = store.dispatch(row.action());
      if (row.offersRetry && !worked) await eventually(() => pressAlertButton(strings('cancel')));
      const outcome = await running;

      expect((await sandbox.requests(row.path)).length).toBeGreaterThan(sentBefore);
      await eventually(() => expect(store.getState().busy).toEqual({}));
      if (worked) return;
      if (!row.returnsHeld) expect(outcome).toBeFalsy();
      await eventually(() => expect(flatten(store.getState(), row.changes)).toEqual(before));
    });
  });
}
