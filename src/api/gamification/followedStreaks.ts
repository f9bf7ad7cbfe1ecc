import { gql, type TypedDocumentNode } from '@apollo/client';
import { listOf, maybe, number, type Shape } from '../shape';

// Which streaks members follow is kept by the app's own API, not by the gamification platform.

export interface FollowedStreak {
  id: string;
  /** The one that shows on the member's picture. */
  master: boolean;
}

export interface FollowedStreaks {
  listZezoStreaks: FollowedStreak[];
}

export const followedStreaksShape: Shape<FollowedStreaks> = { listZezoStreaks: listOf({ id: 'id' }) };

export const LIST_ZEZO_STREAKS: TypedDocumentNode<FollowedStreaks, Record<string, never>> = gql`
  query ListZezoStreaks { listZezoStreaks { id master } }
`;

interface UserStreak {
  getUserZezoStreak: { id: string; userState?: { streak: number } | null } | null;
}

export const userStreakShape: Shape<UserStreak> = {
  getUserZezoStreak: maybe({ id: 'id', userState: maybe({ streak: number }) }, null),
};

/** A member's main streak, or another one of theirs. */
export const GET_USER_ZEZO_STREAK: TypedDocumentNode<UserStreak, { userId: number; streakId?: string }> = gql`
  query GetUserZezoStreak($userId: Int!, $streakId: String) {
    getUserZezoStreak(userId: $userId, streakId: $streakId) {
      id
      amount
      description
      title
      userState { isRetained progress streak }
    }
  }
`;

export interface StreakOutcome {
  success: boolean;
  errorMessage: string | null;
}

/** Follows a streak, or makes it the main one as well. */
export const ADD_ZEZO_STREAK: TypedDocumentNode<
  Record<string, StreakOutcome>,
  { streakId: string; master: boolean }
> = gql`
  mutation AddZezoStreak($streakId: String!, $master: Boolean!) {
    addZezoStreak(streakId: $streakId, master: $master) { success errorMessage }
  }
`;

export const REMOVE_ZEZO_STREAK: TypedDocumentNode<Record<string, StreakOutcome>, { streakId: string }> = gql`
  mutation RemoveZezoStreak($streakId: String!) {
    removeZezoStreak(streakId: $streakId) { success errorMessage }
  }
`;
