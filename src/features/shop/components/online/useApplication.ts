import { useState } from 'react';
import type { ProductRecord } from '@/api/shop/records';
import type { HubProgramItem } from '@/api/workouts/hubRecords';
import { displayName } from '@/features/common/displayName';
import { isBusy } from '@/store/busy';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { applyingFor } from '@/store/surveys/requests';
import { loadPrograms } from '@/store/workouts/hub/actions';
import { useLoad } from '@/ui/lists/useLoad';

/** A program has the number of its order, so only its title and its coach tell what was applied for. */
const isOf =
  ({ name, coach }: ProductRecord) =>
  (program: HubProgramItem) =>
    program.name === name && (!coach || !program.coach || displayName(program.coach.user) === displayName(coach.user));

const isOver = (status: HubProgramItem['status']) => status === 'denied' || status === 'ended';

/** How the member's application stands, if there is one that the coach has not turned down and that is not over. */
export function useApplication(product: ProductRecord) {
  const { id, purchased } = product;
  const dispatch = useAppDispatch();
  const [sent, setSent] = useState<{ seen?: ProductRecord }>();
  if (sent && !sent.seen) setSent({ seen: product });
  const isSending = useAppSelector((state) => isBusy(state, applyingFor(id)));
  const programs = useAppSelector(({ home }) => home.programs);
  const nextOffset = useAppSelector(({ home }) => home.programsNextOffset);
  const own = programs.filter(isOf(product));
  const status = own.map((program) => program.status).find((one) => !isOver(one));

  // One that began long ago stands on a later page.
  const next = programs.length > 0 ? nextOffset : 0;
  const isMissing = purchased && own.length === 0 && next !== null;
  const { loading } = useLoad(isMissing ? () => dispatch(loadPrograms(next)) : null, isMissing && next);

  const isWaiting = sent?.seen === product || (purchased && own.length === 0);
  return {
    isPending: isSending || (loading && !sent),
    status: status ?? (isWaiting && ('new_application' as const)),
    /** Counts until the product has been loaded again, which tells as well, but may fail. */
    noteSent: () => setSent({}),
  };
}
