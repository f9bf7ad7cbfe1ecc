import { playEdition } from '@test/device';
import { areas } from '@/app/registry/registry';
import { tour } from './entries';
import type { RouteRow } from './types';

test('no two entries share a name', () => {
  const names = tour.map(({ name }) => name);
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

test('every screen has an entry', async () => {
  const rows = tour.filter((row): row is RouteRow => 'route' in row);
  // These have no route to ask for: one stands in for others, one shows nothing, and the rest are in no stack.
  const visited = new Set(['LoginRequiredScene', 'Blank', 'HealthResults', 'CoinShopView']);
  // These are drawn inside other screens, or over them.
  for (const part of ['FlowPostCard', 'FlowShareCard', 'ShopChannelSelector']) visited.add(part);
  for (const overlay of ['GamificationOverlayView', 'ZezoLvlUpOverlayView']) visited.add(overlay);

  for (const [edition, entries] of Map.groupBy(rows, (row) => row.edition)) {
    playEdition(edition);
    const { locate } = await import('./locate');
    for (const { who = 'demo', ...row } of entries) {
      const last = locate(row, who === 'demo' || who === 'new' ? 'signedIn' : who, true).at(-1)?.row;
      if (last && 'screen' in last) visited.add(last.screen);
    }
  }

  expect(areas.flatMap(({ screens }) => Object.keys(screens)).filter((name) => !visited.has(name))).toEqual([]);
});
