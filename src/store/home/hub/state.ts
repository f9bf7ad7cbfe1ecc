/*
 * Defines the hub's starting state and the table that ties each list to its offset, count and busy
 * flag. Loaders and the reducer look keys up in that table, so one piece of code serves all five
 * lists. Its `as const` keeps the key names as literal types, which lets them index the state.
 */
import type { ActiveProgramRecord, HubItem, HubProgramItem } from '@/api/hub/records';
import type { Offset } from '../kinds';

export const hubBusy = {
  hubLoading: false,
  hubProgramsLoading: false,
  hubWorkoutsLoading: false,
  templatesLoading: false,
  hubFilesLoading: false,
  hubKnowledgeLoading: false,
  activeProgramLoading: false,
  savingNewTemplate: false,
  updateTemplate: false,
};

/**
 * The casts give the empty lists their entry types, which `HubEntry` reads. `activePrograms` is
 * partial, so a lookup must allow for undefined.
 */
export const initialHubState = {
  ...hubBusy,
  programs: [] as HubProgramItem[],
  programsNextOffset: null as Offset,
  programCount: 0,
  workouts: [] as HubItem[],
  workoutsNextOffset: null as Offset,
  workoutCount: 0,
  templates: [] as HubItem[],
  templatesNextOffset: null as Offset,
  templateCount: 0,
  files: [] as HubItem[],
  filesNextOffset: null as Offset,
  fileCount: 0,
  knowledge: [] as HubItem[],
  knowledgeNextOffset: 0 as Offset,
  knowledgeCount: 0,
  activePrograms: {} as Partial<Record<number | string, ActiveProgramRecord>>,
};

/** The keys that belong to each of the five lists. */
export const hubLists = {
  programs: { next: 'programsNextOffset', count: 'programCount', busy: 'hubProgramsLoading' },
  workouts: { next: 'workoutsNextOffset', count: 'workoutCount', busy: 'hubWorkoutsLoading' },
  templates: { next: 'templatesNextOffset', count: 'templateCount', busy: 'templatesLoading' },
  files: { next: 'filesNextOffset', count: 'fileCount', busy: 'hubFilesLoading' },
  knowledge: { next: 'knowledgeNextOffset', count: 'knowledgeCount', busy: 'hubKnowledgeLoading' },
} as const;

export type HubList = keyof typeof hubLists;
/**
 * Taken from the starting state: 'programs' gives `HubProgramItem`, the other four give `HubItem`.
 */
export type HubEntry<List extends HubList> = (typeof initialHubState)[List][number];
