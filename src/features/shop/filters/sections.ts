import type { ProductRecord } from '@/api/shop/records';
import { strings } from '@/i18n/strings';

export interface Filter {
  key: string;
  name: string;
  /** Filters of one group widen the result; each further group narrows it. */
  group: string;
  /** Without it, the filter only opens those beneath it. */
  keeps?: (product: ProductRecord) => boolean;
  /** The key of the filter that has to be chosen first. */
  under?: string;
}

export interface FilterSection {
  title: string;
  filters: readonly Filter[];
}

const byTag = (group: string, id: number, name: string): Filter => ({
  key: `tag ${id}`,
  name,
  group,
  keeps: ({ tags }) => tags.some((tag) => tag.id === id),
});

const byLength = (name: string, fits: (seconds: number) => boolean): Filter => ({
  key: name,
  name,
  group: 'Time',
  keeps: ({ workout }) => workout?.seconds !== undefined && fits(workout.seconds),
});

const places = () => [
  byTag('Where', 402, strings('onboarding.location.gym')),
  byTag('Where', 401, strings('onboarding.location.outside')),
  byTag('Where', 400, strings('onboarding.location.home')),
];

/** The filters that also stand over the list. */
export const quickFilters = () => places().map(({ key, name }) => ({ id: key, title: name }));

const fixedSections = {
  where: places,
  target: () => [
    byTag('Target', 716, 'Build muscles'),
    byTag('Target', 710, 'Get in shape'),
    byTag('Target', 2, 'Get stronger'),
  ],
  // A workout at a limit is found on both sides of it.
  duration: () => [
    byLength('max 15', (seconds) => seconds <= 900),
    byLength('15-30min', (seconds) => seconds >= 900 && seconds <= 1800),
    byLength('30-60min', (seconds) => seconds >= 1800 && seconds <= 3600),
    byLength('60+ min', (seconds) => seconds > 3600),
  ],
};

export type FilterTopic = keyof typeof fixedSections;

/** What the products need. Two tools of one name and id are one filter. */
function equipmentFilters(products: readonly ProductRecord[]): Filter[] {
  const tools = new Map(
    products
      .flatMap(({ prerequisites }) => prerequisites)
      .map(({ id, name }) => [
        `tool ${id} ${name}`,
        { name, keeps: ({ prerequisites }: ProductRecord) => prerequisites.some((tool) => tool.id === id) },
      ]),
  );
  return [
    {
      key: 'no-tools',
      name: strings('filters.products.body_weight'),
      group: 'Tools',
      keeps: ({ prerequisites }) => prerequisites.length === 0,
    },
    { key: 'tools', name: strings('filters.products.equipment'), group: 'Tools' },
    ...[...tools].map(([key, tool]) => ({ key, ...tool, group: 'Tool', under: 'tools' })),
  ];
}

/** The sections of the filter sheet, of which the last is made for these products. */
export const getFilterOptions = (
  topics: readonly FilterTopic[],
  products: readonly ProductRecord[],
): FilterSection[] => [
  ...topics.map((topic) => ({ title: strings(`filters.products.${topic}`), filters: fixedSections[topic]() })),
  { title: strings('filters.products.equipment'), filters: equipmentFilters(products) },
];

/** A product stays when each group has a filter that keeps it. */
export const filterProducts = (filters: readonly Filter[], products: readonly ProductRecord[]): ProductRecord[] =>
  products.filter((product) => {
    const groups = new Set(filters.map(({ group }) => group));
    for (const { group, keeps } of filters) if (!keeps || keeps(product)) groups.delete(group);
    return groups.size === 0;
  });

/** Switches a filter on or off. Without it, those beneath it go too. */
export function toggleFilter(chosen: readonly string[], key: string, all: readonly Filter[]): string[] {
  if (!chosen.includes(key)) return [...chosen, key];
  const beneath = all.filter(({ under }) => under === key).map((filter) => filter.key);
  return chosen.filter((held) => held !== key && !beneath.includes(held));
}
