/*
 * Serves the web pages of challenges: a form that creates one, a participant's figures, and a
 * plain page about prizes. The form and the figures find the member by a token in the address. The
 * form posts to the address it was opened at, so the token that let the member read the page also
 * names them when they save. The figures come from one call of standingsOf, whose order decides
 * who is on the podium, who is in the list and which place the member has. The database comes as a
 * function that the handlers call again on every request.
 */
import type { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { type Db, day, nextId } from '../core/db';
import { found, refuse } from '../core/refusal';
import { badge } from '../gamification/pictures';
import { memberOfBearer } from '../signIn/tokens';
import { socialUser } from '../social/friendships';
import type { Member } from '../user/members';
import { page } from '../web/page';
import { create, findChallenge } from './challenges';
import { newChallenge } from './demoChallenges';
import { isMeasure, unitOf } from './measures';
import { standingsOf } from './standings';

/**
 * Class names by index on the podium. The length also divides the people shown: of eight, three
 * stand on the podium and five in the list.
 */
const PLACES = ['first', 'second', 'third'];
/** On the podium, and in the list below. */
const SHOWN = 8;

/** Whoever has no picture shows their initial. */
const face = (name?: string | null, image?: string | null) =>
  image ? html`<img src="${image}" alt="" />` : html`<i aria-hidden="true">${name?.slice(0, 1)}</i>`;

/**
 * The language in the path is matched, but the handlers do not read it.
 */
const CREATE = '/web/resources.php/:language/challenge/create';

/**
 * The field names are those the POST handler reads, and the option values have to be keys of the
 * measures, or isMeasure turns them down. The script goes through raw because html would escape
 * its quotes and arrows.
 */
const form = html`<form>
    <div class="card">
    <label>Name <input name="title" required maxlength="60" /></label>
    <label>What is it about? <input name="description" maxlength="200" /></label>
    <label>
      What counts?
      <select name="measure">
        <option value="workouts">Workouts</option>
        <option value="minutes">Minutes</option>
        <option value="distance">Kilometres</option>
        <option value="steps">Steps</option>
      </select>
    </label>
    <label>How many days? <input name="days" type="number" min="1" max="365" value="30" /></label>
    </div>
    <p><button>Create</button></p>
  </form>
  <script>
    ${raw(`document.forms[0].onsubmit = async (event) => {
      event.preventDefault();
      // The app shows the page in a frame without an origin.
      await fetch(location.href, { method: 'POST', mode: 'no-cors', body: new URLSearchParams(new FormData(event.target)) });
      goTo(location.origin + '/web/challenge/status_ok');
    };`)}
  </script>`;

export function challengePages(app: Hono, db: () => Db): void {
  // The find can give undefined; found stands between it and the callers, which rely on getting a
  // member.
  const byWebToken = (token: string): Member =>
    found(
      db().members.find(({ user }) => user.preferences.webview_token === token),
      'member',
    );

  // Registers the form and its saving under one path. The token may be a part of the path or the
  // query's access_token, and memberOf decides how it leads to a member.
  const creation = (path: string, memberOf: (token: string) => Member | undefined) => {
    const visitor = (token = '') => memberOf(token) ?? refuse(401, 401, 'The page does not know the member');
    app.get(path, (context) => {
      visitor(context.req.param('token') ?? context.req.query('access_token'));
      return context.html(page('Create a challenge', form));
    });
    // The member is looked up before the fields are read, so an unknown one gets the 401 whatever
    // the form holds.
    app.post(path, async (context) => {
      const { user } = visitor(context.req.param('token') ?? context.req.query('access_token'));
      const fields = await context.req.parseBody<Record<'title' | 'description' | 'measure' | 'days', string>>();
      if (!fields.title || !isMeasure(fields.measure)) refuse(400, 1, 'The challenge is not complete');
      // The first day counts, so the end lies one day less ahead: 30 days end 29 days from today.
      // Nothing, zero or a word counts as 30, and -5 is raised to 1, which ends today.
      const [start, end] = [day(db()), day(db(), Math.max(Number(fields.days) || 30, 1) - 1)];
      const { title, description, measure } = fields;
      const draft = { id: nextId(db()), title, description, measure, start, end, badge: badge('star') };
      create(db(), user.id, newChallenge(draft));
      return context.json({});
    });
  };
  // Here the token is a bearer token from the query; in the next line it is the member's web view
  // token from the path.
  creation(CREATE, (token) => memberOfBearer(db(), `Bearer ${token}`));
  creation(`${CREATE}/user/:token`, byWebToken);

  // A participant's figures.
  app.get('/web/challenge/:id{\\d+}/:token', (context) => {
    const { user } = byWebToken(context.req.param('token'));
    const challenge = findChallenge(db(), Number(context.req.param('id')));
    const standings = standingsOf(db(), challenge);
    // Undefined for a member who does not take part. The line with the place is then left out, and
    // the title shows an amount of 0.
    const mine = standings.find(({ userId }) => userId === user.id);
    const isWords = challenge.type === 'textgoal';
    const unit = unitOf(challenge);
    // Drops the final s for exactly one: "1 step", but "0 steps". Units such as km have none to
    // lose.
    const amount = (value = 0) => `${value} ${value === 1 ? unit.replace(/s$/, '') : unit}`;
    const people = standings.slice(0, SHOWN).map(({ userId, position, value }) => {
      const result = isWords ? (value ? 'Achieved' : 'On the way') : amount(value);
      return { userId, position, result, ...socialUser(db(), userId) };
    });
    const podium = people
      .slice(0, PLACES.length)
      .map(
        ({ userId, name, image, result }, index) =>
          html`<a class="${PLACES[index]}" href="https://profile/${userId}">${face(name, image)}${name}<span>${result}</span></a>`,
      );
    // The place is printed from the standings and not counted here, as places can be shared: with
    // 9, 7, 7 and 7, the fourth person is number 2.
    const rows = people
      .slice(PLACES.length)
      .map(
        ({ userId, position, name, image, result }) =>
          html`<a class="row" href="https://profile/${userId}">${position}. ${face(name, image)}${name}<b>${result}</b></a>`,
      );
    const content = html`${mine ? html`<p>You are number <b>${mine.position}</b> of ${standings.length}.</p>` : ''}
      <div class="podium">${podium}</div>
      ${rows.length > 0 ? html`<div class="card">${rows}</div>` : ''}`;
    return context.html(page(isWords ? 'Your challenge' : amount(mine?.value), content));
  });

  app.get('/web/campaign-prizes', (context) =>
    context.html(page('Prizes', html`<p>In a released app, the campaign's prizes stand here.</p>`)),
  );
}
