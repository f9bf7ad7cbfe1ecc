/*
 * Gathers faults of the shown page from checks of its scene, a comparison with a browser and a
 * second scene taken after showBars(false), then sums them up for judge to sift.
 */
import { insetsOf } from '../devices';
import type { Visited } from '../visit';
import { checksOf, type Finding, roomTwice } from './checks';
import { otherInBrowser } from './inBrowser';
import { judge } from './meant';
import { sceneOf } from './scene';

/** The same of several things is told once. */
function summed(found: Finding[]): string[] {
  const byFault = Map.groupBy(found, ({ fault }) => fault);
  return [...byFault].map(([fault, [first, ...others]]) => {
    const more = new Set(others.map(({ what }) => what));
    // Things named A, B, B and A with one fault come out as "A and 1 more".
    more.delete(first?.what ?? '');
    return `${first?.what}${more.size ? ` and ${more.size} more` : ''} ${fault}`;
  });
}

/** What a member would find wrong with the page that the phone shows. */
export async function look(phone: Visited, entry: string): Promise<string[]> {
  const { views, device } = phone;
  const { places } = views;
  const sceneNow = () => sceneOf(views.roots(), places, device.window);
  const scene = sceneNow();
  const found = checksOf(scene, views, device);
  // Not awaited yet: it reads the phone's places before its own first await, so before showBars
  // changes them.
  const inBrowser = otherInBrowser(scene, phone);

  places.showBars(false);
  await phone.settle(3);
  found.push(...(await inBrowser), ...roomTwice(scene, sceneNow(), insetsOf(device, scene[0]?.frame ?? device.window)));
  return judge(entry, device.system, summed(found));
}
