/*
 * Wraps cards and tabs in `lazyPart`, each with a dynamic import that picks one named export, so
 * that importing from here doesn't load their modules at once. The two tabs are marked with
 * `isPage`.
 */
import { lazyPart } from '@/ui/lazyPart';

// What other areas show of challenges.

export const CampaignChallengeCard = lazyPart(() =>
  import('./components/cards/CampaignChallengeCard').then((m) => m.CampaignChallengeCard),
);
export const CompanyChallengeCard = lazyPart(() =>
  import('./components/cards/CompanyChallengeCard').then((m) => m.CompanyChallengeCard),
);
export const ChallengesTab = lazyPart(() => import('./screens/Challenges').then((m) => m.Challenges), { isPage: true });
export const AllChallengesTab = lazyPart(
  () => import('./components/lists/AllChallengesView').then((m) => m.AllChallengesView),
  { isPage: true },
);
