import { serveStatic } from '@hono/node-server/serve-static';
import type { Hono } from 'hono';
import { html } from 'hono/html';
import { DEMO_PASSWORD } from '../user/members';
import { addLook } from '../web/look';
import { page } from '../web/page';

export interface Site {
  /** The folder with the app's web build. */
  root: string;
  /** The folder with one for each edition, and its icon in it. */
  resources: string;
  /** `line` ends with the edition itself. Before it stand those that it takes after. */
  editions: readonly { id: string; name: string; line: readonly string[] }[];
  screens: readonly { name: string; edition: string }[];
  /** Where a bundler serves the app, in place of the sandbox. */
  appPort?: number;
}

function startPage({ editions, screens, appPort }: Site, port: string, hints: readonly string[]) {
  const host = (id: string) => `http://${id}.localhost:${appPort ?? port}/`;
  return page(
    'Sandbox',
    html`<p>Pick an edition. It runs against stand-in services on this machine; add <code>?os=ios</code> to play an iPhone.</p>
      <nav class="tiles">${editions.map(({ id, name }) => html`<a href="${host(id)}"><img src="/editions/${id}/icon.png" alt="" />${name}</a>`)}</nav>
      <h2>Accounts</h2>
      <p>
        <code>demo@example.com</code> has a few months of training and some friends; <code>new@example.com</code> has
        none. The password is <code>${DEMO_PASSWORD}</code>.
      </p>
      <ul>${hints.map((hint) => html`<li>${hint}</li>`)}</ul>
      <details>
        <summary>Every screen, on demo data</summary>
        <ul>${screens.map(({ name, edition }) => html`<li><a href="${host(edition)}?screen=${name}">${name}</a></li>`)}</ul>
      </details>`,
  );
}

/** The start page on the bare host, and the app on every edition's. */
export function addSite(app: Hono, site: Site, hints: readonly string[]): void {
  app.get('/', (context, next) => {
    const { hostname, port } = new URL(context.req.url);
    return hostname.endsWith('.localhost') && !site.appPort
      ? next()
      : Promise.resolve(context.html(startPage(site, port, hints)));
  });
  addLook(app, site.resources);
  app.get(
    '/editions/:id/icon.png',
    serveStatic({ root: site.resources, rewriteRequestPath: (path) => path.replace('/editions', '') }),
  );
  if (site.appPort) return;
  app.get('*', async (context, next) => {
    await next();
    // Bundles and assets carry a hash in their names; only the page itself changes under its name.
    const isHashed = context.res.ok && /^\/(_expo|assets)\//.test(context.req.path);
    context.header('Cache-Control', isHashed ? 'max-age=31536000, immutable' : 'no-cache');
  });
  app.get('*', serveStatic({ root: site.root, precompressed: true }));
  // A deep link's path is the app's to read.
  app.get('/:link{[\\w/-]+}', serveStatic({ root: site.root, path: 'index.html' }));
}
