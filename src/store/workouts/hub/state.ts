/*
 * Holds the starting values of five paged lists, each with the offset of its next page and a
 * count, and a table that names those two keys for a given list. The types come from these
 * objects, so a further list needs entries in both.
 */
import type { HubItem, HubProgramItem } from '@/api/workouts/hubRecords';
import type { Offset } from '../../paging';

export const initialHubState = {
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
};

/** The keys that belong to each of the five lists. */
export const hubLists = {
  programs: { next: 'programsNextOffset', count: 'programCount' },
  workouts: { next: 'workoutsNextOffset', count: 'workoutCount' },
  templates: { next: 'templatesNextOffset', count: 'templateCount' },
  files: { next: 'filesNextOffset', count: 'fileCount' },
  knowledge: { next: 'knowledgeNextOffset', count: 'knowledgeCount' },
} as const;

export type HubList = keyof typeof hubLists;
/**
 * `HubEntry<'programs'>` is `HubProgramItem`, and the other four lists give `HubItem`.
 */
export type HubEntry<List extends HubList> = (typeof initialHubState)[List][number];

/** Texts of two kinds can share a number. */
export const hubItemKey = ({ type, template_id }: HubItem): string => `${type} ${template_id}`;
