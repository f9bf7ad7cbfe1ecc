import { CampaignChallengeService } from '@/api/challenges/CampaignChallengeService';
import { ChallengeListsService } from '@/api/challenges/ChallengeListsService';
import type { ChallengeListPage } from '@/api/challenges/records';
import type { RequestDescriptor } from '@/api/request';
import { type BusyFlag, busyFlag } from '../busy';
import { load } from '../work';
import { CAMPAIGN_CHALLENGE_LOADED, CHALLENGE_ROWS_LOADED, type ChallengeList, type RowsPage } from './reducer';

// Every start brings this file along: only what the overviews need belongs in it.

/** Loads a page of a list. `read` gives its rows, and where the next page starts. */
export const loadRows = <Reply>(
  list: ChallengeList,
  offset: number,
  request: RequestDescriptor<{ result: Reply }>,
  read: (reply: Reply) => Omit<RowsPage, 'next'> & { next?: number | null },
  busy?: BusyFlag,
) =>
  load({
    request,
    busy,
    loaded: (reply) => {
      const page = read(reply);
      // A page that names itself as the next one would never end.
      const next = page.next && page.next !== offset ? page.next : null;
      return CHALLENGE_ROWS_LOADED({ list, offset, page: { ...page, next } });
    },
  });

export const readChallenges = ({ challenges, next_offset }: ChallengeListPage) => ({
  rows: challenges,
  next: next_offset,
});

export const favouriteChallengesLoading = busyFlag('favouriteChallengesLoading');

/** The member's running challenges, or those among them that the overviews show. */
export const getActiveChallenges = (offset = 0, favourites = false) =>
  loadRows(
    favourites ? 'activeFavorites' : 'active',
    offset,
    ChallengeListsService.getActiveChallenges(offset, '', favourites),
    readChallenges,
    favourites ? favouriteChallengesLoading : undefined,
  );

export const campaignLoading = busyFlag('campaignLoading');

export const campaignChallenge = () =>
  load({
    busy: campaignLoading,
    request: CampaignChallengeService.getCampaignChallenge(),
    loaded: (campaign) => CAMPAIGN_CHALLENGE_LOADED({ campaignChallenge: campaign }),
  });
