/*
 * Serves the web pages where a member logs in, signs up or connects an existing account, and hands
 * the outcome to the app as an address. Each posted form runs through ending, which turns the
 * result or a refusal into the address to leave for. Login and sign-up store a random code in
 * db.authorizationCodes and put it in that address. redeemAuthorizationCode later trades the code
 * for the member's id. The connect page issues no code and only links the accounts.
 */
import { randomUUID } from 'node:crypto';
import type { Context, Hono } from 'hono';
import { html } from 'hono/html';
import type { Db } from '../core/db';
import { Refusal, refuse } from '../core/refusal';
import type { Member } from '../user/members';
import { backToApp, page } from '../web/page';
import { createAccount, memberByPassword } from './accounts';

declare module '../core/db' {
  interface Db {
    /** From an authorization code to its member. */
    authorizationCodes: Record<string, number>;
  }
}

const PAGES = '/web/resources.php/brekkoid';

/**
 * Derives the id from the member's own, so linking twice writes the same value: member 7 gets
 * brekko-7. A member without preferences is left unchanged, and no error is raised.
 */
export function linkBrekkoId({ user }: Member): void {
  if (user.preferences) user.preferences.brekko_id = `brekko-${user.id}`;
}

/** A code works once. */
export function redeemAuthorizationCode(db: Db, code: string, redirect: string): number {
  const memberId = db.authorizationCodes[code];
  // The code is deleted before the redirect is compared, so a call with the wrong redirect uses it
  // up too. The comparison is exact, capitals included, although the pages below write their
  // address in lower case.
  delete db.authorizationCodes[code];
  return memberId && redirect === 'http://BREKKOID_LOGIN_OK' ? memberId : refuse(400, 1, 'The code is not valid');
}

const credentials = html`<div class="card">
    <label>E-mail <input name="email" type="email" required /></label>
    <label>Password <input name="password" type="password" required /></label>
  </div>`;

const signInForm = (lead: string) =>
  page(
    'Brekko ID',
    html`<p>${lead}</p>
      <form method="post" action="${PAGES}/login">
        ${credentials}
        <p><button>Log in</button></p>
      </form>
      <form action="${PAGES}/create">
        <p>New here?</p>
        <p><button>Create a Brekko ID</button></p>
      </form>`,
  );

const signUpForm = page(
  'Create a Brekko ID',
  html`<form method="post" action="${PAGES}/create">
    <div class="card">
      <label>First name <input name="firstname" required /></label>
      <label>Last name <input name="lastname" required /></label>
    </div>
    ${credentials}
    <p><button>Create a Brekko ID</button></p>
  </form>`,
);

/** Answers a form with a page that leaves for the address which tells the app how it went. */
async function ending(context: Context, failed: string, act: (form: Record<string, string>) => string) {
  // A field missing from the body is missing from the record as well, which is why the handlers
  // give email and password empty defaults. If a name is sent twice, the last value counts.
  const form = Object.fromEntries(new URLSearchParams(await context.req.text()));
  let address: string;
  try {
    address = act(form);
  } catch (error) {
    // Only a refusal is reported to the app; any other error is passed on. A refusal saying "The
    // name is missing" leaves for the failed address with error=The%20name%20is%20missing.
    if (!(error instanceof Refusal)) throw error;
    address = `${failed}?error=${encodeURI(error.message)}`;
  }
  return context.html(page('Brekko ID', backToApp(address)));
}

export function addBrekkoIdPages(app: Hono, db: () => Db): void {
  // Both addresses show the same form with a different lead, and it posts to the login path from
  // either. An absent or empty client_id gets status 400.
  for (const [name, lead] of [
    ['login', 'One login for the app, the web and the gym.'],
    ['logoutredirect', 'You have been logged out.'],
  ] as const) {
    app.get(`${PAGES}/${name}`, (context) =>
      context.req.query('client_id') ? context.html(signInForm(lead)) : context.text('No client', 400),
    );
  }

  // Registers the handler for one of the two forms. memberOf runs first, so if it throws, no
  // account is linked and no code is stored. The database is fetched through db() while a request
  // is handled, not when the routes are registered.
  const signIn = (path: 'login' | 'create', status: string, memberOf: (form: Record<string, string>) => Member) =>
    app.post(`${PAGES}/${path}`, (context) =>
      ending(context, 'http://brekkoid_login_failed', (form) => {
        const member = memberOf(form);
        linkBrekkoId(member);
        const code = randomUUID();
        db().authorizationCodes[code] = member.user.id;
        return `http://brekkoid_login_ok?code=${code}&status=${status}`;
      }),
    );
  signIn('login', 'existing', ({ email = '', password = '' }) => memberByPassword(db(), email, password));

  app.get(`${PAGES}/create`, (context) => context.html(signUpForm));
  signIn('create', 'created', ({ email = '', password = '', firstname, lastname }) =>
    firstname && lastname
      ? createAccount(db(), { email, firstname, lastname }, password)
      : refuse(400, 1, 'The name is missing'),
  );

  // The form has no action, so the browser posts it back to the page's own address with the query
  // intact. That is how the user parameter reaches the handler below.
  app.get(`${PAGES}/connect`, (context) =>
    context.html(
      page(
        'Connect your account',
        html`<p>Log in with your Brekko ID to connect it to your account in the app.</p>
          <form method="post">${credentials}<button>Connect the accounts</button></form>`,
      ),
    ),
  );

  app.post(`${PAGES}/connect`, (context) =>
    ending(context, 'http://brekkoid_auth_failed', ({ email = '', password = '' }) => {
      const token = context.req.query('user');
      const member = db().members.find(({ user }) => user.preferences?.webview_token === token);
      memberByPassword(db(), email, password);
      linkBrekkoId(member ?? refuse(400, 1, 'The link has expired'));
      return 'http://brekkoid_auth_ok';
    }),
  );
}
