/*
 * Answers the requests for what a member can log: activity types, strength exercises, burn levels
 * and icons, and draws the pictures that belong to them. The lists are fixed at load, except for
 * the member's own activity types, which the seed step must have set to an empty list before a
 * request reads or extends it. What counts as recent is worked out anew from the member's workouts
 * on each request. The picture routes go from the number in a file name to a pictogram, and from
 * there to a drawing.
 */
import type { ActivityIcon, ActivityKind } from '@/api/logging/catalogueRecords';
import { type Area, bare } from '../core/area';
import { type Db, day, nextId } from '../core/db';
import { found, refuse } from '../core/refusal';
import { performedOf } from '../diary/entries';
import { sceneOf } from '../media/addresses';
import { drawScene } from '../media/scenes/scenes';
import { activityTypes, activityTypesOf } from './activities';
import { strengthExercises } from './exercises';
import { drawPictogram, heroPicture, iconId, type Pictogram, pictograms } from './pictograms';

/**
 * The ids run from 1 to 5 in the order of the names, so that id minus 1 is the index when a
 * request is checked.
 */
const burnLevels = ['Very light', 'Light', 'Moderate', 'Hard', 'Very hard'].map((name, at) => ({ id: at + 1, name }));

/** The icons after "stairs" stand for the other kinds of diary entry. */
const icons: ActivityIcon[] = pictograms.slice(0, iconId('stairs')).map((_, index) => ({
  id: index + 1,
  icon_url: `/media/images/diary_icons/${index + 1}.png`,
  image_url: { small: heroPicture(index + 1), large: heroPicture(index + 1) },
}));

/**
 * Decides the fallback scene of a hero picture, for names that no subject in sceneOf matches:
 * "tape" ends up in the gym, "golf" outdoors.
 */
const indoors: Pictogram[] = ['dumbbell', 'kettlebell', 'pulse', 'glove', 'timer', 'stairs', 'scale', 'tape'];

/**
 * parseInt stops at the first character that is no digit, so "12.png" gives 12 and the twelfth
 * pictogram, "ball". A name that starts with no digit gives NaN, which finds nothing in the list.
 */
const pictogramOf = (file: string) => found(pictograms[Number.parseInt(file, 10) - 1], 'icon');

const picture = (body: string) =>
  new Response(body, { headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' } });

/**
 * The day exactly fourteen days back still counts.
 */
const recentWorkouts = (db: Db, userId: number) =>
  performedOf(db, userId, 'workout').filter(({ date }) => date >= day(db, -14));

export const loggingArea: Area = {
  seed(db) {
    db.ownActivityTypes = [];
  },

  api(api) {
    api.get('v3/activity', ({ db, me }) => {
      const recent = new Set(recentWorkouts(db, me.user.id).map(({ activity_id }) => activity_id));
      // Copying the fields one by one keeps the userId of a member's own types out of the answer,
      // and the sort mixes those types in with the shared ones.
      const activities = activityTypesOf(db, me.user.id)
        .map(({ id, name, type, icon_id }) => ({ id, name, type, icon_id, is_recent: recent.has(id) }))
        .sort((a, b) => a.name.localeCompare(b.name));
      return bare({ status: 'ok', activities });
    });

    api.post('v3/activity', ({ db, me, query }) => {
      const type = query.text('type') as ActivityKind;
      if (!activityTypes.some((known) => known.type === type)) refuse(400, 1, 'Unknown kind of activity');
      // Only the range from 1 to 5 is checked here; the level is not kept with the new type.
      found(burnLevels[query.number('burn_level') - 1], 'burn level');
      // The icon list ends at "stairs", so ids from 1 to 20 are accepted although there are more
      // pictograms than that.
      const icon = found(icons[query.number('icon_id') - 1], 'icon');
      const id = nextId(db);
      db.ownActivityTypes.push({ id, userId: me.user.id, name: query.text('name'), type, icon_id: icon.id });
      return { id };
    });

    api.get('v3/strengthexercise', ({ db, me }) => {
      const used = recentWorkouts(db, me.user.id).flatMap((workout) => workout.strength_exercises ?? []);
      // A Set keeps the order of first appearance, so the groups come in the order of the exercise
      // table.
      const groups = [...new Set(strengthExercises.map(({ group_name }) => group_name))];
      // A Map keeps a key at the place where it was first set. Used exercises 101, 105, 101 are
      // reversed and give 101, 105, so the one logged at the end of the list leads. The reversal
      // changes only the array that flatMap has just made.
      return bare({
        status: 'ok',
        strength_exercises: groups.map((name) => strengthExercises.filter(({ group_name }) => group_name === name)),
        recent_strength_exercises: [...new Map(used.reverse().map((each) => [each.id, each])).values()].slice(0, 5),
      });
    });

    api.get('v3/burnlevel', () => burnLevels);
    api.get('v3/icon', () => icons);
  },

  // The app knows these addresses as .png and .jpg; a picture is told by its content type, not by its name.
  web(app) {
    app.get('/media/images/diary_icons/:file', ({ req }) => picture(drawPictogram(pictogramOf(req.param('file')))));
    // For pages that show them large.
    app.get('/media/images/fine_icons/:file', ({ req }) => picture(drawPictogram(pictogramOf(req.param('file')), 1.2)));
    // The number 55 has to be caught before pictogramOf, because it lies beyond the end of the
    // pictogram list.
    app.get('/media/images/hero/icons/:file', ({ req }) => {
      // Number 55 is the picture of every exercise without a video.
      const name = req.param('file') === '55.jpg' ? 'dumbbell' : pictogramOf(req.param('file'));
      return picture(drawScene(sceneOf(name, indoors.includes(name) ? 'gym' : 'outdoors'), name));
    });
  },
};
