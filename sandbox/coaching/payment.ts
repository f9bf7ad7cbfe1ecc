/*
 * Plays the payment of a coaching program: a GET shows the page, its button posts to the same
 * address, and that POST moves the stored program on before the script leads to the closing page.
 */
import type { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { type Db, day } from '../core/db';
import { found } from '../core/refusal';
import { page } from '../web/page';

/** Where an accepted application is paid. The app watches for the address at which it ends. */
export function programPayment(app: Hono, db: () => Db): void {
  // A path id that is not a number becomes NaN, which equals no program's id, so it ends in the
  // same 404 as an unknown one.
  const programOf = (id: string) =>
    found(
      db().programs.find(({ data }) => data.id === Number(id)),
      'program',
    ).data;

  app.get('/web/program-payment/:id', (context) => {
    const script = `document.querySelector('button').onclick = async () => {
      // The app shows the page in a frame without an origin.
      await fetch(location.href, { method: 'POST', mode: 'no-cors' });
      goTo(location.href + '/payment_done?receipt=1');
    };`;
    const content = html`<div class="card">
        <p>${programOf(context.req.param('id')).product}: <b>1490 SEK</b></p>
        <p>This is the sandbox, and no money moves.</p>
      </div>
      <p><button>Paid</button></p>
      <script>${raw(script)}</script>`;
    return context.html(page('Payment', content));
  });
  app.post('/web/program-payment/:id', (context) => {
    const program = programOf(context.req.param('id'));
    // Changes the stored record in place, so later reads see the new status, with a start three
    // days ahead.
    Object.assign(program, { status: 'pending', status_message: '', start_date: day(db(), 3) });
    return context.json({});
  });
  app.get('/web/program-payment/:id/payment_done', (context) =>
    context.html(page('Payment', html`<p>Thank you! Your place is confirmed.</p>`)),
  );
}
