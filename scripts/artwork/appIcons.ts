import { chromium } from '@playwright/test';
import { editions } from '@/config/editions';
import { looks } from '@/config/looks';
import { emblem } from '@/resources/__base/art/brand';
import { createColors } from '@/resources/__base/colors';
import { launchOptions } from '../support/chromium';

const SIZE = 1024;

export async function writeAppIcons(): Promise<void> {
  const browser = await chromium.launch(launchOptions());
  const page = await browser.newPage({ viewport: { width: SIZE, height: SIZE } });
  for (const { id } of editions) {
    // Square corners: the phone rounds them itself.
    const { shapes } = emblem({ edition: id, colors: createColors(looks[id]().palette) }, 0);
    const paths = shapes.map(
      ({ d, fill = 'none', stroke = 'none', width = 0, transform = '' }) =>
        `<path d="${d}" fill="${fill}" stroke="${stroke}" stroke-width="${width}" transform="${transform}"/>`,
    );
    await page.setContent(
      `<body style="margin:0"><svg viewBox="0 0 100 100" display="block" stroke-linecap="round" stroke-linejoin="round">${paths.join('')}</svg>`,
    );
    await page.screenshot({ path: `src/resources/${id}/icon.png` });
  }
  await browser.close();
}
