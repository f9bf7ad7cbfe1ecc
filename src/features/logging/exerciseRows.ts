import type { ExerciseEntry, LapEntry, RestEntry, WorkoutOrderItem } from '@/api/workouts/records';

export type Member = ExerciseEntry | RestEntry;

/**
 * A workout as the flat list that is drawn and dragged: a block is its header, its members and its end. Every change
 * is made to these rows and folded back, so an item belongs to whichever block encloses the place where it lands.
 */
export type ExerciseListRow = WorkoutOrderItem | { type: 'lapend' };

export const toRows = (order: readonly WorkoutOrderItem[] = []): ExerciseListRow[] =>
  order.flatMap((item): ExerciseListRow[] =>
    item.type === 'lap' ? [item, ...(item.data.lap_order ?? []), { type: 'lapend' }] : [item],
  );

export function toOrder(rows: readonly ExerciseListRow[]): WorkoutOrderItem[] {
  const order: WorkoutOrderItem[] = [];
  let members: Member[] | undefined;
  for (const row of rows) {
    if (row.type === 'lapend') members = undefined;
    else if (row.type === 'lap') {
      members = [];
      order.push({ ...row, data: { ...row.data, lap_order: members } });
    } else (members ?? order).push(row);
  }
  return order;
}

export const countExercises = (order?: readonly WorkoutOrderItem[]): number =>
  toRows(order).filter(({ type }) => type === 'exercise').length;

export function splice<Row>(rows: readonly Row[], at: number, removed: number, ...added: Row[]): Row[] {
  return [...rows.slice(0, at), ...added, ...rows.slice(at + removed)];
}

/** The end row of the block that holds a member; nothing for a member at the top level. */
export function blockEndAfter(rows: readonly ExerciseListRow[], at: number): number | undefined {
  const edge = rows.findIndex(({ type }, index) => index > at && (type === 'lap' || type === 'lapend'));
  return rows[edge]?.type === 'lapend' ? edge : undefined;
}

/** Blocks stay where they are. */
export function moveRow(rows: readonly ExerciseListRow[], from: number, to: number): readonly ExerciseListRow[] {
  const row = rows[from];
  if (!rows[to] || (row?.type !== 'exercise' && row?.type !== 'rest')) return rows;
  return splice(splice(rows, from, 1), to, 0, row);
}

/** The copy is one more set, and so comes last in its block or in the workout. */
export const copyRow = (rows: readonly ExerciseListRow[], at: number): ExerciseListRow[] =>
  splice(rows, blockEndAfter(rows, at) ?? rows.length, 0, ...rows.slice(at, at + 1));

export function removeBlock(rows: readonly ExerciseListRow[], end: number): ExerciseListRow[] {
  const start = rows.map(({ type }) => type).lastIndexOf('lap', end);
  return splice(rows, start, end - start + 1);
}

export const newBlock = (number: number): LapEntry => ({
  type: 'lap',
  data: { type: 'iterations', lap_order: [], title: `Block ${number}`, iterations: 1 },
});
