import { editions, lineOf } from '@/config/editions';
import type { Site } from '../../sandbox/core/site';
import { tour } from '../../tour/entries';

export const WEB_ROOT = 'dist/web';

/** What the sandbox serves besides the services: the web build, and the lists for its start page. */
export const site: Site = {
  root: WEB_ROOT,
  resources: 'src/resources',
  editions: editions.map((edition) => ({ ...edition, line: lineOf(edition).map(({ id }) => id) })),
  screens: tour.map(({ name, edition }) => ({ name, edition })),
};
