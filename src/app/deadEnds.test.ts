import { globSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { playEdition } from '@test/device';
import { editions } from '@/config/editions';
import { declaredRoutes, Routes } from '@/navigation/Routes';
import type { RouteName } from '@/navigation/types';
import type { ScreenName } from './registry/registry';

/**
 * What no member can get to in any edition, and what is missing. These screens are whole and tested, so that a control
 * may lead there; until then, whoever mends or translates one works for nobody.
 */
const deadEnds: Record<string, (RouteName | ScreenName)[]> = {
  'no edition has a studio that books with this system': [
    'vdlAgreement',
    'vdlAgreementPeriod',
    'vdlHomeGym',
    'vdlMember',
    'vdlPayment',
    'vdlReceipts',
    'vdlSendReceipts',
    'vdl_booking',
    'vdl_booking_calendar',
    'vdl_booking_info_lightbox',
    'vdl_filter',
    'vdl_filter_gym',
    'vdl_filter_instructor',
    'vdl_filter_workout_type',
  ],
  'no edition has this tab': ['fendrasocial', 'home', 'missions', 'myGym', 'onboarding'],
  'only `HomeView` leads here, which no screen draws': ['planned_activities', 'missed_activities'],
  'only the missions tab starts here': ['missionStart'],
  'only the onboarding tab leads here': [
    'conditions',
    'equipment',
    'generating',
    'goals',
    'interests',
    'level',
    'location',
    'me',
    'personal',
  ],
  'the class list is a tab of its own': ['fendra_booking_calendar', 'fendra_my_booking', 'brp_booking_overview'],
  'another route shows the same, and is the one that controls lead to': [
    'achievement_info_lightbox',
    'allChallenges',
    'challengeToplists',
    'challengesStart',
    'crewliftParticipants',
    'healthResults',
    'loginFlow',
    'measurementDetailed',
    'recentActivitiesScene',
    'searchProducts',
    'signupCode',
    'userShops',
    'videoWorkout',
  ],
  'they show the news of an older socket': ['GamificationOverlayView', 'ZezoLvlUpOverlayView'],
  'its pages have no contents yet': ['exerciseStats'],
  'no control has been made for it': ['activities', 'avatarScene', 'blank', 'CoinShopView'],
};

const files = new Map(
  globSync('src/**/*.{ts,tsx}', { exclude: (name) => /\.(test|web)\./.test(name) }).map((file) => [
    file,
    readFileSync(file, 'utf8'),
  ]),
);

const importOf = (from: string, address: string): string | undefined => {
  const path = address.startsWith('@/') ? `src/${address.slice(2)}` : join(dirname(from), address);
  return [`${path}.ts`, `${path}.tsx`].find((file) => files.has(file));
};

const IMPORTS = /(?:^import (?!type)[^;]*?from |import\()'([@.]\/?[^']+)'/gm;
/** These name every route, and open none by themselves. */
const TABLES = /^src\/(app\/|navigation\/(Routes|ReactNavigationActions|AppNavigation)|i18n\/)/;

const imports = new Map(
  [...files].map(([file, text]) => [
    file,
    [...text.matchAll(IMPORTS)].flatMap(([, address = '']) => importOf(file, address) ?? []),
  ]),
);

/** A file and all that it draws or calls. */
function partsOf(file: string, parts = new Set<string>()): Set<string> {
  if (parts.has(file) || TABLES.test(file)) return parts;
  parts.add(file);
  for (const part of imports.get(file) ?? []) partsOf(part, parts);
  return parts;
}

const routeOf = new Map<string, string>(Object.entries(Routes));

/** `push('chat')`, also with a choice of two, `{ screen: 'chat' }`, `{ name: 'chat', params }` and `{ logRoute: 'chat' }`. */
const NAMED =
  /(?<=\b(?:navigateTo|openTarget|returnTo|popTo|push|replace|reset)\((?:[^(),{]|\(\w+\))*'|\b(?:screen|\w+Route): ')\w+(?=')|(?<=\bname: ')\w+(?=', params)/g;

/** Other words and properties often have the name of a route, and open none. */
function openedIn(text: string): string[] {
  const actions = /ReactNavigationActions as (\w+)/.exec(text)?.[1] ?? 'ReactNavigationActions';
  const patterns = [NAMED, new RegExp(`(?<=\\b${actions}\\.)\\w+`, 'g')];
  // `ReactNavigationActions[editor]` takes the name from a table in the same file.
  if (text.includes(`${actions}[`)) patterns.push(/(?<=')\w+(?=')/g);
  return patterns.flatMap((pattern) => text.match(pattern) ?? []).flatMap((word) => routeOf.get(word) ?? []);
}

const opened = new Map([...files].map(([file, text]) => [file, openedIn(text)]));

/** A row of the registry imports its screen, or calls a function above the table that does. */
function screensIn([file, text]: [string, string]): [string, string | undefined][] {
  const loaders = new Map(
    [...text.matchAll(/^const (\w+) = \(\) =>\s+import\('([^']+)'/gm)].map(([, name, address]) => [name, address]),
  );
  // Beneath the screens, some have a row that says what they lead to.
  const [screens = ''] = text.split('\n  routes: ');
  return [...screens.matchAll(/^ {4}(\w+): (?:\(\) =>\s+)?(?:import\('([^']+)'|(\w+))/gm)].map(
    ([, name = '', address, loader]) => [name, importOf(file, address ?? loaders.get(loader) ?? '')],
  );
}

const screenFiles = new Map([...files].filter(([file]) => file.startsWith('src/app/registry/')).flatMap(screensIn));
// The diary's screens come with the app's first file.
for (const name of ['Training', 'MarvoMyTraining', 'FendraMyTraining', 'GenericWLMyTraining'])
  screenFiles.set(name, 'src/features/calendar/screens/MyTrainingScene.tsx');

const partsOn = new Map([...screenFiles].map(([screen, file = '']) => [screen, [...partsOf(file)]]));
const openedOn = new Map(
  [...partsOn].map(([screen, parts]) => [screen, new Set(parts.flatMap((part) => opened.get(part) ?? []))]),
);

/** Of the screens that no route shows, those that neither the shell nor another screen draws. */
function undrawn(shown: ReadonlySet<string>): string[] {
  const shell = [...files].filter(([file]) => /^src\/app\//.test(file));
  const drawn = new Set([...shown].flatMap((screen) => partsOn.get(screen) ?? []));
  for (const [file] of shell)
    if (!file.includes('/registry/')) for (const part of imports.get(file) ?? []) partsOf(part, drawn);
  const hasRoute = (screen: string) => shell.some(([, text]) => text.includes(`'${screen}'`));
  return [...screenFiles].flatMap(([screen, file = '']) => (drawn.has(file) || hasRoute(screen) ? [] : screen));
}

test('every tab has a stack, and every route and screen is opened by something, in some edition', async () => {
  const emptyTabs: string[] = [];
  // Every stack shows it to a visitor without an account.
  const reached = new Set<string>(['login_required']);
  const shown = new Set<string>();
  for (const { id } of editions) {
    playEdition(id);
    const { Stacks, rootRows } = await import('./stacks/router');
    const { config } = await import('@/config/config');
    const stacks = Object.values(Stacks).map(({ rows }) => rows);
    const tabs = config.tabs.map(({ key }) => ({ name: key, stack: key }));
    const sessions = (['signedOut', 'onboarding', 'signedIn'] as const).map((session) =>
      rootRows(session, { name: 'tabs', stack: 'training' }),
    );
    const rows = [...stacks, ...sessions, tabs].flat();

    const seen = new Set<string>();
    const open = (name: string) => {
      for (const row of rows) if (row.name === name) show(row);
    };
    const show = (row: (typeof rows)[number] | undefined) => {
      if (!row || seen.has(JSON.stringify(row))) return;
      seen.add(JSON.stringify(row));
      reached.add(row.name);
      if ('stack' in row) show(Stacks[row.stack]?.rows[0]);
      else if ('screen' in row) {
        shown.add(row.screen);
        openedOn.get(row.screen)?.forEach(open);
      }
    };
    for (const tab of tabs) {
      if (!Stacks[tab.stack]) emptyTabs.push(`${id}: ${tab.name} needs another customStack`);
      show(tab);
    }
    for (const [first] of sessions) show(first);
    for (const file of files.keys()) if (/^src\/app\/(navigators|services)/.test(file)) opened.get(file)?.forEach(open);
  }
  expect(emptyTabs).toEqual([]);
  const unopened = Object.keys(declaredRoutes).filter((name) => !reached.has(name));
  expect([...unopened, ...undrawn(shown)].sort()).toEqual(Object.values(deadEnds).flat().sort());
});
