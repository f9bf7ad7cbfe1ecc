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

/** Picture addresses to build an avatar from. */
export type AvatarParts = Record<
  'heads' | 'eyes' | 'backgrounds' | 'hair' | 'mouths' | 'noses' | 'clothes' | 'misc',
  string[]
>;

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

/** Something that the member has bought with coins. */
export interface OwnedReward {
  icon: string | null;
  zezo_shop_item: { title: string; description: string; code: string; is_used: boolean };
}
