/*
 * Gives four components a dynamic import each, so their modules are requested apart from this one.
 */
import { painted } from '@/lib/afterPaint';
import { lazyPart } from '@/ui/lazyPart';

// What other areas show of the member's health and connections.

export const ConnectionsList = lazyPart(() => import('./components/ConnectionsList').then((m) => m.ConnectionsList));

export const GymConnection = lazyPart(() => import('./components/GymConnection').then((m) => m.GymConnection));

/**
 * Unlike the others, its import is requested only once the promise from `painted` resolves.
 */
export const HealthKitManager = lazyPart(() =>
  painted()
    .then(() => import('./components/HealthKitManager'))
    .then((m) => m.HealthKitManager),
);

export const Lifo = lazyPart(() => import('./components/tests/Lifo').then((m) => m.Lifo), { isPage: true });
