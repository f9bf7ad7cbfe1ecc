/*
 * Builds the actions and thunks through which the app reads and changes its gamification data.
 * Reading goes through `load`, which is given the action that stores the reply where the home
 * state keeps it. Changes go through `save` with `tell: null`, so a failure raises no alert. The
 * setters at the end just wrap an action for the reducer.
 */
import type { MainStreak } from '@/api/gamification/records';
import {
  AchievementsService,
  GetAvatarPartsService,
  TutorialService,
  XpLogService,
  ZezoLeaderboardService,
  ZezoMissionService,
  ZezoRewardService,
} from '@/api/gamification/services';
import { TUTORIAL_TRIGGER } from '../challenges/reducer';
import type { SyncThunk, Thunk } from '../types';
import { load, save } from '../work';
import {
  ACHIEVEMENTS_LOADED,
  AVATAR_PARTS_LOADED,
  GAMIFICATION_INTRO_DISMISSED,
  MISSION_LOADED,
  REWARDS_LOADED,
  SET_MAIN_STREAK_DIALOG_DISPLAYED,
  SET_MAIN_STREAK_INFO,
  TUTORIAL_LOADED,
  XP_LOG_LOADED,
} from './reducer';

export const loadAchievements = () =>
  load({
    request: AchievementsService.getAchievements(),
    loaded: ACHIEVEMENTS_LOADED,
  });

export const getAvatarParts = () =>
  load({
    request: GetAvatarPartsService.load(),
    // The reply wraps the parts in an object, while the state holds `parts` itself.
    loaded: ({ parts }) => AVATAR_PARTS_LOADED(parts),
  });

export const loadZezoMission = () =>
  load({
    request: ZezoMissionService.load(),
    loaded: MISSION_LOADED,
  });

export const loadXpLog = () => load({ request: XpLogService.load(), loaded: XP_LOG_LOADED });

/** A reply without a tutorial and a failure both leave none, so that a finished one never shows again. */
export const loadTutorial = () =>
  load({
    request: TutorialService.loadTutorial(),
    loaded: TUTORIAL_LOADED,
    failed: () => TUTORIAL_LOADED(null),
  });

export const finishTutorial =
  (id: number): Thunk<boolean> =>
  async (dispatch) => {
    const finished = await dispatch(save({ request: TutorialService.finishTutorial(id), tell: null }));
    // Runs whether or not finishing has worked, and is awaited, so the state holds the next
    // tutorial, or null, before the caller gets `finished`.
    await dispatch(loadTutorial());
    return finished;
  };

/** Tells that the member has opened a part of the app, for which a step of the tutorial may be waiting. */
export const triggerTutorialStep =
  (trigger: string): SyncThunk =>
  (dispatch) =>
    void dispatch(TUTORIAL_TRIGGER({ trigger }));

/**
 * Has no `loaded` action: the reply reaches only the caller, as the result of the dispatch.
 */
export const getZezoLeaderboard_nostate = (leaderboardId: string, limit?: number, offset?: number) =>
  load({ request: ZezoLeaderboardService.getLeaderboard(leaderboardId, limit, offset) });

export const zezoToggleLeaderboard_nostate = (leaderboardId: string) =>
  save({ request: ZezoLeaderboardService.toggleOptInLeaderboard(leaderboardId), tell: null });

/**
 * In spite of its name this does change the state: the reducer keeps the first unused reward.
 */
export const getZezoRewards_nostate = () => load({ request: ZezoRewardService.getRewards(), loaded: REWARDS_LOADED });

export const resetZezoMission_noState = (pathId: string) =>
  save({ request: ZezoMissionService.resetMission(pathId), tell: null });

export const dismissGamificationIntro = () => GAMIFICATION_INTRO_DISMISSED();

export const setMainStreakInfo = (streak: MainStreak | null) => SET_MAIN_STREAK_INFO(streak);

export const setMainStreakDialogDisplayed = (displayed: boolean) => SET_MAIN_STREAK_DIALOG_DISPLAYED(displayed);
