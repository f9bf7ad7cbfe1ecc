/*
 * Defines the gamification actions and adds their cases to the reducer of the home slice, whose
 * state they write to. A loaded reply replaces the stored value as a whole, except for the
 * rewards, of which a single one is kept in short form. `addGamificationCases` returns nothing and
 * works by its effect on the given builder.
 */
import { createAction } from '@reduxjs/toolkit';
import type {
  AchievementRecord,
  AvatarParts,
  CurrentMissionRecord,
  MainStreak,
  OwnedReward,
  TutorialRecord,
  XpLogEntry,
} from '@/api/gamification/records';
import type { HomeCases } from '../slices/home';

export const ACHIEVEMENTS_LOADED = createAction<AchievementRecord[]>('HOME_ACHIEVEMENTS_LOADED');
export const AVATAR_PARTS_LOADED = createAction<AvatarParts>('HOME_AVATAR_PARTS_LOADED');
export const MISSION_LOADED = createAction<CurrentMissionRecord>('HOME_MISSION_LOADED');
export const TUTORIAL_LOADED = createAction<TutorialRecord | null>('HOME_TUTORIAL_LOADED');
export const XP_LOG_LOADED = createAction<XpLogEntry[]>('HOME_XP_LOG_LOADED');
export const REWARDS_LOADED = createAction<readonly OwnedReward[]>('HOME_REWARDS_LOADED');
export const GAMIFICATION_INTRO_DISMISSED = createAction('HOME_GAMIFICATION_INTRO_DISMISSED');
export const SET_MAIN_STREAK_INFO = createAction<MainStreak | null>('SET_STREAK_INFO');
export const SET_MAIN_STREAK_DIALOG_DISPLAYED = createAction<boolean>('SET_MAIN_STREAK_DIALOG_DISPLAYED');

export function addGamificationCases(builder: HomeCases): void {
  builder
    .addCase(ACHIEVEMENTS_LOADED, (state, { payload }) => {
      state.achievements = payload;
    })
    .addCase(AVATAR_PARTS_LOADED, (state, { payload }) => {
      state.avatarParts = payload;
    })
    .addCase(MISSION_LOADED, (state, { payload }) => {
      state.mission = payload;
    })
    .addCase(TUTORIAL_LOADED, (state, { payload }) => {
      state.tutorial = payload;
    })
    .addCase(XP_LOG_LOADED, (state, { payload }) => {
      state.xpLog = payload;
    })
    .addCase(REWARDS_LOADED, (state, { payload }) => {
      // Only the first unused reward in the reply's order counts: of used A, unused B and unused
      // C, B is kept. When all are used or the list is empty, `find` gives undefined and null is
      // stored, which takes away an earlier reward.
      const unused = payload.find(({ zezo_shop_item }) => !zezo_shop_item.is_used);
      state.unusedReward = unused ? { title: unused.zezo_shop_item.title, icon: unused.icon } : null;
    })
    .addCase(GAMIFICATION_INTRO_DISMISSED, (state) => {
      state.gamificationIntroShown = true;
    })
    .addCase(SET_MAIN_STREAK_INFO, (state, { payload }) => {
      // Spreading null gives `{}`, so the field is null only until the first such action.
      state.zezoMainStreak = { ...payload };
      // Raised for a null payload too: it tells that the streak has been set, not that there is
      // one.
      state.mainStreakInitiated = true;
    })
    .addCase(SET_MAIN_STREAK_DIALOG_DISPLAYED, (state, { payload }) => {
      state.mainStreakDialogDisplayed = payload;
    });
}
