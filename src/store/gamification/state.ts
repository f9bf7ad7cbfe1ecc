/*
 * Gives the gamification part of the home state its starting values, which hold until the first
 * replies arrive.
 */
import type {
  AchievementRecord,
  AvatarParts,
  CurrentMissionRecord,
  MainStreak,
  TutorialRecord,
  XpLogEntry,
} from '@/api/gamification/records';

export interface UnusedReward {
  title: string;
  icon?: string | null;
}

/**
 * Every kind of part has an empty list rather than none, so the lists can be read before the parts
 * are loaded.
 */
const noParts: AvatarParts = {
  heads: [],
  eyes: [],
  backgrounds: [],
  hair: [],
  mouths: [],
  noses: [],
  clothes: [],
  misc: [],
};

export const initialGamificationState = {
  achievements: [] as AchievementRecord[],
  avatarParts: noParts,
  mission: { objectives: [] } as CurrentMissionRecord,
  tutorial: null as TutorialRecord | null,
  xpLog: [] as XpLogEntry[],
  /** Without its code, which is worth money. */
  unusedReward: null as UnusedReward | null,
  zezoMainStreak: null as MainStreak | null,
  mainStreakInitiated: false,
  mainStreakDialogDisplayed: false,
  gamificationIntroShown: false,
};
