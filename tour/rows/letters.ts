/*
 * Lists the tour rows for letters and the journal, all in one edition. Rows open a route, where
 * the order id picks the letter, or load a page component instead. Where fixed params are not
 * enough, an async helper gets the data first, by a query or through the store, and throws when
 * the demo data lacks it rather than hand over empty params.
 */
import { demoProgramIds } from '../../sandbox/coaching/demoIds';
import { demoLetterOrders as orders } from '../../sandbox/letters/demoIds';
import type { TourRow, TourStore } from '../types';

const EDITION = 'quillon';

/**
 * Queries the running demo order and wraps the letter again under `getLetter`, so the params keep
 * the shape of the query result. A response without the letter throws.
 */
async function part(partIndex: number) {
  // The two modules do not depend on each other, so they load in parallel.
  const [{ client }, { GET_LETTER }] = await Promise.all([
    import('@/api/graphql/chainClient'),
    import('@/api/letters/documents'),
  ]);
  const { data } = await client.query({ query: GET_LETTER, variables: { orderId: orders.running } });
  if (!data?.getLetter) throw new Error('The letter could not be loaded.');
  return { partIndex, letter: { getLetter: data.getLetter } };
}

async function latestPost({ dispatch }: TourStore) {
  const { loadActivities } = await import('@/store/diary/lists');
  const { items } = await dispatch(loadActivities());
  // `find` takes the first image entry in the order the list came back, so that order decides
  // which post is opened.
  const item = items.find((entry) => entry.type === 'image');
  if (!item) throw new Error('The journal could not be loaded.');
  return { item };
}

export const letters: TourRow[] = [
  {
    name: 'letter',
    edition: EDITION,
    route: 'qn_letter',
    params: { orderId: orders.running },
    shows: 'Share my letter',
  },
  {
    name: 'letter-new',
    edition: EDITION,
    route: 'qn_letter',
    params: { orderId: demoProgramIds.strong },
    shows: 'Part 4',
  },
  {
    name: 'letter-complete',
    edition: EDITION,
    route: 'qn_letter',
    params: { orderId: orders.spring },
    shows: 'Share my letter',
  },
  {
    name: 'letter-shared',
    edition: EDITION,
    route: 'qn_letter',
    params: { orderId: orders.autumn },
    shows: 'Your letter has been shared!',
  },
  {
    name: 'letter-part',
    edition: EDITION,
    route: 'qn_create_letter_part',
    // The number is used without an offset: 3 goes with the text 'Write - Part 3'.
    params: () => part(3),
    shows: 'Write - Part 3',
  },
  {
    name: 'letter-part-written',
    edition: EDITION,
    route: 'qn_create_letter_part',
    params: () => part(1),
    shows: 'Write - Part 1',
  },
  { name: 'my-letters', edition: EDITION, route: 'qn_my_letters', shows: 'Dear Alex' },
  {
    name: 'my-letter',
    edition: EDITION,
    route: 'qn_my_letter',
    params: { orderId: orders.running },
    shows: 'Dear Alex',
  },
  { name: 'articles', edition: EDITION, route: 'qn_articles', shows: 'Show more' },
  { name: 'help-guide', edition: EDITION, route: 'qn_help_guide', shows: 'Begin with a person' },
  { name: 'letters-faq', edition: EDITION, route: 'qn_faq', shows: 'How many parts does a letter have?' },
  { name: 'letters-home', edition: EDITION, route: 'qn_home', shows: 'Hi Alex' },
  { name: 'letters-home-new', edition: EDITION, route: 'qn_home', who: 'new', shows: 'Get Started' },
  {
    name: 'letters-course',
    edition: EDITION,
    component: async () => (await import('../pages/CoursePage')).CoursePage,
    shows: 'Out in the winter light',
  },
  {
    name: 'journal',
    edition: EDITION,
    component: async () => (await import('../pages/TabPages')).JournalPage,
    shows: 'Yesterday',
  },
  {
    name: 'journal-empty',
    edition: EDITION,
    who: 'new',
    // Same page as in the 'journal' row; `who` makes the difference between a filled journal and
    // 'No notes yet'.
    component: async () => (await import('../pages/TabPages')).JournalPage,
    shows: 'No notes yet',
  },
  { name: 'journal-post-new', edition: EDITION, route: 'qn_create_diary_post', shows: 'Save' },
  { name: 'journal-post', edition: EDITION, route: 'qn_read_diary_post', params: latestPost, shows: 'A slow morning' },
];
