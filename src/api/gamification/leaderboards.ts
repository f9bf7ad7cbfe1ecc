/*
 * Holds the queries for the platform's leaderboards, by page or by id, with the shape that a page
 * must have. Both queries ask for the metric and for up to ten leading places of the current
 * season.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { listOf, type Shape } from '../shape';

/** One of the platform's leaderboards. Its places come from the REST API. */
export interface LeaderboardRecord {
  id: string;
  title: string;
  /** Whether members can join it. */
  optIn: boolean;
  /**
   * Typed as a bare object, so callers can tell whether there is a season but not read its fields
   * without narrowing.
   */
  currentSeason?: object | null;
}

interface LeaderboardPage {
  leaderboards: { items: LeaderboardRecord[] };
}

/**
 * An item needs a readable id and title to stay in the list; its other fields are not checked.
 */
export const leaderboardsShape: Shape<LeaderboardPage> = {
  leaderboards: { items: listOf({ id: 'id', title: 'text' }) },
};

const metric = 'metric { ... on MetricBehaviorTrigger { type behaviorId progressMethod attribute order } }';

/**
 * `skip` counts leaderboards, not pages: with `take` 20, the third page has `skip` 40.
 */
export const GET_LEADERBOARDS: TypedDocumentNode<LeaderboardPage, { take: number; skip: number }> = gql`
  query GetLeaderboards($take: Int!, $skip: Int!) {
    leaderboards(take: $take, skip: $skip) {
      total
      items {
        id
        title
        description
        icon
        optIn
        ${metric}
        currentSeason { from to topUserStates(take: 10) { total items { position progress userId } } }
      }
    }
  }
`;

/** @public For a page of one leaderboard. */
export const GET_LEADERBOARD: TypedDocumentNode<{ leaderboard: LeaderboardRecord | null }, { id: string }> = gql`
  query GetLeaderboard($id: UUID!) {
    leaderboard(id: $id) {
      id
      title
      description
      icon
      ${metric}
      currentSeason { from to topUserStates(take: 10) { total items { position progress } } }
    }
  }
`;
