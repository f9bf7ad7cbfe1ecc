/*
 * Finds the member's home gym and shows its details. The chain number and the gym's id come from
 * the store; when only the id is missing, the chain's record of the member is loaded first. Once
 * both are there, the gym itself is fetched with a GraphQL query.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { CENTER_QUERY, centerShape } from '@/api/gym/centerQuery';
import { useGraphql } from '@/features/common/useGraphql';
import { KnownMember } from '@/features/settings/components/KnownMember';
import { strings } from '@/i18n/strings';
import { loadFendraUser } from '@/store/gym/actions';
import { selectChainNumber, selectHomeGym } from '@/store/gym/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { EmptyState } from '@/ui/lists/EmptyState';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { GymDetails } from '../components/GymDetails';

/**
 * A component of its own, so that the query's hook runs only when both ids are known.
 */
function Gym({ externalId, centerId }: { externalId: number; centerId: string }) {
  const { result, loading, failed, onRefresh } = useGraphql(CENTER_QUERY, {
    variables: { externalId, centerId },
    shape: centerShape,
  });
  // A result at hand is shown whatever the flags say, so a refresh does not blank the page.
  if (result) return <GymDetails gym={result.center} onRefresh={onRefresh} />;
  return failed && !loading ? <FailedState onRetry={onRefresh} /> : <LoadingState />;
}

function HomeGym() {
  const dispatch = useAppDispatch();
  const externalId = useAppSelector(selectChainNumber);
  const centerId = useAppSelector(selectHomeGym);
  // Only the chain's record of the member tells that there is none.
  const member = useLoad(externalId && !centerId ? () => dispatch(loadFendraUser()) : null);

  // Asked before the state of the load, so the gym appears as soon as the store holds its id.
  if (externalId && centerId) return <Gym externalId={externalId} centerId={centerId} />;
  if (member.loading) return <LoadingState />;
  if (member.failed) return <FailedState onRetry={member.onRefresh} />;
  // Reached when the record has come and still names no gym. Without a chain number, no load is
  // started at all.
  return <EmptyState icon={MapPin} text={strings('gym.no_home_gym')} />;
}

export const FendraMyGymScene = () => (
  <Screen>
    <TopBar title={strings('home.settings.myGym')} />
    <KnownMember>
      <HomeGym />
    </KnownMember>
  </Screen>
);
