import type { BrowserContext } from '@playwright/test';
import type { ProductRecord } from '@/api/shop/records';
import { today } from '@/lib/days';
import { savedDays } from '@/store/calendar/savedDays';
import { savedHome } from '@/store/slices/savedHome';
import type { RootState } from '@/store/types';

type Device = Awaited<ReturnType<BrowserContext['storageState']>>;
type Slices = Pick<RootState, 'brp' | 'home' | 'shop' | 'training'>;

export const TODAYS_ENTRY = 'Morning run';
/** A saved entry that is in sight as the app opens. */
export const FIRST_IN_SIGHT = 'Evening stretch';
/** Long enough for a screen to have fetched and saved all that it will. */
export const SETTLE_MS = 2000;

const DAYS = 2 * 365;
const MESSAGES = 200;
const PRODUCTS = 80;
/** Of four weeks of classes, the device keeps who gives them and what they are called. */
const CLASSES = 60;

const times = <Row>(count: number, row: (index: number) => Row) =>
  Array.from({ length: count }, (_, index) => row(index));

const product = (id: number): ProductRecord => ({
  id,
  name: `Strength for runners ${id}`,
  description: 'Eight weeks of short sessions, each with a warm-up. '.repeat(10),
  product_type: 'workout',
  prerequisites: [],
  tags: [],
});

/** What the device holds of a member who has been through all that they have. */
const grow: { [Name in keyof Slices]: (slice: Slices[Name]) => Partial<Slices[Name]> } = {
  // The calendar lets go of days that it has left.
  training(training) {
    const { calendarNotations, dates } = training;
    const entries = calendarNotations[today()] ?? [];
    const days = dates.map(({ key }, index) => [
      key,
      entries.map((entry) => ({
        ...entry,
        data: { ...entry.data, id: Number(entry.data.id) + index * 1000, date: key },
      })),
    ]);
    return savedDays({ ...training, calendarNotations: { ...Object.fromEntries(days), [today()]: entries } });
  },
  home(home) {
    const { recentActivities } = home;
    const message = (id: number) => ({
      id,
      text: 'See you at the lake?',
      createdAt: '2026-03-02 10:00:00',
      user: { id: 3 },
    });
    return savedHome({
      ...home,
      activities: times(DAYS, (index) => recentActivities[index % recentActivities.length]).filter((entry) => !!entry),
      chatMessages: { 3: { messages: times(MESSAGES, message), next_start: null } },
    });
  },
  shop: () => ({
    productDetails: times(8, (index) => ({ key: `${index}`, value: product(index) })),
    shopProducts: [
      {
        key: '108 workout',
        value: {
          featured_products: [],
          categorys: [{ id: 1, name: 'All', product_count: PRODUCTS, products: times(PRODUCTS, product) }],
        },
      },
    ],
  }),
  brp: () => ({
    workoutTypes: times(CLASSES, (index) => `Class ${index}`),
    instructors: times(CLASSES, (index) => ({ id: index, name: `Instructor ${index}` })),
  }),
};

/** What a device holds under a name, for a member with two years of diary. */
export function grown(name: string, value: string): string {
  const growSlice = (grow as Record<string, (slice: object) => object>)[name.replace('root/', '')];
  const slice = growSlice && JSON.parse(value);
  return growSlice ? JSON.stringify({ ...slice, ...growSlice(slice) }) : value;
}

/** The same browser, for such a member. */
export const withFullAccount = ({ cookies, origins }: Device): Device => ({
  cookies,
  origins: origins.map(({ origin, localStorage }) => ({
    origin,
    localStorage: localStorage.map(({ name, value }) => ({ name, value: grown(name, value) })),
  })),
});
