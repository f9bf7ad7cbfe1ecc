import { onAppReturn } from './appReturn';
import { onReconnected } from './network';
import { reportError } from './reports';

type Step = () => Promise<unknown>;

const failed = new Set<Step>();
let isWatching = false;

function tryAgain(): void {
  const steps = [...failed];
  failed.clear();
  steps.forEach(inTurn);
}

/** At the next connection, or return to the app. */
export function tryLater(step: Step): void {
  failed.add(step);
  if (isWatching) return;
  isWatching = true;
  onAppReturn(tryAgain);
  onReconnected(tryAgain);
}

let lastStep: Promise<unknown> = Promise.resolve();

/**
 * In turn: the end of one member's notifications must not end the next one's, who has just signed in. What fails, mostly
 * for want of a connection, is tried again.
 */
export function inTurn(step: Step): void {
  lastStep = lastStep.then(step).catch((error) => {
    // Some phones can't ever do it, and would tell so at every return.
    if (!isWatching) reportError('Could not set up the notifications', error);
    tryLater(step);
  });
}
