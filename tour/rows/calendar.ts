/*
 * Lists the calendar and training pages of a tour as data. A row names an edition and either a
 * `route` or a `component` loader, together with a text in `shows`. The helpers above the table
 * build the loaders, and their imports sit inside functions, so evaluating the array loads no page
 * module.
 */
import type { TourRow, TourStore } from '../types';

const pages = () => import('../pages/CalendarPages');
const sheet = () => pages().then((m) => m.AddSheetPage);
/**
 * Works in two steps: the call in the table fixes the variant, and the returned function waits for
 * a store and passes both on. `cards('marvo')` in a row therefore imports nothing yet.
 */
const cards = (variant: 'generic' | 'marvo' | 'fendra' | 'summary') => (store: TourStore) =>
  import('../pages/CalendarCardsPage').then((m) => m.calendarCardsPage(store, variant));

/**
 * Serves as the `params` of a row for its effect on the store. The dispatch is awaited, so the
 * function resolves after the change of units, and it resolves to undefined because the page needs
 * no parameters.
 */
async function inImperialUnits({ dispatch }: TourStore): Promise<undefined> {
  const { updateUserPreferences } = await import('@/store/user/account');
  await dispatch(updateUserPreferences({ unit_weight: 'lbs', unit_distance: 'miles', unit_measures: 'inch' }));
}

/**
 * The rows take this by shorthand property, so renaming the constant would also rename the key in
 * them.
 */
const route = 'trainingStart';

export const calendar: TourRow[] = [
  { name: 'training', edition: 'pelno', route, shows: 'Morning run' },
  { name: 'training-empty', edition: 'pelno', who: 'new', route, shows: 'Activity log' },
  { name: 'training-imperial', edition: 'pelno', route, params: inImperialUnits, shows: 'Morning run' },
  { name: 'training-torvane', edition: 'torvane', route, shows: 'LIFO' },
  { name: 'training-white-label', edition: 'sorvik', route, shows: 'Morning run' },
  { name: 'training-white-label-empty', edition: 'sorvik', who: 'new', route, shows: 'Activity log' },
  { name: 'training-marvo', edition: 'marvo', route, shows: 'Morning run' },
  {
    name: 'training-marvo-month',
    edition: 'marvo',
    // The arrow function delays the import until the component is asked for, then picks one page
    // out of the shared module.
    component: () => pages().then((m) => m.MonthPage),
    shows: 'Morning run',
  },
  { name: 'training-fendra', edition: 'fendra', route, shows: 'Recent activities' },
  { name: 'training-fendra-empty', edition: 'fendra', who: 'new', route, shows: 'Recent activities' },
  {
    name: 'training-fendra-calendar',
    edition: 'fendra',
    route,
    params: { initialRouteName: 'Calendar' },
    shows: 'Morning run',
  },
  {
    name: 'training-fendra-bookings',
    edition: 'fendra',
    component: () => pages().then((m) => m.FendraBookingsPage),
    shows: 'Fendra Old Town',
  },
  { name: 'calendar-cards', edition: 'pelno', component: cards('generic'), shows: 'Morning run' },
  { name: 'calendar-cards-marvo', edition: 'marvo', component: cards('marvo'), shows: 'Morning run' },
  { name: 'calendar-cards-fendra', edition: 'fendra', component: cards('fendra'), shows: 'Morning run' },
  { name: 'calendar-cards-summary', edition: 'pelno', component: cards('summary'), shows: 'Morning run' },
  { name: 'add-sheet', edition: 'pelno', component: sheet, shows: 'Cancel' },
  { name: 'add-sheet-vollaro', edition: 'vollaro', component: sheet, shows: 'Cancel' },
  {
    name: 'add-sheet-inline',
    edition: 'marvo',
    component: () => pages().then((m) => m.InlineAddSheetPage),
    shows: 'Cancel',
  },
  {
    name: 'earned-achievements',
    edition: 'pelno',
    component: () => pages().then((m) => m.AchievementsPage),
    shows: 'Earn two',
  },
];
