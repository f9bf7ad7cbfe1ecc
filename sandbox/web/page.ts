import { html, raw } from 'hono/html';
import { refuse } from '../core/refusal';

const css = `
  :root { --primary: #1b1d22; --highlight: #1c47c2; --deep: #1b1d22; --card: 16px; --control: 10px; --font: system-ui, sans-serif }
  * { box-sizing: border-box }
  body { max-width: 720px; margin: 0 auto; padding: 24px 16px 48px; background: #f4f5f8; color: #1b1d22; font: 16px/1.5 var(--font) }
  h1 { margin: 0 0 16px; font-size: 28px; line-height: 1.2 } h2 { margin: 32px 0 8px; font-size: 20px }
  a { color: var(--primary) } summary { cursor: pointer }
  code { padding: 2px 6px; border-radius: 6px; background: #e6e8ee }
  .card { margin: 0 0 12px; padding: 4px 16px; border-radius: var(--card); background: #fff; box-shadow: 0 2px 8px #10174e14 }
  .card > p { margin: 12px 0 }
  form { margin: 0 } form > p:last-child { margin: 16px 0 0 }
  label { display: flex; align-items: center; gap: 12px; min-height: 56px; font-weight: 700 }
  label + label { border-top: 1px solid #e6e8ee }
  input, select { flex: 1; min-width: 0; padding: 12px 0; border: 0; background: none; color: inherit; font: 400 16px var(--font); text-align: right }
  input:focus, select:focus { outline: 2px solid var(--primary); outline-offset: 2px; border-radius: 4px }
  button { width: 100%; min-height: 48px; padding: 12px; border: 1px solid var(--primary); border-radius: var(--control); background: var(--primary); color: #fff; font: 700 16px var(--font); cursor: pointer }
  p + p > button, button + button { background: none; color: var(--primary) }
  meter { width: 100%; height: 12px } meter::-webkit-meter-bar { overflow: hidden; border: 0; border-radius: 6px; background: #e6e8ee }
  meter::-webkit-meter-optimum-value { border-radius: 6px; background: var(--highlight) }
  .podium { display: flex; align-items: flex-end; justify-content: center; gap: 8px; margin: 24px 0 }
  .podium a { flex: 1; max-width: 120px; color: inherit; text-align: center; text-decoration: none; font-weight: 700; font-size: 14px; line-height: 1.3 }
  .podium img { display: block } .podium i, .row i { display: grid; place-items: center; background: #e6e8ee; font-style: normal }
  .podium :is(img, i) { width: 56px; height: 56px; margin: 0 auto 8px; border-radius: 50% }
  .podium span { display: block; margin-top: 8px; padding: 8px 4px; border-radius: var(--control) var(--control) 0 0; background: var(--deep); color: #fff; font-size: 14px }
  .podium .first { order: 2 } .podium .second { order: 1 } .podium .third { order: 3 }
  .podium .first span { padding-bottom: 56px; background: var(--primary) } .podium .second span { padding-bottom: 32px } .podium .third span { padding-bottom: 16px }
  .row { display: flex; align-items: center; gap: 12px; min-height: 56px; color: inherit; text-decoration: none }
  .row + .row { border-top: 1px solid #e6e8ee }
  .row :is(img, i) { width: 36px; height: 36px; border-radius: 50% } .row b { margin-left: auto }
  .tiles { display: grid; grid-template-columns: repeat(auto-fill, minmax(150px, 1fr)); gap: 12px }
  .tiles a { display: flex; align-items: center; gap: 12px; padding: 10px; border-radius: 16px; color: inherit; font-weight: 600; text-decoration: none }
  .tiles a:hover { background: #e6e8ee }
  .tiles img { width: 52px; height: 52px; border-radius: 12px }`;

/**
 * In the browser app's web view a page reports where it is, and asks before it follows a link, as a phone's web view
 * does for any page. A page's own script leaves by `goTo(address)`.
 */
const reportAddresses = `
  const framed = parent !== window;
  const goTo = (url) => (framed ? parent.postMessage({ type: 'wants', url }, '*') : location.assign(url));
  if (framed) {
    parent.postMessage({ type: 'arrived', url: location.href }, '*');
    addEventListener('message', ({ source, data }) => {
      if (source === parent && data?.type === 'go' && /^https?:/.test(data.url)) location.replace(data.url);
    });
    addEventListener('click', (event) => {
      const link = event.target.closest('a[href]');
      if (!link) return;
      event.preventDefault();
      goTo(link.href);
    });
  }`;

/** One of the sandbox's web pages. Write `content` with the `html` tag, which escapes what is put into it. */
export const page = (title: string, content: ReturnType<typeof html>) =>
  html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <link rel="icon" href="data:," />
        <title>${title}</title>
        <style>${raw(css)}</style>
        <link rel="stylesheet" href="/web/look.css" />
        <script>${raw(reportAddresses)}</script>
      </head>
      <body><main><h1>${title}</h1>${content}</main></body>
    </html>`;

/** Where the pages end on which a member connects a service. */
export const CONNECTED = /^\w+:\/\/connection_success$/;

/**
 * For the end of a page that the app has opened: it leads back by itself, to an address for which the app watches. Any
 * web page may have asked for it, so it leads to no script.
 */
export function backToApp(address: string) {
  if (!/^https?:\/\//.test(address) && !CONNECTED.test(address)) refuse(400, 1, 'This is no address of the app');
  return html`<p><a id="on" href="${address}">Back to the app</a></p>
    <script>goTo(document.getElementById('on').getAttribute('href'))</script>`;
}
