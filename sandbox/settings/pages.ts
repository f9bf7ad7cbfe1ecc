import type { Hono } from 'hono';
import { html } from 'hono/html';
import { page } from '../web/page';

/** What the settings open outside the app: the path, the title, and what a released app has there. */
const pages = [
  ['center-support', 'Support', "the organisation's support page"],
  ['association-support', 'Your center', "the support page of the member's own center"],
  ['messenger', 'Chat', 'a conversation with the support'],
  ['booking-app', 'Booking app', "the edition's booking app, or its page in the phone's store,"],
];

export function addPages(app: Hono): void {
  for (const [path, title = '', what] of pages) {
    app.get(`/web/${path}`, (context) =>
      context.html(page(title, html`<p>In a released app, ${what} opens here.</p>`)),
    );
  }
}
