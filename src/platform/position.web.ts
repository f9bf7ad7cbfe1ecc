/*
 * Finds the position through the browser, asking for the state of the permission first so that a
 * lasting refusal can be told from one given just now.
 */
import type * as Phone from './position';

/**
 * Only reads the state; the browser shows no question for it.
 */
const permission = () => navigator.permissions.query({ name: 'geolocation' }).then(({ state }) => state);

/** By the browser's own number for it. */
const problems: Record<number, Phone.NoPosition> = { 1: 'refused', 2: 'off' };

export const findPosition: typeof Phone.findPosition = async ({ mayAsk = true } = {}) => {
  const state = await permission();
  if (state === 'denied') return 'revoked';
  // Going on would make the browser ask the member.
  if (state === 'prompt' && !mayAsk) return 'refused';
  // Takes a position up to 30 seconds old. After 15 seconds without one the browser gives code 3,
  // which has no entry in problems and so becomes "unknown".
  return new Promise((resolve) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      ({ code }) => resolve(problems[code] ?? 'unknown'),
      { maximumAge: 30_000, timeout: 15_000 },
    ),
  );
};
