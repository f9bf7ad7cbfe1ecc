/*
 * Shows a page where a member pays for a product, and records the payment. The GET shows the price
 * and two buttons. "Paid" posts to the page's own address, so the same id and token name the
 * product and the buyer, and the POST writes a receipt and calls purchase.
 */
import type { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { type Db, day } from '../core/db';
import { found } from '../core/refusal';
import { page } from '../web/page';
import { purchase } from './ownership';

/** The card company's page. It ends at one of two addresses, for which the app watches. */
export function paymentPages(app: Hono, db: () => Db): void {
  // Both handlers look up their product and member here, so the page doesn't open for an unknown
  // id or token. db is called anew at each use and not kept.
  const order = (id: string, token: string | undefined) => ({
    product: found(
      db().products.find((product) => product.id === Number(id)),
      'product',
    ),
    member: found(
      db().members.find(({ user }) => user.preferences.webview_token === token),
      'member',
    ),
  });

  app.get('/web/payment/:id', (context) => {
    const { product } = order(context.req.param('id'), context.req.query('token'));
    const { cost, currency } = product.billing_info ?? {};
    // The POST is awaited before the page moves on, so that the request isn't cut off by the
    // navigation. The script goes in through raw, because escaping would spoil its quotes and
    // arrows.
    const script = `for (const button of document.querySelectorAll('button')) button.onclick = async () => {
      const paid = button.name === 'paid';
      // The app shows the page in a frame without an origin.
      if (paid) await fetch(location.href, { method: 'POST', mode: 'no-cors' });
      goTo(paid ? 'http://product_payment_ok/' : 'http://product_payment_failed/');
    };`;
    const content = html`<div class="card">
        <p>${product.name}: <b>${cost} ${currency}</b></p>
        <p>This is the sandbox, and no money moves.</p>
      </div>
      <p><button name="paid">Paid</button></p>
      <p><button name="failed">Failed</button></p>
      <script>${raw(script)}</script>`;
    return context.html(page('Payment', content));
  });
  app.post('/web/payment/:id', (context) => {
    const { product, member } = order(context.req.param('id'), context.req.query('token'));
    const { id: userId } = member.user;
    const { cost = 0 } = product.billing_info ?? {};
    // unshift keeps the newest receipt first.
    db().receipts.unshift({ userId, amount: cost, name: product.name, date: day(db()), method: 'card' });
    purchase(db(), member, product, day(db()));
    return context.json({});
  });
}
