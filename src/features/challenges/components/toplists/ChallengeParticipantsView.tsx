/*
 * Lists a challenge's participants in pages. `useRows` joins the stored rows with a loader that
 * asks for more from an offset, and its whole result is spread into `List`. The first row's value,
 * or 0 without rows, is what the others are measured by.
 */
import type { ChallengeRecord } from '@/api/challenges/records';
import { challengeResult, rowsOf } from '@/store/challenges/lists';
import { List } from '@/ui/lists/List';
import { useRows } from '../../useRows';
import { ChallengeUserView, type RowLook } from './rows';

/** The participants in their order. */
export function ChallengeParticipantsView({ challenge, ...look }: { challenge: ChallengeRecord } & RowLook) {
  const { id } = challenge;
  const rows = useRows(rowsOf.results(id), (offset) => challengeResult(id, offset));
  return (
    <List
      {...rows}
      keyExtractor={({ user }) => String(user.id)}
      renderItem={({ item }) => (
        <ChallengeUserView {...look} result={item} challenge={challenge} leaderValue={rows.data[0]?.value ?? 0} />
      )}
      showsVerticalScrollIndicator={false}
    />
  );
}
