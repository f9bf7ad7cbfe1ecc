import type { ActiveProgramRecord } from '@/api/coaching/records';
import type { HubItem } from '@/api/workouts/hubRecords';
import { strings } from '@/i18n/strings';

const NAMED_TYPES = ['cardio', 'cardiogym', 'strength', 'class'] as const;

export const getTypeString = (type: string | undefined): string =>
  strings(`home.workout_types.${NAMED_TYPES.find((named) => named === type) ?? 'sport'}`);

/** The kinds of add-on that come with a program, in the order in which they are first met. */
export const getAddonsType = (program?: Pick<ActiveProgramRecord, 'files' | 'templates'>): Set<string> =>
  new Set([...(program?.files ?? []), ...(program?.templates ?? [])].map(({ type }) => type));

/** Newest first. */
export const sortByTemplateId = (a: Pick<HubItem, 'template_id'>, b: Pick<HubItem, 'template_id'>): number =>
  Math.sign(b.template_id - a.template_id);
