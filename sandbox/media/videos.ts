/*
 * Serves the demo's clips and posters, and answers on local paths as the outside video services
 * would. The area's web method registers all routes, the video host's through videoHostRoutes.
 * Clips are files on disk, while posters and thumbnails are drawn on request by still.
 */
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import type { Context, Hono } from 'hono';
import { html } from 'hono/html';
import type { HostedVideo } from '@/api/media/videoHost';
import type { Area } from '../core/area';
import { jsonReply } from '../core/json';
import { iframeApi } from './embeddedPlayer';
import { drawMove } from './figure';
import { isMove } from './moves';
import { broadcasts, poster, videoFile } from './videoRecords';

const HOST_TOKEN = '0123456789abcdef0123456789abcdef';

const originOf = ({ req }: Context) => new URL(req.url).origin;

/**
 * An unknown name gets the squat's picture and not an error, so a wrong address shows up only as a
 * wrong picture.
 */
const still = (clip: string) =>
  new Response(drawMove(isMove(clip) ? clip : 'squat', 0.85), {
    headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' },
  });

/**
 * Plays the class clip whatever id is asked for. It is muted because browsers tend to block
 * autoplay with sound.
 */
const playerPage = (context: Context) =>
  context.html(html`<!doctype html>
    <title>Broadcast</title>
    <body style="margin: 0; background: #000">
      <video src="${videoFile('class')}" style="display: block; width: 100vw; height: 100vh" autoplay muted loop controls playsinline></video>
    </body>`);

/**
 * A move or "class" gives a file, the two broadcasts give a live embed, and any other id gives
 * undefined, which the route turns into a 404.
 */
function hostedVideo(id: string, origin: string): HostedVideo | undefined {
  if (isMove(id) || id === 'class')
    return { type: 'video', files: [{ link: videoFile(id), width: 640, quality: 'sd' }] };
  if (id !== broadcasts.running && id !== broadcasts.coming) return undefined;
  const fill = 'position: fixed; inset: 0; width: 100%; height: 100%; border: 0';
  return {
    type: 'live',
    embed: {
      html: `<iframe src="${origin}/web/video/${id}?badge=0" width="640" height="360" style="${fill}" allow="autoplay"></iframe>`,
      badges: { live: { streaming: id === broadcasts.running, archived: false } },
    },
  };
}

function videoHostRoutes(app: Hono): void {
  // Registered before the routes below it, since Hono runs handlers in that order; after them, it
  // would not guard them.
  app.use('/services/vimeo/*', async (context, next) =>
    context.req.header('Authorization') === `Bearer ${HOST_TOKEN}`
      ? next()
      : context.json({ error: 'Unknown token' }, 401),
  );
  app.get('/services/vimeo/videos/:id', (context) => {
    const video = hostedVideo(context.req.param('id'), originOf(context));
    return video ? jsonReply(video, originOf(context)) : context.json({ error: 'No such video' }, 404);
  });
  app.get('/services/vimeo/videos/:id/pictures', (context) => {
    // The four widths share one address, as an SVG fits any size.
    const sizes = [100, 200, 295, 640].map((width) => ({ width, link: poster(context.req.param('id')) }));
    return jsonReply({ data: [{ sizes }] }, originOf(context));
  });
  app.get('/web/video/:id', playerPage);
  app.get('/web/vimeo.php', playerPage);
}

/** The demo videos, and the outside services that they come through. */
export const videosArea: Area = {
  web(app) {
    const files = {
      root: join(__dirname, 'files'),
      // The folder has no media/video inside it: /media/video/squat.mp4 is looked up as squat.mp4
      // under files.
      rewriteRequestPath: (path: string) => path.replace('/media/video', ''),
    };
    app.get('/media/video/:file', serveStatic(files));
    app.get('/media/poster/:file', ({ req }) => still(req.param('file').replace('.svg', '')));

    videoHostRoutes(app);

    // The answer is an SVG in spite of the .jpg, and its Content-Type tells the browser so.
    app.get('/services/youtube/vi/:id/mqdefault.jpg', ({ req }) => still(req.param('id')));
    app.get('/services/youtube/iframe_api', (context) =>
      context.body(iframeApi(originOf(context)), 200, { 'Content-Type': 'text/javascript' }),
    );
  },
};
