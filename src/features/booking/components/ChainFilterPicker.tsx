/*
 * Ties `FilterPicker` to the store: the choices of one `kind` go in as plain strings, and a toggle
 * or a clearing comes back as an action for that same `kind`.
 */
import type { ComponentProps } from 'react';
import { chooseClasses, clearClassFilter, selectClassFilter } from '@/store/booking/chain/classFilter';
import type { FilterKind } from '@/store/booking/classFilter';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FilterPicker } from './FilterPicker';

interface Choice {
  id: string;
  name: string;
}

type Props = Omit<ComponentProps<typeof FilterPicker<Choice>>, 'chosen' | 'onToggle' | 'onClear'>;

/** What the filter holds of a choice. */
const heldOf = {
  gym: ({ id }: Choice) => id,
  workoutType: ({ name }: Choice) => name,
  // Held as an object with its name, unlike the plain strings of the other two kinds, which is why
  // `chosen` takes the `id` out of it.
  instructor: ({ id, name }: Choice) => ({ id, name }),
} satisfies Record<FilterKind, unknown>;

/** A picker that is tied to the filter of the chain's classes. */
export function ChainFilterPicker({ kind, ...props }: Props) {
  const dispatch = useAppDispatch();
  const filter = useAppSelector(selectClassFilter);
  return (
    <FilterPicker
      {...props}
      kind={kind}
      chosen={filter[kind].map((one) => (typeof one === 'string' ? one : one.id))}
      onToggle={(choice, add) => dispatch(chooseClasses(kind, heldOf[kind](choice), add))}
      onClear={() => dispatch(clearClassFilter(kind))}
    />
  );
}
