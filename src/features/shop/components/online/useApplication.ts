import { useState } from 'react';
import type { ProductRecord } from '@/api/shop/records';
import { useAppSelector } from '@/store/hooks';

/** How the member's application stands, if there is one that the coach has not turned down and that is not over. */
export function useApplication({ id, purchased }: ProductRecord) {
  const [isSent, setIsSent] = useState(false);
  const status = useAppSelector(({ home }) => home.programs.find((program) => program.id === id)?.status);
  const isOver = status === 'denied' || status === 'ended';
  const isWaiting = isSent || (purchased && !status);
  return {
    status: status && !isOver ? status : isWaiting && ('new_application' as const),
    /** The next look at the member's programs would tell as well, but may fail. */
    noteSent: () => setIsSent(true),
  };
}
