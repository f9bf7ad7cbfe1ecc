/*
 * Serves five fixed pages that stand in for those of a gym or studio. Their contents are built
 * once, when the module loads, and each request wraps one of them in the shared page. Because they
 * are made with the `html` tag, their markup is not escaped again there.
 */
import { html } from 'hono/html';
import type { Area } from '../core/area';
import { page } from './page';

const terms = html`<p>In a released app, the terms of the gym or studio behind it stand here.</p>
  <p>This is the sandbox. Train as much as you like: nothing that you do here binds you to anything.</p>`;

const privacy = html`<p>In a released app, the privacy policy of the gym or studio behind it stands here.</p>
  <p>This is the sandbox. Whatever you enter stays on this machine.</p>`;

/**
 * Inside a frame, the page's own script stops a click on these links and posts the address to the
 * parent, which decides what happens. Outside one, the browser follows them itself.
 */
const links = html`<p>The app watches for some of these addresses, and does not let the page go there.</p>
  <p><a href="/web/en/terms">Terms of use</a></p>
  <p><a href="https://profile/2">A member's profile</a></p>
  <p><a href="https://profile/me">A profile with a bad id</a></p>
  <p><a href="http://product_payment_ok/">A payment that went through</a></p>
  <p><a href="http://product_payment_failed/">A failed payment</a></p>`;

const padelLevels = html`<p><b>1 to 3.</b> You are learning the strokes, and how to play off the glass.</p>
  <p><b>4 to 6.</b> You keep a rally going, and take the net together with your partner.</p>
  <p><b>7 to 10.</b> You compete, from the regional leagues to the professional tour.</p>`;

const booking = html`<p>In a released app, the gym's own booking page stands here.</p>
  <p><b>Today</b></p>
  <p>17:00 to 18:00, three places left</p>
  <p>18:00 to 19:00, fully booked</p>
  <p>19:00 to 20:00, eight places left</p>`;

export const webArea: Area = {
  web(app) {
    app.get('/web/padel-levels', (context) => context.html(page('Padel levels', padelLevels)));
    app.get('/web/booking', (context) => context.html(page('Booking', booking)));
    app.get('/web/links', (context) => context.html(page('Links', links)));
    // Any language in the path leads to the same English text, as the handler does not read it.
    app.get('/web/:language/terms', (context) => context.html(page('Terms of use', terms)));
    app.get('/web/:language/privacy', (context) => context.html(page('Privacy policy', privacy)));
  },
};
