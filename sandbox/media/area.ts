import type { Area } from '../core/area';
import { found } from '../core/refusal';
import { imageTypeOf } from './addresses';
import { drawGym, drawOutdoors, drawPortrait } from './drawings';

const picture = (body: string) =>
  new Response(body, { headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' } });

export const mediaArea: Area = {
  seed(db) {
    db.uploads = {};
  },

  web(app, db) {
    app.get('/media/portrait/:gender/:seed', ({ req }) =>
      picture(drawPortrait(req.param('seed'), req.param('gender') === 'female')),
    );
    app.get('/media/photo/outdoors/:seed', ({ req }) => picture(drawOutdoors(req.param('seed'))));
    app.get('/media/photo/gym/:seed', ({ req }) => picture(drawGym(req.param('seed'))));
    app.get('/media/upload/:id', ({ req }) => {
      const base64 = found(db().uploads[Number(req.param('id'))], 'picture');
      // Ids start over at a reset, so an upload must not be cached.
      return new Response(Buffer.from(base64, 'base64'), { headers: { 'Content-Type': imageTypeOf(base64) ?? '' } });
    });
  },
};
