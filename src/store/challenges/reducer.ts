import { createAction, createReducer } from '@reduxjs/toolkit';
import type {
  CampaignChallengeRecord,
  CampaignResultRow,
  ChallengeCommentRow,
  ChallengeEntry,
  ChallengeRecord,
  ChallengeResultRow,
  ChallengeTeamRow,
} from '@/api/challenges/records';
import { furtherItems, type Offset, withoutEntry, withPage } from '../paging';
import { isReset } from '../resets';

/** What the rows of each list are. A division or a team has lists of its own, so that a look at one leaves the others. */
export interface ChallengeRows {
  active: ChallengeEntry;
  /** The company challenges among them, and those that the overviews show. */
  company: ChallengeEntry;
  activeFavorites: ChallengeEntry;
  completed: ChallengeEntry;
  campaignChallengeResult: CampaignResultRow;
  [results: `challengeResult ${string}`]: ChallengeResultRow;
  [teams: `challengeTeams ${string}`]: ChallengeTeamRow;
  [sections: `challengeSections ${string}`]: ChallengeTeamRow;
  [comments: `challengeComments ${string}`]: ChallengeCommentRow;
}

export type ChallengeList = keyof ChallengeRows;

type Row = ChallengeRows[ChallengeList];

/** A list as far as it has been paged through. */
export interface HeldRows<Of = Row> {
  rows: Of[];
  next: Offset;
}

const initialState = {
  lists: {} as Partial<Record<string, HeldRows>>,
  challenges: {} as Partial<Record<number | string, ChallengeRecord>>,
  campaignChallenge: null as CampaignChallengeRecord | null,
  /** The member has closed the campaign's card. */
  hideCampaignChallenge: false,
  /** The last part of the app that the member has opened of those that a guided tutorial can wait for. */
  tutorialTrigger: null as string | null,
};

/** A page of a list. A first one with `keepsRest` leaves the later ones in place. */
export interface RowsPage extends HeldRows {
  keepsRest?: boolean;
}

export const CHALLENGE_ROWS_LOADED = createAction<{ list: ChallengeList; offset: number; page: RowsPage }>(
  'CHALLENGE_ROWS_LOADED',
);
export const CHALLENGE_LOADED = createAction<{ challenge: ChallengeRecord }>('CHALLENGE_LOADED');
export const LEAVE_CHALLENGE_LOADED = createAction<{ id: number | string }>('LEAVE_CHALLENGE_LOADED');
export const CAMPAIGN_CHALLENGE_LOADED = createAction<{ campaignChallenge: CampaignChallengeRecord }>(
  'CAMPAIGN_CHALLENGE_LOADED',
);
export const HIDE_CAMPAIGN_CHALLENGE = createAction('HIDE_CAMPAIGN_CHALLENGE');
export const TUTORIAL_TRIGGER = createAction<{ trigger: string }>('TUTORIAL_TRIGGER');

const runningLists = ['active', 'company', 'activeFavorites'] as const;

const keyOf = (row: Row) => ('id' in row ? row.id : row.user.id);

export const challengesReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(CHALLENGE_ROWS_LOADED, (state, { payload: { list, offset, page } }) => {
      const held = state.lists[list] ?? { rows: [], next: 0 };
      const rest = page.keepsRest ? furtherItems(held.rows, page.rows, page.next, keyOf) : [];
      const rows = withPage(held.rows, held.next, offset, [...page.rows, ...rest], keyOf);
      if (rows) state.lists[list] = { rows, next: rest.length > 0 ? held.next : page.next };
    })
    .addCase(CHALLENGE_LOADED, (state, { payload: { challenge } }) => {
      state.challenges[challenge.id] = challenge;
    })
    .addCase(LEAVE_CHALLENGE_LOADED, (state, { payload: { id } }) => {
      delete state.challenges[id];
      for (const name of runningLists) {
        const held = state.lists[name] as HeldRows<ChallengeEntry> | undefined;
        if (!held) continue;
        const { items, due } = withoutEntry(held.rows, held.next, id);
        state.lists[name] = { rows: items, next: due };
      }
    })
    .addCase(CAMPAIGN_CHALLENGE_LOADED, (state, { payload: { campaignChallenge } }) => {
      state.campaignChallenge = campaignChallenge;
    })
    .addCase(HIDE_CAMPAIGN_CHALLENGE, (state) => {
      state.hideCampaignChallenge = true;
    })
    .addCase(TUTORIAL_TRIGGER, (state, { payload }) => {
      state.tutorialTrigger = payload.trigger;
    })
    .addMatcher(isReset, () => initialState),
);
