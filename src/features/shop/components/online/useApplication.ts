import { useState } from 'react';
import type { ProductRecord } from '@/api/shop/records';
import { isBusy } from '@/store/busy';
import { useAppSelector } from '@/store/hooks';
import { applyingFor } from '@/store/surveys/requests';

/** How the member's application stands, if there is one that the coach has not turned down and that is not over. */
export function useApplication(product: ProductRecord) {
  const { id, purchased } = product;
  const [sent, setSent] = useState<{ seen?: ProductRecord }>();
  if (sent && !sent.seen) setSent({ seen: product });
  const isSending = useAppSelector((state) => isBusy(state, applyingFor(id)));
  const status = useAppSelector(({ home }) => home.programs.find((program) => program.id === id)?.status);
  const isOver = status === 'denied' || status === 'ended';
  const isWaiting = sent?.seen === product || (purchased && !status);
  return {
    isSending,
    status: status && !isOver ? status : isWaiting && ('new_application' as const),
    /** Counts until the product has been loaded again, which tells as well, but may fail. */
    noteSent: () => setSent({}),
  };
}
