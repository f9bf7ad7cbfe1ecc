import type { LeaderboardReply } from '@/api/gamification/records';
import type { Area, Call } from '../core/area';
import { found, refuse } from '../core/refusal';
import { DEMO_ID, findMember } from '../members/members';
import { achievementsOf, mission, rewards, tutorials } from './data';
import { seedPoints } from './live/points';
import { liveSockets, ticketGraphql } from './live/sockets';
import { addPictures, avatarAddresses, avatarLayers } from './pictures';
import { playerOf } from './players';

function leaderboardOf(call: Call): LeaderboardReply {
  const { db, me, query } = call;
  const id = query.text('leaderboard_id');
  const optIn = playerOf(call).leaderboards.includes(id);
  const rows = db.members
    .filter((member) => optIn || member !== me)
    .map(({ user: { id, firstname, lastname, image, zezo } }) => ({
      progress: zezo.total_xp ?? (id * 737) % 3200,
      optIn: true,
      user: { firstname, lastname, image },
    }))
    .sort((one, other) => other.progress - one.progress);
  const offset = query.number('offset');
  const topUserStates = { total: rows.length, items: rows.slice(offset, offset + query.number('limit')) };
  const about = { id, title: 'Most points', description: 'This season’s points.', metric: { attribute: 'xp' } };
  return { data: { leaderboard: { ...about, currentSeason: { userState: { optIn }, topUserStates } } } };
}

export const gamificationArea: Area = {
  seed(db) {
    db.players = {};
    const me = found(findMember(db, DEMO_ID), 'demo member');
    seedPoints(db, me);
    playerOf({ db, me }).missionPaths = ['get-started'];
  },

  web: addPictures,
  sockets: liveSockets,
  graphql: { zezo: ticketGraphql },

  api(api) {
    api.get('v3/zezo/achievements', ({ me }) => achievementsOf(me.user.id === DEMO_ID));
    api.get('v3/zezo/rewards', ({ me }) => (me.user.id === DEMO_ID ? rewards : []));
    api.get('v3/zezo/level/log', (call) => playerOf(call).xpLog);
    api.get('v3/user/avatar/parts', () => ({
      parts: Object.fromEntries(Object.keys(avatarLayers).map((layer) => [layer, avatarAddresses(layer)])),
    }));

    api.get('v3/zezo/mission/current', (call) => (playerOf(call).missionPaths.length ? mission : { objectives: [] }));
    api.post('v3/zezo/mission/reset', (call) => {
      const player = playerOf(call);
      const left = call.query.text('path_id');
      player.missionPaths = player.missionPaths.filter((path) => path !== left);
    });

    api.get('v3/zezo/tutorial/next', (call) =>
      tutorials.find(({ id }) => !playerOf(call).finishedTutorials.includes(id)),
    );
    api.post('v3/zezo/tutorial/:id/complete', (call) => {
      playerOf(call).finishedTutorials.push(call.params.number('id'));
    });

    api.get('v3/zezo/gqlleaderboard', leaderboardOf);
    api.post('v3/zezo/toggleleaderboardoptin', (call) => {
      const player = playerOf(call);
      const id = call.query.text('leaderboard_id');
      const optIn = !player.leaderboards.includes(id);
      player.leaderboards = optIn ? [...player.leaderboards, id] : player.leaderboards.filter((other) => other !== id);
      return { optIn };
    });

    api.post('v3/zezo/gqlevent', (call) => {
      const { key } = call.form.json<{ key?: string }>('json_body');
      if (call.form.text('event') === 'opt_in') {
        playerOf(call).missionPaths.push(key ?? refuse(400, 1, '"key" is missing'));
      }
      return { event_posted: true };
    });
    api.post('v3/zezo/navigate', ({ query }) => void query.text('type'));
    api.post('v3/zezo/event', ({ query }) => {
      query.text('event');
      if (!query.text('json_body').startsWith('%7B')) refuse(400, 1, '"json_body" must be encoded twice');
    });
  },
};
