/*
 * Connects the gamification services to the app. Loaders file their replies in the home state
 * under a busy flag, while the calls ending in `nostate` or `noState` go through `withoutState`
 * and have no action here to file a reply. Finishing a tutorial combines both needs: it sends the
 * request, reloads the tutorial into the state and still reports its own outcome.
 */
import { callApi } from '@/api/callApi';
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
import { notBuilt } from '@/lib/notBuilt';
import type { SyncThunk, Thunk } from '../../types';
import { loader, whileBusy, withoutState } from '../kinds';
import {
  ACHIEVEMENTS_LOADED,
  AVATAR_PARTS_LOADED,
  GAMIFICATION_INTRO_DISMISSED,
  MISSION_LOADED,
  SET_MAIN_STREAK_DIALOG_DISPLAYED,
  SET_MAIN_STREAK_INFO,
  TUTORIAL_LOADED,
  XP_LOG_LOADED,
} from './reducer';

export const loadAchievements = () =>
  loader({
    busy: 'loadingAchievements',
    request: AchievementsService.getAchievements(),
    loaded: ({ result }) => ACHIEVEMENTS_LOADED(result),
  });

export const getAvatarParts = () =>
  loader({
    busy: 'gettingAvatarParts',
    request: GetAvatarPartsService.load(),
    // Files the list of parts alone, not the reply around it.
    loaded: ({ result }) => AVATAR_PARTS_LOADED(result.parts),
  });

export const loadZezoMission = () =>
  loader({
    busy: 'loadingMissions',
    request: ZezoMissionService.load(),
    loaded: ({ result }) => MISSION_LOADED(result),
  });

export const loadXpLog = () =>
  loader({ busy: 'loadingXpLog', request: XpLogService.load(), loaded: ({ result }) => XP_LOG_LOADED(result) });

/** A reply without a tutorial and a failure both leave none, so that a finished one never shows again. */
export const loadTutorial = () =>
  loader({
    busy: 'loadingTutorial',
    request: TutorialService.loadTutorial(),
    loaded: ({ result }) => TUTORIAL_LOADED(result),
    // Null replaces a tutorial held from an earlier load; without this a failure would leave the
    // old one in place.
    failed: () => TUTORIAL_LOADED(null),
  });

/**
 * The flag is on from the finishing request to the end of the reload, so there is no gap in which
 * the old tutorial looks ready for use.
 */
export const finishTutorial = (id: number): Thunk<boolean> =>
  whileBusy('loadingTutorial', async (dispatch) => {
    const { error } = await callApi(dispatch, TutorialService.finishTutorial(id));
    // Runs even when finishing failed, so the state follows the platform's answer and not an
    // assumption about it.
    await dispatch(loadTutorial());
    // Reports the finishing request alone: true is possible even though the reload failed and left
    // no tutorial.
    return !error;
  });

/** The trigger is kept with the challenges, for the tutorial's overlay. */
export const triggerTutorialStep =
  (trigger: string): SyncThunk =>
  () =>
    void notBuilt('TUTORIAL_TRIGGER')({ trigger });

/**
 * An omitted limit or offset is passed on as undefined, which leaves the choice to the service.
 */
export const getZezoLeaderboard_nostate = (leaderboardId: string, limit?: number, offset?: number) =>
  withoutState(ZezoLeaderboardService.getLeaderboard(leaderboardId, limit, offset));

export const zezoToggleLeaderboard_nostate = (leaderboardId: string) =>
  withoutState(ZezoLeaderboardService.toggleOptInLeaderboard(leaderboardId));

export const getZezoRewards_nostate = () => withoutState(ZezoRewardService.getRewards());

export const resetZezoMission_noState = (pathId: string) => withoutState(ZezoMissionService.resetMission(pathId));

/** @public For the introduction to gamification. */
export const dismissGamificationIntro = () => GAMIFICATION_INTRO_DISMISSED();

/**
 * Null is accepted for having no streak to show.
 */
export const setMainStreakInfo = (streak: MainStreak | null) => SET_MAIN_STREAK_INFO(streak);

/** @public For the dialog that celebrates a streak. */
export const setMainStreakDialogDisplayed = (displayed: boolean) => SET_MAIN_STREAK_DIALOG_DISPLAYED(displayed);
