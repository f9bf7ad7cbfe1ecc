import type { HomeCases } from '../slices/home';
import { CAMPAIGN_CHALLENGE_LOADED, CHALLENGE_ROWS_LOADED } from './reducer';

/** What the overviews showed last. The next start keeps its place until it comes. */
export const initialExpectedState = {
  challengeCount: null as number | null,
  hasCampaign: false,
};

export function addExpectedCases(builder: HomeCases): void {
  builder
    .addCase(CHALLENGE_ROWS_LOADED, (state, { payload: { list, offset, page } }) => {
      if (list === 'activeFavorites' && !offset) state.challengeCount = page.rows.length;
    })
    .addCase(CAMPAIGN_CHALLENGE_LOADED, (state, { payload }) => {
      state.hasCampaign = !!payload.campaignChallenge.id;
    });
}
