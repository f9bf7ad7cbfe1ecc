import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { chromium, type Page } from '@playwright/test';
import { type EditionId, editions } from '@/config/editions';
import { looks } from '@/config/looks';
import { emblem } from '@/resources/__base/art/brand';
import { createColors } from '@/resources/__base/colors';
import { launchOptions } from '../support/chromium';
import { redrawForAndroid } from './androidIcons';

const SIZE = 1024;

/** What this command has drawn itself. Any other icon is its owner's, and stays. */
const DRAWN = 'scripts/artwork/drawnIcons.json';

const hashOf = (file: string) => createHash('sha1').update(readFileSync(file)).digest('hex');

async function drawIcon(page: Page, id: EditionId, path: string): Promise<void> {
  // Square corners: the phone rounds them itself.
  const { shapes } = emblem({ edition: id, colors: createColors(looks[id]().palette) }, 0);
  const paths = shapes.map(
    ({ d, fill = 'none', stroke = 'none', width = 0, transform = '' }) =>
      `<path d="${d}" fill="${fill}" stroke="${stroke}" stroke-width="${width}" transform="${transform}"/>`,
  );
  await page.setContent(
    `<body style="margin:0"><svg viewBox="0 0 100 100" display="block" stroke-linecap="round" stroke-linejoin="round">${paths.join('')}</svg>`,
  );
  await page.screenshot({ path });
}

export async function writeAppIcons(): Promise<void> {
  const browser = await chromium.launch(launchOptions());
  const page = await browser.newPage({ viewport: { width: SIZE, height: SIZE } });
  // The compiler of these scripts calls it in every function, also in those for a page.
  await page.evaluate('window.__name = (run) => run');
  const drawn: Record<string, string> = JSON.parse(readFileSync(DRAWN, 'utf8'));
  // Of all editions: whoever copies an edition's whole folder has its original's icon in it.
  const replaceable = new Set(Object.values(drawn));
  for (const { id } of editions) {
    const folder = `src/resources/${id}`;
    const icon = `${folder}/icon.png`;
    if (!existsSync(icon) || replaceable.has(hashOf(icon))) {
      await drawIcon(page, id, icon);
      drawn[id] = hashOf(icon);
    }
    const address = (file: Buffer) => `data:image/png;base64,${file.toString('base64')}`;
    const { layer, silhouette } = await page.evaluate(redrawForAndroid, address(readFileSync(icon)));
    const write = (name: string, data: string) =>
      writeFileSync(`${folder}/${name}.png`, Buffer.from(data.split(',')[1] ?? '', 'base64'));
    write('icon-android', layer);
    write('notification', silhouette);
  }
  writeFileSync(DRAWN, `${JSON.stringify(drawn, null, 2)}\n`);
  await browser.close();
}
