import type { ComponentType } from 'react';
import { notBuilt } from '@/lib/notBuilt';

// What other areas show of the member's health and connections.

export const ConnectionsList = notBuilt('ConnectionsList');
export const GymConnectionView: ComponentType<{ gymId: number }> = notBuilt('GymConnectionView');
export const HealthKitManager = notBuilt('HealthKitManager');
export const HealthResults: ComponentType<{ healthProfile?: object }> = notBuilt('HealthResultsScene');
export const Lifo = notBuilt('Lifo');
