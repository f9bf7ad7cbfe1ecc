import { listOf, mapOf, maybe, number, type Shape } from '../shape';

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
  title: maybe('text', ''),
  tiers: listOf({ title: maybe('text', ''), amount: 'present', rewards: maybe(listOf('record'), []) }),
};

/** Picture addresses to build an avatar from. */
export type AvatarParts = Record<
  'heads' | 'eyes' | 'backgrounds' | 'hair' | 'mouths' | 'noses' | 'clothes' | 'misc',
  string[]
>;

export const avatarPartsShape = mapOf(listOf('text'));

export interface CurrentMissionRecord {
  missionNumber?: number;
  /** `completed` counts up to `amount`. `cta` is the tab where it can be done. */
  objectives: { title: string; amount: number; completed: number; cta?: string | null }[];
}

export const currentMissionShape: Shape<CurrentMissionRecord> = {
  missionNumber: maybe(number, 1),
  objectives: listOf({ title: 'text', amount: number, completed: number }),
};

export interface TutorialRecord {
  id: number;
  title: string;
  steps: { text: string; element?: string | null; cta?: string | null }[];
}

export const tutorialShape: Shape<TutorialRecord> = {
  id: 'id',
  title: maybe('text', ''),
  steps: listOf({ text: 'text', element: maybe('text'), cta: maybe('text') }),
};

export interface XpLogEntry {
  text: string;
  date: string;
  xp: number;
}

export const xpLogEntryShape: Shape<XpLogEntry> = { text: maybe('text', ''), xp: number };

export interface MainStreak {
  id?: string;
  icon?: string | null;
  amount?: number;
  streak?: number;
}

/** A place on a leaderboard. Who has not joined it stays anonymous. */
export interface LeaderboardRow {
  progress: number;
  optIn?: boolean;
  user: { firstname?: string | null; lastname?: string | null; image?: string | null };
}

interface LeaderboardSeason {
  /** The member's own part in it. */
  userState?: { optIn?: boolean | null } | null;
  /** Null keeps the place of a row that could not be read. */
  topUserStates: { total: number; items: (LeaderboardRow | null)[] };
}

export interface LeaderboardReply {
  data: {
    leaderboard: {
      id: string;
      title: string;
      description?: string | null;
      metric?: { attribute?: string | null } | null;
      /** Absent between two seasons. */
      currentSeason?: LeaderboardSeason | null;
    };
  };
}

const seasonShape: Shape<LeaderboardSeason> = {
  userState: maybe('record'),
  topUserStates: { total: number, items: listOf(maybe({ progress: number, user: maybe('record', {}) }, null)) },
};

export const leaderboardShape: Shape<LeaderboardReply> = {
  data: {
    leaderboard: {
      title: 'text',
      description: maybe('text'),
      metric: maybe('record'),
      currentSeason: maybe(seasonShape),
    },
  },
};

/** Something that the member has bought with coins. */
export interface OwnedReward {
  icon?: string | null;
  zezo_shop_item: { title: string; description?: string | null; code: string; is_used: boolean };
}

export const ownedRewardShape: Shape<OwnedReward> = {
  zezo_shop_item: { title: 'text', description: maybe('text'), code: 'id' },
};
