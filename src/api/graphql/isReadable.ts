import { type DocumentNode, type FieldNode, Kind, type SelectionSetNode } from 'graphql';
import { isRecord } from '@/lib/records';

const fieldsOf = ({ selections }: SelectionSetNode): FieldNode[] =>
  selections.flatMap((selection) => {
    if (selection.kind === Kind.FIELD) return selection;
    return selection.kind === Kind.INLINE_FRAGMENT ? fieldsOf(selection.selectionSet) : [];
  });

/** A list counts as whole, whatever its entries lack. */
const isWhole = (answer: unknown, selection: SelectionSetNode): boolean =>
  !isRecord(answer) ||
  fieldsOf(selection).every(({ name, alias, selectionSet }) => {
    const value = answer[(alias ?? name).value];
    return !selectionSet || (value !== null && isWhole(value, selectionSet));
  });

/**
 * Whether a query's data can be read although errors came with them. What a service could not work out is null there. In
 * the place of a plain value, or of a list's entry, that costs only itself; elsewhere it would pass for "there is none".
 */
export const isReadable = (data: unknown, query: DocumentNode): boolean =>
  isRecord(data) &&
  query.definitions.every((one) => one.kind !== Kind.OPERATION_DEFINITION || isWhole(data, one.selectionSet));
