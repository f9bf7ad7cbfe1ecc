import { html, raw } from 'hono/html';

const css = `
  body { max-width: 720px; margin: 0 auto; padding: 24px 20px 48px; background: #fff; color: #1b1d22; font: 16px/1.5 system-ui, sans-serif }
  h1 { margin: 0 0 12px; font-size: 26px } h2 { margin: 28px 0 8px; font-size: 19px }
  a { color: #1c47c2 } summary { cursor: pointer }
  code { padding: 2px 6px; border-radius: 6px; background: #eef0f5 }
  label { display: block; margin: 14px 0; font-weight: 600 }
  input, select, button { box-sizing: border-box; width: 100%; padding: 12px; border: 1px solid #b9bfcc; border-radius: 10px; font: inherit }
  button { border: 0; background: #1b1d22; color: #fff; font-weight: 600; cursor: pointer }
  .tiles { display: grid; grid-template-columns: repeat(auto-fill, minmax(150px, 1fr)); gap: 10px }
  .tiles a { display: flex; align-items: center; gap: 12px; padding: 10px; border-radius: 16px; color: inherit; font-weight: 600; text-decoration: none }
  .tiles a:hover { background: #eef0f5 }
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
        <script>${raw(reportAddresses)}</script>
      </head>
      <body><main><h1>${title}</h1>${content}</main></body>
    </html>`;

/** For the end of a page that the app has opened: it leads back by itself, to an address for which the app watches. */
export const backToApp = (address: string) => html`<p><a id="on" href="${address}">Back to the app</a></p>
  <script>goTo(document.getElementById('on').getAttribute('href'))</script>`;
