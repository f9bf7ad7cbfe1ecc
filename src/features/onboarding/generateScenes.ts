/*
 * Decides which pages the onboarding shows, and in what order, from the edition and the caller's
 * wishes.
 */
import { BREKKO, type Brand, FENDRA, KOVANTA, PELNO, SORVIK, TELMARK, TORVANE, YOLMI, ZENVIK } from '@/config/editions';
import { isWL } from '@/config/isWL';

type PageName = 'start' | 'code' | 'about' | 'personal' | 'push' | 'locations' | 'connections' | 'done' | 'summary';

export type OnboardingSceneEntry = { title: PageName } | { title: 'question'; questionIndex: number };

/** The pages between the welcome and the closing page. Telmark Global counts as Telmark. */
const ownPages: [Brand[], PageName[]][] = [
  [
    [PELNO, BREKKO, YOLMI],
    ['code', 'about', 'personal'],
  ],
  [[TORVANE], ['code', 'about']],
  [[TELMARK], ['about', 'personal']],
  [[SORVIK], ['locations', 'about', 'personal']],
  [[FENDRA], ['about']],
  [[ZENVIK, KOVANTA], []],
];

const chainQuestions: OnboardingSceneEntry[] = [
  ...[0, 1, 2, 3].map((questionIndex) => ({ title: 'question', questionIndex }) as const),
  { title: 'summary' },
];

interface Wishes {
  connections?: boolean;
  /** Fendra's profile opens the flow again, for the questions alone. */
  fromProfile?: boolean;
  askForPush?: boolean;
}

export function generateScenes({ connections, fromProfile, askForPush }: Wishes = {}): OnboardingSceneEntry[] {
  // The other wishes have no effect here: neither the push page nor the connections page is added.
  if (isWL(FENDRA) && fromProfile) return [...chainQuestions, { title: 'done' }];
  // The first row with a matching edition wins. An edition listed with an empty row gets no pages
  // of its own, while one without a row gets 'personal'.
  const own = ownPages.find(([brands]) => brands.some(isWL))?.[1] ?? ['personal'];
  // The order is fixed: own pages, connections, questions, push. Pelno with push, for example,
  // gives start, code, about, personal, push, done.
  return [
    { title: 'start' },
    ...own.map((title) => ({ title })),
    ...(connections ? [{ title: 'connections' } as const] : []),
    ...(isWL(FENDRA) ? chainQuestions : []),
    ...(askForPush ? [{ title: 'push' } as const] : []),
    { title: 'done' },
  ];
}
