import type { ActiveProgramRecord, ProgramFile, ProgramTemplate } from '@/api/coaching/records';
import { strings } from '@/i18n/strings';
import { getAddonsType } from '@/store/workouts/hub/helpers';

/** What may come with a program besides its plan, in the order in which it is listed. */
const titles = {
  nutrition: 'nutrition',
  workout: 'workouts',
  test: 'tests',
  image: 'knowledge',
  task: 'tasks',
  misc: 'knowledge',
} as const;

export type AddOnKind = keyof typeof titles;

export const addOnKinds = Object.keys(titles) as AddOnKind[];

export const addOnTitle = (kind: AddOnKind): string => strings(`home.active_program.add_on.${titles[kind]}`);

const isKnown = (kind: string): kind is AddOnKind => addOnKinds.some((known) => known === kind);

/** The kinds that the program has, in its own order. Others than the known ones have no name to show. */
export const kindsOf = (program: ActiveProgramRecord): AddOnKind[] => [...getAddonsType(program)].filter(isKnown);

interface Entries {
  files: ProgramFile[];
  templates: ProgramTemplate[];
}

export function entriesOf({ files = [], templates = [] }: Partial<Entries>, kind: AddOnKind): Entries {
  const isOfKind = ({ type }: { type: string }) => type === kind;
  const areFiles = kind === 'nutrition' || kind === 'misc';
  return { files: areFiles ? files.filter(isOfKind) : [], templates: areFiles ? [] : templates.filter(isOfKind) };
}
