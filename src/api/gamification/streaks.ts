import { gql, type TypedDocumentNode } from '@apollo/client';
import { listOf, maybe, number, type Shape } from '../shape';

/** A goal to keep up over days or weeks in a row. */
export interface StreakRecord {
  id: string;
  title: string;
  description?: string | null;
  icon?: string | null;
  /** What each day or week asks for. */
  amount?: number | null;
  contextRule?: { unit?: string | null } | null;
  customFields?: { main_streak?: unknown } | null;
  /** Absent when the member has no part in it. `streak` counts the days or weeks so far. */
  userState?: { streak: number } | null;
}

const streakShape: Shape<StreakRecord> = {
  id: 'id',
  title: 'text',
  description: maybe('text'),
  contextRule: maybe('record'),
  customFields: maybe('record'),
  userState: maybe({ streak: number }),
};

const selection = `
  id
  title
  description
  amount
  icon
  contextRule { ... on ContextRuleConsecutiveTime { unit innerAmount } }
  customFields
  rewards { type amount }
  userState { progress streak innerProgress }
`;

interface StreakPage {
  streaks: { items: StreakRecord[] };
}

export const streaksShape: Shape<StreakPage> = { streaks: { items: listOf(streakShape) } };

/** Every streak there is. On the platform's own endpoint. */
export const GET_STREAKS: TypedDocumentNode<StreakPage, { take: number; skip: number }> = gql`
  query GetStreaks($take: Int!, $skip: Int!) { streaks(take: $take, skip: $skip) { total items { ${selection} } } }
`;

export const oneStreakShape: Shape<{ streak: StreakRecord }> = { streak: streakShape };

export const GET_STREAK: TypedDocumentNode<{ streak: StreakRecord }, { id: string }> = gql`
  query GetStreak($id: UUID!) { streak(id: $id) { ${selection} } }
`;
