/*
 * Lists a company challenge's participants, loaded part by part as the list asks for more.
 */
import { PushedPage } from '@/features/common/components/PushedPage';
import type { ScreenProps } from '@/navigation/types';
import { challengeResult, rowsOf } from '@/store/challenges/lists';
import { List } from '@/ui/lists/List';
import { CrewliftUserView } from '../components/toplists/rows';
import { useRows } from '../useRows';

/** The participants of a company challenge, with how far each has come this week. */
export function CrewliftParticipantsScene({ route }: ScreenProps<'crewliftParticipants'>) {
  const { challenge } = route.params;
  // No team id is given to either call, so these are the results of the whole challenge; the two
  // must agree, or the rows read would not be the rows loaded.
  const rows = useRows(rowsOf.results(challenge.id), (offset) => challengeResult(challenge.id, offset));
  return (
    <PushedPage title={challenge.title} edges={['top']}>
      <List
        {...rows}
        keyExtractor={({ user }) => String(user.id)}
        renderItem={({ item }) => <CrewliftUserView result={item} challenge={challenge} />}
        showsVerticalScrollIndicator={false}
      />
    </PushedPage>
  );
}
