/*
 * Connects a member to outside services and disconnects them again. Apple Health is connected by a
 * direct call, the other services through a web page that asks for consent and then leads back to
 * the app. Both ways write the same kind of record on the user, but only the web page also puts an
 * import on the waiting list. Cutting a connection and deleting the data it brought are separate
 * requests.
 */
import type { Hono } from 'hono';
import { html } from 'hono/html';
import type { UserRecord } from '@/api/user/records';
import type { Api } from '../core/area';
import type { Db } from '../core/db';
import { found, refuse } from '../core/refusal';
import { entriesOf, removeEntry } from '../diary/entries';
import { backToApp, CONNECTED, page } from '../web/page';
import { awaitImport, type ImportKind } from './awaited';

interface Service {
  /** What the user record calls it. */
  key: string;
  name: string;
  /** "nutrition" has a switch, but brings nothing. */
  kinds: (ImportKind | 'nutrition')[];
}

/** By the name that the connect pages have. */
const services: Record<string, Service> = {
  google: { key: 'googlefit', name: 'Google Fit', kinds: ['workouts', 'steps'] },
  runkeeper: { key: 'runkeeper', name: 'Runkeeper', kinds: ['workouts'] },
  fitbit: { key: 'fitbit', name: 'Fitbit', kinds: ['workouts', 'weight', 'steps', 'nutrition'] },
  garmin: { key: 'garmin', name: 'Garmin', kinds: ['workouts', 'steps'] },
  withings: { key: 'withings', name: 'Withings', kinds: ['weight', 'steps'] },
  mapmyfitness: { key: 'mapmyfitness', name: 'Under Armour', kinds: [] },
  polar: { key: 'polar', name: 'Polar', kinds: ['workouts'] },
};

/**
 * Other connections are kept, while one under the same key is replaced, so connecting again turns
 * all its switches back on. Withings gets withings_autosync_weight and withings_autosync_steps,
 * and a service without kinds gets no switches.
 */
function addConnection(user: UserRecord, { key, kinds }: Pick<Service, 'key' | 'kinds'>): void {
  const preferences = Object.fromEntries(kinds.map((kind) => [`${key}_autosync_${kind}`, true]));
  user.external_connections = { ...user.external_connections, [key]: { connected: true, preferences } };
}

/**
 * Sets the connection only; no import is put on the waiting list.
 */
export const connectFitbit = (user: UserRecord) => addConnection(user, found(services.fitbit, 'service'));

export function connectionRoutes(api: Api): void {
  const path = 'v3/user/me/externalconnection';

  api.post(path, ({ me, query }) => {
    if (query.text('connection') !== 'apple_health') refuse(400, 1, 'Other services are connected on their own pages');
    addConnection(me.user, { key: 'apple_health', kinds: ['steps'] });
  });

  api.delete(path, ({ me, query }) => {
    // Splits the named connection from the rest. The rest is written back only after the check, so
    // an unknown name leaves the record as it was.
    const { [query.text('connection')]: connection, ...others } = me.user.external_connections ?? {};
    found(connection, 'connection');
    me.user.external_connections = others;
  });

  api.delete(`${path}/data`, ({ db, me, query }) => {
    const source = query.text('connection');
    // Goes by the source stamped on the entry, so it works whether or not the service is still
    // connected.
    for (const entry of entriesOf(db, me.user.id)) if (entry.data.import_source === source) removeEntry(db, entry);
  });
}

/** The page on which a member lets a service hand over their data. It ends by leading back to the app. */
export function connectPages(app: Hono, getDb: () => Db): void {
  // The pattern lets through small letters that end in "connect", as in "garminconnect".
  const path = '/web/resources.php/:language/socialnetworks/:service{[a-z]+connect}/user/:token';
  // Shared by both handlers, so that showing the page and answering it resolve the address alike.
  // "googleconnect" loses its ending and is looked up as "google"; the member is the one whose
  // webview token stands in the address.
  const asked = (name: string, token: string) => ({
    service: found(services[name.replace(/connect$/, '')], 'service'),
    member: found(
      getDb().members.find(({ user }) => user.preferences.webview_token === token),
      'member',
    ),
  });

  app.get(path, (context) => {
    const { service, member } = asked(context.req.param('service'), context.req.param('token'));
    // The form has no action, so it is posted to the page's own address, and the redirect in its
    // query comes along.
    const content = html`<p>Hello ${member.user.firstname}. May this app read what you record with ${service.name}?</p>
      <form method="post">
        <p><button name="answer" value="allow">Allow</button></p>
        <p><button name="answer" value="refuse">Refuse</button></p>
      </form>`;
    // The page carries a member's name, so the browser is told to keep no copy.
    context.header('Cache-Control', 'no-store');
    return context.html(page(service.name, content));
  });

  app.post(path, async (context) => {
    const { service, member } = asked(context.req.param('service'), context.req.param('token'));
    const back = context.req.query('redirect') ?? '';
    // Checked before the answer is read, so nothing is connected when there is no way back to the
    // app.
    if (!CONNECTED.test(back)) refuse(400, 1, 'This is no address of the app');
    // The button sends "answer=allow" or "answer=refuse", and only the first contains the word
    // looked for.
    if (!(await context.req.text()).includes('allow')) {
      return context.html(page(service.name, html`<p>Nothing is shared with the app. You can close this page.</p>`));
    }
    addConnection(member.user, service);
    // Nothing is written to the diary yet; that happens when the app asks for the import. The
    // source is the service's key, the same name under which the data can be deleted.
    awaitImport(getDb(), { userId: member.user.id, source: service.key, kinds: service.kinds });
    return context.html(page(service.name, backToApp(back)));
  });
}
