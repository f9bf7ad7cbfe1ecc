import type { NewsItem } from '@/api/news/records';
import type { TourRow, TourStore } from '../types';

/** The one that stands at this place of the gym's newest. */
const newsitem =
  (place: number) =>
  async ({ dispatch }: TourStore): Promise<{ newsitem: NewsItem }> => {
    const page = await dispatch((await import('@/store/news/actions')).loadNews());
    const found = page?.newsitems[place];
    if (!found) throw new Error(`The sandbox has no news item ${place}.`);
    return { newsitem: found };
  };

/** The guide covers the tab at the first visit. */
async function withoutGuide(): Promise<undefined> {
  (await import('@/ui/tutorial/tutorialFlags')).tutorialShown('social');
}

export const gym: TourRow[] = [
  { name: 'gym-home', edition: 'sorvik', route: 'my_gym', shows: 'The new strength floor is open' },
  { name: 'home-marvo', edition: 'marvo', route: 'marvohomestart', shows: 'Your centre is run by people like you' },
  { name: 'home-ostavo', edition: 'ostavo', route: 'homeScene', shows: 'Recipes' },
  { name: 'home-vollaro', edition: 'vollaro', route: 'homeScene', shows: 'Book court' },
  { name: 'home-kovanta', edition: 'kovanta', route: 'homeScene', shows: 'Tap here to get started' },
  {
    name: 'home-brekko',
    edition: 'brekko',
    route: 'brekkoSocialStart',
    params: withoutGuide,
    shows: 'How are you, really?',
  },
  { name: 'getting-started', edition: 'kovanta', route: 'gettingStarted', in: 'wl_home', shows: 'Getting started' },
  { name: 'news-item', edition: 'marvo', route: 'news', params: newsitem(1), in: 'social', shows: 'Social group' },
  { name: 'news-unknown-kind', edition: 'sorvik', route: 'news', params: newsitem(4), shows: 'Thursday tempo' },
  { name: 'my-gym', edition: 'fendra', route: 'fendramygym', in: 'myPages', shows: 'Harbour' },
  { name: 'my-membership', edition: 'fendra', route: 'fendramymembership', in: 'myPages', shows: 'My membership' },
  { name: 'chain-member-pages', edition: 'fendra', route: 'deeplinkwrapper', shows: 'My pages' },
  { name: 'door', edition: 'fendra', route: 'memberQr', shows: 'Scan QR code to unlock door' },
  { name: 'member-qr', edition: 'kelstad', who: 'new', route: 'memberQr', shows: 'Your QR code' },
];
