import { FailedState, LoadingState } from '@/ui/lists/LoadStates';

export interface SectionStates {
  loading: boolean;
  failed: boolean;
  onRefresh: () => unknown;
}

/** Stands in for a section of a page until there is something to show in it. */
export function SectionState({ loading, failed, onRefresh }: SectionStates) {
  if (loading) return <LoadingState compact />;
  return failed ? <FailedState compact onRetry={() => void onRefresh()} /> : null;
}
