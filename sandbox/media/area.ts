/*
 * Answers requests for media with content made on the spot: SVG portraits and scenes, a PDF of one
 * fixed plan, and uploaded pictures decoded from base64. The drawings take their input from the
 * path and may be cached for an hour, whereas uploads are read from `db().uploads`, which `seed`
 * has to set up first.
 */
import type { Area } from '../core/area';
import { found } from '../core/refusal';
import { imageTypeOf } from './addresses';
import { drawPortrait } from './drawings';
import { drawPdf } from './pdf';
import { drawScene, isScene } from './scenes/scenes';

const picture = (body: string) =>
  new Response(body, { headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' } });

const plan = [
  'Monday: strength, whole body, 45 min',
  'Wednesday: intervals, 6 x 3 min',
  'Friday: strength, legs and core, 45 min',
  'Sunday: a long, easy walk or run',
];

export const mediaArea: Area = {
  seed(db) {
    db.uploads = {};
  },

  web(app, db) {
    // Whatever is not `female` in the path is drawn as male, so an odd value still gets a picture.
    app.get('/media/portrait/:gender/:seed', ({ req }) =>
      picture(drawPortrait(req.param('seed'), req.param('gender') === 'female' ? 'female' : 'male')),
    );
    app.get('/media/photo/:scene/:seed', ({ req, notFound }) => {
      const scene = req.param('scene');
      return isScene(scene) ? picture(drawScene(scene, req.param('seed'))) : notFound();
    });
    app.get('/media/document/:name', (context) =>
      context.body(drawPdf('Training plan', plan), 200, { 'Content-Type': 'application/pdf' }),
    );
    app.get('/media/upload/:id', ({ req }) => {
      const base64 = found(db().uploads[Number(req.param('id'))], 'picture');
      // Ids start over at a reset, so an upload must not be cached.
      return new Response(Buffer.from(base64, 'base64'), { headers: { 'Content-Type': imageTypeOf(base64) ?? '' } });
    });
  },
};
