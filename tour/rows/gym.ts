/*
 * Lists the rows for home pages, news, membership and the door code across several editions. Most
 * open a route as it is. The news rows first search the loaded news for an item with a certain
 * kind of attachment, and one home row marks the guide as seen.
 */
import type { NewsItem } from '@/api/news/records';
import type { TourRow, TourStore } from '../types';

/** The newest one that points to something of this kind. A phone in development gets the same news in every edition. */
const newsAbout =
  (kind: string) =>
  async ({ dispatch }: TourStore): Promise<{ newsitem: NewsItem }> => {
    // Just the page that `loadNews` gives when called without arguments is searched; no further
    // page is fetched.
    const page = await dispatch((await import('@/store/news/actions')).loadNews());
    // `find` stops at the first match, so getting the newest depends on the list being sorted that
    // way. One attachment of the right kind is enough, whatever else the item carries.
    const found = page?.newsitems.find(({ attachments }) => attachments.some(({ type }) => type === kind));
    // Covers both a page that did not load and a page without a match, since the optional chaining
    // turns the first case into undefined too.
    if (!found) throw new Error(`The sandbox has no news about a ${kind}.`);
    return { newsitem: found };
  };

/** The guide covers the tab at the first visit. */
async function withoutGuide(): Promise<undefined> {
  // Nothing is returned, so the route opens without parameters and the call counts for its effect
  // alone.
  (await import('@/ui/tutorial/tutorialFlags')).tutorialShown('social');
}

/**
 * `homeScene` appears for three editions with three different texts, so the edition decides what
 * that route shows.
 */
export const gym: TourRow[] = [
  { name: 'gym-home', edition: 'sorvik', route: 'my_gym', shows: 'The new strength floor is open' },
  { name: 'home-marvo', edition: 'marvo', route: 'marvohomestart', shows: 'Go to workout' },
  { name: 'home-ostavo', edition: 'ostavo', route: 'homeScene', shows: 'Recipes' },
  { name: 'home-vollaro', edition: 'vollaro', route: 'homeScene', shows: 'Book court' },
  { name: 'home-kovanta', edition: 'kovanta', route: 'homeScene', shows: 'Tap here to get started' },
  {
    name: 'home-brekko',
    edition: 'brekko',
    route: 'brekkoSocialStart',
    params: withoutGuide,
    shows: 'Show more',
  },
  { name: 'getting-started', edition: 'kovanta', route: 'gettingStarted', in: 'wl_home', shows: 'Getting started' },
  {
    name: 'news-item',
    edition: 'marvo',
    route: 'news',
    params: newsAbout('product'),
    in: 'social',
    shows: 'Social group',
  },
  {
    name: 'news-unknown-kind',
    edition: 'sorvik',
    route: 'news',
    params: newsAbout('playlist'),
    shows: 'Thursday tempo',
  },
  { name: 'my-gym', edition: 'fendra', route: 'fendramygym', in: 'myPages', shows: 'Harbour' },
  { name: 'my-membership', edition: 'fendra', route: 'fendramymembership', in: 'myPages', shows: 'My membership' },
  { name: 'chain-member-pages', edition: 'fendra', route: 'deeplinkwrapper', shows: 'My pages' },
  { name: 'door', edition: 'fendra', route: 'memberQr', shows: 'Scan QR code to unlock door' },
  { name: 'member-qr', edition: 'kelstad', who: 'new', route: 'memberQr', shows: 'Your QR code' },
];
