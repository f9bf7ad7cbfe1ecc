import MapPin from 'lucide-react-native/icons/map-pin';
import { CENTER_QUERY, centerShape } from '@/api/fendra/centerQuery';
import { useGraphql } from '@/features/common/useGraphql';
import { strings } from '@/i18n/strings';
import { selectChainNumber } from '@/store/fendraPersistent/selectors';
import { useAppSelector } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { EmptyState } from '@/ui/lists/EmptyState';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { GymDetails } from '../components/GymDetails';

function HomeGym({ externalId, centerId }: { externalId: number; centerId: string }) {
  const { result, loading, failed, onRefresh } = useGraphql(CENTER_QUERY, {
    variables: { externalId, centerId },
    shape: centerShape,
  });
  if (result) return <GymDetails gym={result.center} onRefresh={onRefresh} />;
  return failed && !loading ? <FailedState onRetry={onRefresh} /> : <LoadingState />;
}

/** The member's home gym. */
export function FendraMyGymScene() {
  const externalId = useAppSelector(selectChainNumber);
  const centerId = useAppSelector((state) => state.fendraPersistent.fendraUser.person?.personId?.center);
  return (
    <Screen>
      <TopBar title={strings('home.settings.myGym')} />
      {externalId && centerId ? (
        <HomeGym externalId={externalId} centerId={String(centerId)} />
      ) : (
        <EmptyState icon={MapPin} text={strings('gym.no_home_gym')} />
      )}
    </Screen>
  );
}
