/*
 * Renders a member's figures as a small HTML page. The route picks the page by its name in the
 * path and the member by the token, and that page's rowsOf turns diary entries into rows. Workouts
 * and steps are added up by week, while each weighing gets its own row. Every meter is scaled to
 * the highest row.
 */
import type { Hono } from 'hono';
import { html } from 'hono/html';
import type { DatedValue } from '@/api/statistics/records';
import { type Db, day } from '../core/db';
import { found } from '../core/refusal';
import { performedOf } from '../diary/entries';
import { page } from '../web/page';
import { highestOf, summed, weekNumberOf, within } from './periods';

/**
 * With today included this makes 56 days. They touch eight calendar weeks when the first day is a
 * Monday, and nine otherwise.
 */
const DAYS = 55;

interface Row {
  name: string;
  value: number;
  text: string;
}

/** What the web site shows of a member on each of its pages. */
const pages = new Map<string, { title: string; rowsOf: (db: Db, memberId: number, start: string) => Row[] }>([
  [
    'index',
    {
      title: 'Exercise',
      rowsOf: (db, id, start) =>
        byWeek(
          performedOf(db, id, 'workout').map(({ date, duration = 0 }) => ({ date, value: duration / 60 })),
          start,
          day(db),
          'min',
        ),
    },
  ],
  [
    'weight',
    {
      title: 'Body',
      rowsOf: (db, id, start) =>
        within(performedOf(db, id, 'weight'), start).map(({ date, value }) => ({
          name: date,
          value,
          text: `${value} kg`,
        })),
    },
  ],
  [
    'steps',
    { title: 'Steps', rowsOf: (db, id, start) => byWeek(performedOf(db, id, 'steps'), start, day(db), 'steps') },
  ],
]);

/**
 * Stands below the map that uses it, which works because rowsOf first runs on a request. The first
 * week counts only its days from start on.
 */
const byWeek = (values: DatedValue[], start: string, end: string, unit: string): Row[] =>
  summed(values, 'week', start, end).map(({ date, value }) => ({
    name: `Week ${weekNumberOf(date)}`,
    value,
    text: `${Math.round(value).toLocaleString('en')} ${unit}`,
  }));

/** Whoever knows a member's token sees their figures. */
export function statisticsPages(app: Hono, db: () => Db): void {
  app.get('/web/resources.php/:language/mobilestats/:page/user/:token/nomenu/true', (context) => {
    const { title, rowsOf } = found(pages.get(context.req.param('page')), 'page');
    const member = db().members.find(({ user }) => user.preferences.webview_token === context.req.param('token'));
    const rows = rowsOf(db(), found(member, 'member').user.id, day(db(), -DAYS));
    const highest = highestOf(rows);
    // Weeks without entries still give rows of 0, so the number of rows can't tell whether
    // anything was logged.
    const content = rows.some(({ value }) => value > 0)
      ? rows.map(
          ({ name, value, text }) =>
            html`<p>${name}: <b>${text}</b><br /><meter aria-label="${name}" max="${highest}" value="${value}"></meter></p>`,
        )
      : html`<p>Nothing logged in the last eight weeks.</p>`;
    return context.html(page(title, html`<div class="card">${content}</div>`));
  });
}
