import { listOf, mapOf, maybe, type Shape } from '../shape';

export interface Reward {
  /** "xp" or "coin". */
  currency: string;
  amount: number;
}

export interface AchievementTier {
  title: string;
  description: string;
  icon?: string | null;
  /** The progress that completes the tier. */
  amount: number;
  progress: number;
  rewards: Reward[];
}

export interface AchievementRecord {
  title: string;
  icon?: string | null;
  /** In the order in which they are reached. */
  tiers: AchievementTier[];
}

export const achievementShape: Shape<AchievementRecord> = {
  title: 'text',
  tiers: listOf({ amount: 'present', rewards: maybe(listOf('record'), []) }),
};

/** Picture addresses to build an avatar from. */
export type AvatarParts = Record<
  'heads' | 'eyes' | 'backgrounds' | 'hair' | 'mouths' | 'noses' | 'clothes' | 'misc',
  string[]
>;

export const avatarPartsShape = mapOf(listOf('text'));

export interface MissionRecord {
  missionNumber?: number;
  objectives: { title: string; amount: number; completed: boolean; cta?: string | null }[];
}

export interface TutorialRecord {
  id: number;
  title: string;
  steps: { text: string; element?: string | null; cta?: string | null }[];
}

export interface XpLogEntry {
  text: string;
  date: string;
  xp: number;
}

export interface MainStreak {
  id?: string;
  icon?: string | null;
  amount?: number;
  streak?: number;
}

interface LeaderboardRow {
  progress: number;
  optIn: boolean;
  user: { firstname: string; lastname: string; image: string | null };
}

export interface LeaderboardReply {
  data: {
    leaderboard: {
      id: string;
      title: string;
      description: string;
      metric: { attribute: string };
      currentSeason: { userState: { optIn: boolean }; topUserStates: { total: number; items: LeaderboardRow[] } };
    };
  };
}

export const leaderboardShape: Shape<LeaderboardReply> = {
  data: { leaderboard: { currentSeason: { topUserStates: { items: listOf({ user: 'record' }) } } } },
};

/** Something that the member has bought with coins. */
export interface OwnedReward {
  icon: string | null;
  zezo_shop_item: { title: string; description: string; code: string; is_used: boolean };
}
