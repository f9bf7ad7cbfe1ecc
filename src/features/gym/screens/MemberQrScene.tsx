import { config } from '@/config/config';
import { strings } from '@/i18n/strings';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { useKeepAwake } from '@/platform/keepAwake';
import { TopBar } from '@/ui/bars/TopBar';
import { HeaderTabs } from '@/ui/headers/HeaderTabs';
import { Screen } from '@/ui/layout/Screen';
import { LoadingState } from '@/ui/lists/LoadStates';
import { DoorScanner } from '../components/DoorScanner';
import { MemberPass } from '../components/MemberPass';
import { useMemberQr } from '../useMemberQr';

/** The ways into the gym, for a member who stands before its door. */
export function MemberQrScene() {
  const close = useCloseRoute();
  const { ways, way, choose, pass } = useMemberQr();
  // The scanner sees to it itself.
  useKeepAwake(way !== 'scan');
  const titles = { scan: strings('doorValidation.title'), show: strings('doorValidation.qrtitle') };

  return (
    // Camera, notice and code each bring their own ground, down to the foot.
    <Screen edges={['top']}>
      <TopBar title={config.appName} />
      {way ? (
        <HeaderTabs
          tabs={ways.map((one) => ({ title: titles[one] }))}
          current={ways.indexOf(way)}
          onSelect={(index) => choose(ways[index])}
        />
      ) : (
        <LoadingState />
      )}
      {way === 'scan' ? <DoorScanner onDone={() => close()} /> : null}
      {way === 'show' ? <MemberPass {...pass} /> : null}
    </Screen>
  );
}
