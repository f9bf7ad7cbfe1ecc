import type {
  AchievementRecord,
  AvatarParts,
  CurrentMissionRecord,
  MainStreak,
  TutorialRecord,
  XpLogEntry,
} from '@/api/gamification/records';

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
  zezoMainStreak: null as MainStreak | null,
  mainStreakInitiated: false,
  mainStreakDialogDisplayed: false,
  gamificationIntroShown: false,
};
