/*
 * Groups the REST calls for gamification by subject. Calls whose answer is used go through
 * `request`, mostly with a shape from the records that says how the answer is read, while those
 * that only trigger something go through `command`. Nothing is kept here between calls, so a
 * caller that changes something has to load the affected data again itself.
 */
import { encode, path } from '../encoding';
import { command, request } from '../request';
import { listOf } from '../shape';
import {
  type AchievementRecord,
  type AvatarParts,
  achievementShape,
  avatarPartsShape,
  type CurrentMissionRecord,
  currentMissionShape,
  type LeaderboardReply,
  leaderboardShape,
  type OwnedReward,
  ownedRewardShape,
  type TutorialRecord,
  tutorialShape,
  type XpLogEntry,
  xpLogEntryShape,
} from './records';

// Gamification runs on the Zezo platform. These are the calls that the REST API relays to it.

export const AchievementsService = {
  getAchievements: () =>
    request<AchievementRecord[]>('GET_ACHIEVEMENTS', 'get', path`v3/zezo/achievements`, {
      shape: listOf(achievementShape),
    }),
};

export const GetAvatarPartsService = {
  load: () =>
    request<{ parts: AvatarParts }>('GET_AVATAR_PARTS', 'get', path`v3/user/avatar/parts`, {
      shape: { parts: avatarPartsShape },
    }),
};

export const ZezoMissionService = {
  load: () =>
    request<CurrentMissionRecord>('GET_MISSION', 'get', path`v3/zezo/mission/current`, {
      shape: currentMissionShape,
    }),

  resetMission: (path_id: string) =>
    command('RESET_MISSION', 'post', path`v3/zezo/mission/reset`, { params: { path_id } }),
};

export const TutorialService = {
  loadTutorial: () =>
    request<TutorialRecord>('LOAD_TUTORIAL', 'get', path`v3/zezo/tutorial/next`, {
      shape: tutorialShape,
    }),

  finishTutorial: (id: number) => command('FINISH_TUTORIAL', 'post', path`v3/zezo/tutorial/${id}/complete`),
};

export const XpLogService = {
  load: () => request<XpLogEntry[]>('GET_XP_LOG', 'get', path`v3/zezo/level/log`, { shape: listOf(xpLogEntryShape) }),
};

/**
 * Without further arguments this loads the first 100 rows. The next page has the same limit and an
 * offset of 100.
 */
export const ZezoLeaderboardService = {
  getLeaderboard: (leaderboard_id: string, limit = 100, offset = 0) =>
    request<LeaderboardReply>('GET_ZEZO_LEADERBOARD', 'get', path`v3/zezo/gqlleaderboard`, {
      params: { leaderboard_id, limit, offset },
      shape: leaderboardShape,
    }),

  // Only the leaderboard's id is sent, not whether the member wants to be in or out. The call
  // therefore cannot express a wanted state, and a caller has to know the present one before using
  // it.
  toggleOptInLeaderboard: (leaderboard_id: string) =>
    command('GET_ZEZO_LEADERBOARD', 'post', path`v3/zezo/toggleleaderboardoptin`, { params: { leaderboard_id } }),
};

export const ZezoRewardService = {
  getRewards: () =>
    request<OwnedReward[]>('GET_REWARD', 'get', path`v3/zezo/rewards`, { shape: listOf(ownedRewardShape) }),
};

/**
 * Both kinds of event below go out as a form, with the body handed over as an object and not
 * encoded here. No shape is given, and `event_posted` may be absent, so a caller should count only
 * a true value as posted.
 */
const postEvent = (type: string, event: string, json_body: object) =>
  request<{ event_posted?: boolean }>(type, 'post', path`v3/zezo/gqlevent`, { form: { event, json_body } });

export const ZezoEventService = {
  // An event without details still sends a body, an empty object.
  sendEvent: (event: string, body: object = {}) => postEvent('SEND_ZEZO_EVENT', event, body),

  sendOptIn: (key: string) => postEvent('SEND_OPT_IN', 'opt_in', { key }),

  sendNavigation: (type: string) => command('SEND_CODE', 'post', path`v3/zezo/navigate`, { params: { type } }),

  /** The service decodes this one body twice. */
  sendExploredStatsPage: () =>
    command('SEND_CODE', 'post', path`v3/zezo/event`, {
      params: { event: 'explore', json_body: encode('{"type": "userstats"}') },
    }),
};
