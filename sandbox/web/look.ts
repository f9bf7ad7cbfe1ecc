import { existsSync, readFileSync } from 'node:fs';
import type { Hono } from 'hono';

const FACES = { regular: 400, bold: 700 };

const faceOf = (style: string, face: string) =>
  style.match(`^import ${face} from '(.*)'`.replace('^', '(?:^|\\n)'))?.[1];

/**
 * Gives the sandbox's web pages the colours, corners and typeface of the edition whose host asks. They are read out of
 * the text of its `style.ts`, since Node cannot import the fonts that it names.
 */
export function addLook(app: Hono, resources: string): void {
  const folderOf = (address: string) => `${resources}/${new URL(address).hostname.split('.')[0]}`;
  const styleOf = (address: string): string => {
    const file = `${folderOf(address)}/style.ts`;
    return existsSync(file) ? readFileSync(file, 'utf8') : '';
  };

  app.get('/web/look.css', ({ req, body }) => {
    const style = styleOf(req.url);
    const value = (name: string) => style.match(`\\b${name}: '?([#\\w]+)`)?.[1];
    const radius = value('radius');
    const control = value('controlRadius') ?? 8;
    const faces = Object.entries(FACES).flatMap(([face, weight]) =>
      faceOf(style, face)
        ? `@font-face { font-family: Edition; font-weight: ${weight}; src: url(/web/look/${face}) }`
        : [],
    );
    const look = style
      ? `:root { --primary: ${value('primary')}; --highlight: ${value('highlight')}; --deep: ${value('deep')};
          --card: ${radius}px; --control: ${control}px; --font: Edition, system-ui, sans-serif }`
      : '';
    return body([...faces, look].join('\n'), 200, { 'Content-Type': 'text/css' });
  });

  app.get('/web/look/:face', ({ req, body, notFound }) => {
    const font = faceOf(styleOf(req.url), req.param('face'));
    // The app shows the pages in frames without an origin, which may read a font only where all may.
    return font
      ? body(readFileSync(require.resolve(font, { paths: [folderOf(req.url)] })), 200, {
          'Content-Type': 'font/ttf',
          'Access-Control-Allow-Origin': '*',
        })
      : notFound();
  });
}
