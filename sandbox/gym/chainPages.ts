/*
 * Serves plain pages in place of the gym chain's website, and signs a member in from a link. The
 * token in the link is computed from the member's current zezo token both when it is issued and
 * when it is checked, so it is stored nowhere and changes along with that token.
 */
import { createHash } from 'node:crypto';
import type { Hono } from 'hono';
import { html } from 'hono/html';
import type { Db } from '../core/db';
import { found } from '../core/refusal';
import type { Member } from '../user/members';
import { page } from '../web/page';

export const signOnTokenOf = ({ user }: Member) => createHash('sha1').update(user.zezo.token).digest('hex');

/**
 * Turns the table round, from a title with its paths to one title per path. The gyms' paths must
 * match the sites in the centres' contacts, such as se/find-gym.
 */
const titles = new Map(
  Object.entries({
    'Member terms': ['se/terms', 'no/member-terms', 'de/general-terms'],
    'Personal data': ['se/data-storage', 'no/personal-data', 'de/health-data'],
    'Member service': ['se/contact', 'no/about/contact', 'de/about/imprint'],
    'Our gyms': ['se/find-gym', 'no/find-centre', 'de/gyms'],
    'Log in': ['se/login'],
  }).flatMap(([title, paths]) => paths.map((path) => [`/web/chain/${path}/`, title] as const)),
);

const standIn = (title: string) =>
  page(title, html`<p>In a released app, this page of the gym chain's own site stands here.</p>`);

export function addPages(app: Hono, db: () => Db): void {
  for (const [path, title] of titles) app.get(path, (context) => context.html(standIn(title)));
  app.get('/web/chain/:country{se|no|de}/ptonline', (context) => context.html(standIn('PT online')));

  app.get('/web/chain-members/:country{se|no|de}/members/sso/:token', (context) => {
    const member = db().members.find((one) => signOnTokenOf(one) === context.req.param('token'));
    const { firstname } = found(member, 'sign-on token').user;
    return context.html(page('My pages', html`<p>Welcome, ${firstname}. The app has signed you in.</p>`));
  });
}
