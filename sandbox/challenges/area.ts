import type { Area } from '../core/area';
import { campaignRoutes, seedCampaign } from './campaign';
import { seedChallenges } from './demoChallenges';
import { challengePages } from './pages';
import { challengeRoutes } from './routes';

/** Challenges, their teams and their results, which follow from the diaries. */
export const challengesArea: Area = {
  seed(db) {
    db.challenges = seedChallenges(db);
    seedCampaign(db);
  },

  api(api) {
    challengeRoutes(api);
    campaignRoutes(api);
  },

  web: challengePages,
};
