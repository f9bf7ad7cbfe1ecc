import { type DocumentNode, type FieldNode, type GraphQLFormattedError, Kind, type SelectionSetNode } from 'graphql';
import { isRecord } from '@/lib/records';

const fieldsOf = ({ selections }: SelectionSetNode): FieldNode[] =>
  selections.flatMap((selection) => {
    if (selection.kind === Kind.FIELD) return selection;
    return selection.kind === Kind.INLINE_FRAGMENT ? fieldsOf(selection.selectionSet) : [];
  });

type Errors = readonly GraphQLFormattedError[];

/** An error also empties what surrounds it. One without a path may have emptied anything. */
const isEmptiedBy = (errors: Errors, place: readonly string[]): boolean =>
  errors.some(({ path }) => !path || place.every((name, depth) => name === path[depth]));

/** A list counts as whole, whatever its entries lack. */
const isWhole = (answer: unknown, selection: SelectionSetNode, errors: Errors, place: readonly string[]): boolean =>
  !isRecord(answer) ||
  fieldsOf(selection).every(({ name, alias, selectionSet }) => {
    const key = (alias ?? name).value;
    const inner = [...place, key];
    if (!selectionSet) return true;
    return answer[key] === null ? !isEmptiedBy(errors, inner) : isWhole(answer[key], selectionSet, errors, inner);
  });

/**
 * Whether a query's data can be read although errors came with them. What a service could not work out is null there. In
 * the place of a plain value, or of a list's entry, that costs only itself; elsewhere it would pass for "there is none".
 */
export const isReadable = (data: unknown, query: DocumentNode, errors: Errors): boolean =>
  isRecord(data) &&
  query.definitions.every(
    (one) => one.kind !== Kind.OPERATION_DEFINITION || isWhole(data, one.selectionSet, errors, []),
  );
