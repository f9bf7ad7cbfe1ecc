import { useState } from 'react';
import type { ProductRecord } from '@/api/shop/records';
import type { HubProgramItem } from '@/api/workouts/hubRecords';
import { isBusy } from '@/store/busy';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { applyingFor, isProgramOf } from '@/store/surveys/requests';
import { loadPrograms } from '@/store/workouts/hub/actions';
import { useLoad } from '@/ui/lists/useLoad';

const isOver = (status: HubProgramItem['status']) => status === 'denied' || status === 'ended';

/** How the member's application stands, if there is one that the coach has not turned down and that is not over. */
export function useApplication(product: ProductRecord) {
  const { id, purchased } = product;
  const dispatch = useAppDispatch();
  const isSending = useAppSelector((state) => isBusy(state, applyingFor(id)));
  const programs = useAppSelector(({ home }) => home.programs);
  const nextOffset = useAppSelector(({ home }) => home.programsNextOffset);
  const own = programs.filter(isProgramOf(product));
  const status = own.map((program) => program.status).find((one) => !isOver(one));

  // One that began long ago stands on a later page.
  const next = programs.length > 0 ? nextOffset : 0;
  const isMissing = purchased && own.length === 0 && next !== null;
  const { loading, failed, onRefresh } = useLoad(
    isMissing ? () => dispatch(loadPrograms(next)) : null,
    isMissing && next,
  );

  // What was sent stands in the next list that comes, which has other programs for whoever applies again.
  const [sent, setSent] = useState<{ seen?: readonly HubProgramItem[] }>();
  if (sent && !sent.seen) setSent({ seen: programs });
  const isWaiting = sent?.seen === programs || (purchased && own.length === 0 && !failed);
  return {
    isPending: isSending || (loading && !sent),
    status: status ?? (isWaiting && ('new_application' as const)),
    /** Set when nobody knows whether there is one: asks again. */
    ask: failed && !isWaiting ? onRefresh : undefined,
    noteSent: () => setSent({}),
  };
}
