import type { ReactNode } from 'react';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useMember } from '../useMember';

/** Holds back what would take a member whose record has not come yet for one who has nothing. */
export function KnownMember({ children }: { children: ReactNode }) {
  const { isMissing, failed, onRetry } = useMember();
  if (!isMissing) return children;
  return failed ? <FailedState onRetry={onRetry} /> : <LoadingState />;
}
