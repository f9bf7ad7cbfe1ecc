import type { ComponentType } from 'react';
import { painted } from '@/lib/afterPaint';
import { notBuilt } from '@/lib/notBuilt';
import { lazyPart } from '@/ui/lazyPart';

// What other areas show of the member's health and connections.

export const ConnectionsList = lazyPart(() => import('./components/ConnectionsList').then((m) => m.ConnectionsList));

export const GymConnectionView = lazyPart(() => import('./components/GymConnection').then((m) => m.GymConnection));

export const HealthKitManager = lazyPart(() =>
  painted()
    .then(() => import('./components/HealthKitManager'))
    .then((m) => m.HealthKitManager),
);

export const HealthResults: ComponentType<{ healthProfile?: object }> = notBuilt('HealthResultsScene');
export const Lifo = notBuilt('Lifo');
