import { globSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { playEdition } from '@test/device';
import { editions } from '@/config/editions';
import { Routes } from '@/navigation/Routes';
import type { ScreenRoute } from '@/navigation/types';

/**
 * What no member can get to in any edition, and what is missing. These screens are whole and tested, so that a control
 * may lead there; until then, whoever mends or translates one works for nobody.
 */
const deadEnds: Record<string, ScreenRoute[]> = {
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
  'only the older home leads here, and no edition has it as a tab': ['planned_activities', 'missed_activities'],
  'the class list is a tab of its own': ['fendra_booking_calendar', 'fendra_my_booking', 'brp_booking_overview'],
  'another screen shows the same, and is the one that controls lead to': [
    'achievement_info_lightbox',
    'allChallenges',
    'challengeToplists',
    'crewliftParticipants',
    'measurementDetailed',
    'recentActivitiesScene',
    'searchProducts',
    'videoWorkout',
  ],
  'its pages have no contents yet': ['exerciseStats'],
  'no control has been made for it': ['avatarScene'],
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

/** A file and all that it draws or calls. */
function partsOf(file: string, parts = new Set<string>()): Set<string> {
  if (parts.has(file) || TABLES.test(file)) return parts;
  parts.add(file);
  for (const [, address = ''] of files.get(file)?.matchAll(IMPORTS) ?? []) {
    const part = importOf(file, address);
    if (part) partsOf(part, parts);
  }
  return parts;
}

const routeOf = new Map(Object.entries(Routes));
/** `ReactNavigationActions.chat(…)`, `navigate('chat')` and the tables that end in either. */
const opened = new Map(
  [...files].map(([file, text]) => [
    file,
    [...text.matchAll(/(?<=\w\.)\w+|(?<!strings\()(?<=')\w+(?=')/g)].flatMap(([word]) => routeOf.get(word) ?? []),
  ]),
);

/** A row of the registry imports its screen, or calls a function above the table that does. */
function screensIn([file, text]: [string, string]): [string, string | undefined][] {
  const loaders = new Map(
    [...text.matchAll(/^const (\w+) = \(\) =>\s+import\('([^']+)'/gm)].map(([, name, address]) => [name, address]),
  );
  return [...text.matchAll(/^ {4}(\w+): (?:\(\) =>\s+)?(?:import\('([^']+)'|(\w+))/gm)].map(
    ([, name = '', address, loader]) => [name, importOf(file, address ?? loaders.get(loader) ?? '')],
  );
}

const screenFiles = new Map([...files].filter(([file]) => file.startsWith('src/app/registry/')).flatMap(screensIn));
// The diary's screens come with the app's first file.
for (const name of ['Training', 'MarvoMyTraining', 'FendraMyTraining', 'GenericWLMyTraining'])
  screenFiles.set(name, 'src/features/calendar/screens/MyTrainingScene.tsx');

test('every tab has a stack, and every route is opened by something, in some edition', async () => {
  const emptyTabs: string[] = [];
  const reached = new Set<string>();
  const all = new Set<string>();
  for (const { id } of editions) {
    playEdition(id);
    const { Stacks, rootRows } = await import('./stacks/router');
    const { config } = await import('@/config/config');
    const stacks = Object.values(Stacks).map(({ rows }) => rows);
    const sessions = (['signedOut', 'onboarding', 'signedIn'] as const).map((session) =>
      rootRows(session, { name: 'tabs', stack: 'training' }),
    );
    const rows = [...stacks, ...sessions].flat();
    for (const { name } of rows) all.add(name);

    const seen = new Set<string>();
    const open = (name: string) => {
      for (const row of rows) if (row.name === name) show(row);
    };
    const show = (row: (typeof rows)[number] | undefined) => {
      if (!row || seen.has(JSON.stringify(row))) return;
      seen.add(JSON.stringify(row));
      reached.add(row.name);
      if ('stack' in row) show(Stacks[row.stack]?.rows[0]);
      const file = 'screen' in row && screenFiles.get(row.screen);
      if (file) for (const part of partsOf(file)) opened.get(part)?.forEach(open);
    };
    for (const { key } of config.tabs) {
      if (!Stacks[key]) emptyTabs.push(`${id}: ${key} needs another customStack`);
      show(Stacks[key]?.rows[0]);
    }
    for (const [first] of sessions) show(first);
    for (const file of files.keys()) if (/^src\/app\/(navigators|services)/.test(file)) opened.get(file)?.forEach(open);
  }
  expect(emptyTabs).toEqual([]);
  expect([...all].filter((name) => !reached.has(name)).sort()).toEqual(Object.values(deadEnds).flat().sort());
});
