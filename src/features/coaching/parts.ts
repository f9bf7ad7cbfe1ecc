import type { ComponentType } from 'react';
import type { HubProgramItem } from '@/api/hub/records';
import { notBuilt } from '@/lib/notBuilt';

// What other areas show of coaching.

export const HubProgramCard: ComponentType<{ program: HubProgramItem; width: number; height: number }> =
  notBuilt('HubProgramCard');
