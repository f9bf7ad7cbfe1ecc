/*
 * Lists a challenge's divisions in pages. `useRows` gets both the place of the rows in the store
 * and the action that loads them from an offset, and these must name the same challenge. Rows are
 * measured by the first one's value, or by 0 without rows.
 */
import type { ChallengeRecord } from '@/api/challenges/records';
import { challengeSections, rowsOf } from '@/store/challenges/lists';
import { List } from '@/ui/lists/List';
import { useRows } from '../../useRows';
import { ChallengeSectionView, type RowLook } from './rows';

/** The divisions in their order. */
export function ChallengeSectionsView({ challenge, ...look }: { challenge: ChallengeRecord } & RowLook) {
  const { id } = challenge;
  const rows = useRows(rowsOf.sections(id), (offset) => challengeSections(id, offset));
  return (
    <List
      {...rows}
      keyExtractor={(section) => String(section.id)}
      renderItem={({ item }) => (
        <ChallengeSectionView {...look} result={item} challenge={challenge} leaderValue={rows.data[0]?.value ?? 0} />
      )}
      showsVerticalScrollIndicator={false}
    />
  );
}
