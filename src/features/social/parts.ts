import { lazyPart } from '@/ui/lazyPart';

// What other areas show of the feed.

export const FlowView = lazyPart(() => import('./components/FlowView').then((m) => m.FlowView), { isPage: true });
