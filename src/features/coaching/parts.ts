import { lazyPart } from '@/ui/lazyPart';

// What other areas show of coaching.

export const HubProgramCard = lazyPart(() => import('./components/HubProgramCard').then((m) => m.HubProgramCard));
