/*
 * Wires points, missions, streaks, leaderboards, tutorials and the coin shop into the sandbox: it
 * seeds their data and registers their pictures, sockets, GraphQL handlers and routes. Progress is
 * kept per player, and the routes reach it through `playerOf`. Achievements and rewards depend
 * instead on whether the caller is the demo member.
 */
import type { Area } from '../core/area';
import { found, refuse } from '../core/refusal';
import { DEMO_ID, findMember } from '../user/members';
import { achievementsOf, currentMission, rewards, tutorials } from './data';
import { playerId } from './demoIds';
import { leaderboardGraphql, leaderboardOf, toggleOptIn } from './leaderboards';
import { addAvatarPictures, avatarPartAddresses } from './live/avatar';
import { addPackPictures, coinShopRoutes, seedCoinShop } from './live/coinShop';
import { seedPoints } from './live/points';
import { liveSockets, ticketGraphql } from './live/sockets';
import { joinPath, leavePath, missionGraphql, seedPaths } from './missions';
import { addPictures } from './pictures';
import { playerOf } from './players';
import { followingGraphql, seedStreaks, streakGraphql } from './streaks';

export const gamificationArea: Area = {
  seed(db) {
    db.players = {};
    // Every member gets a player id, whereas the points, paths and streaks below are seeded for
    // the demo member alone.
    for (const { user } of db.members) user.zezo.zezo_id = playerId(user.id);
    const me = found(findMember(db, DEMO_ID), 'demo member');
    seedPoints(db, me);
    // No request exists while seeding, so an object with `db` and `me` takes the place of a call.
    seedPaths(db, playerOf({ db, me }));
    seedStreaks(db, DEMO_ID);
    seedCoinShop(db);
  },

  web(app) {
    addPictures(app);
    addAvatarPictures(app);
    addPackPictures(app);
  },
  sockets: liveSockets,
  graphql: {
    zezo: [missionGraphql, streakGraphql, leaderboardGraphql, ticketGraphql],
    pelno: followingGraphql,
  },

  api(api) {
    coinShopRoutes(api);
    api.get('v3/zezo/achievements', ({ me }) => achievementsOf(me.user.id === DEMO_ID));
    api.get('v3/zezo/rewards', ({ me }) => (me.user.id === DEMO_ID ? rewards : []));
    api.get('v3/zezo/level/log', (call) => playerOf(call).xpLog);
    api.get('v3/user/avatar/parts', () => ({ parts: avatarPartAddresses() }));

    api.get('v3/zezo/mission/current', () => currentMission);
    api.post('v3/zezo/mission/reset', (call) => leavePath(playerOf(call), call.query.text('path_id')));

    // The first tutorial in list order that the player hasn't finished. Completing one adds its id
    // to `finishedTutorials`, so the next request moves on; when all are done the result is
    // undefined.
    api.get('v3/zezo/tutorial/next', (call) =>
      tutorials.find(({ id }) => !playerOf(call).finishedTutorials.includes(id)),
    );
    api.post('v3/zezo/tutorial/:id/complete', (call) => {
      playerOf(call).finishedTutorials.push(call.params.number('id'));
    });

    api.get('v3/zezo/gqlleaderboard', leaderboardOf);
    api.post('v3/zezo/toggleleaderboardoptin', toggleOptIn);

    api.post('v3/zezo/gqlevent', (call) => {
      const { key } = call.form.json<{ key?: string }>('json_body');
      // Only "opt_in" changes anything, and only it needs a key. Other events are simply
      // acknowledged.
      if (call.form.text('event') === 'opt_in') {
        joinPath(playerOf(call), key ?? refuse(400, 1, '"key" is missing'));
      }
      return { event_posted: true };
    });
    api.post('v3/zezo/navigate', ({ query }) => void query.text('type'));
    api.post('v3/zezo/event', ({ query }) => {
      query.text('event');
      // Reading the query undoes one round of encoding. A brace encoded twice travels as %257B and
      // arrives here as %7B; encoded once, it would already be a plain brace and be refused.
      if (!query.text('json_body').startsWith('%7B')) refuse(400, 1, '"json_body" must be encoded twice');
    });
  },
};
