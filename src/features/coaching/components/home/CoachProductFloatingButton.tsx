import type { ActiveProgramRecord } from '@/api/coaching/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch } from '@/store/hooks';
import { FloatingButton, FloatingButtons } from '@/ui/layout/FloatingButtons';
import { leaveProgram } from '../../leaveProgram';

interface Props {
  program: ActiveProgramRecord;
  /** After a payment. */
  refresh: () => void;
}

const { green, page_background } = brand.colors;

/** Pays for an accepted application, or takes a denied one away. */
export function CoachProductFloatingButton({ program, refresh }: Props) {
  const { status, payment_link: url } = program;
  const dispatch = useAppDispatch();

  function pay(address: string) {
    const title = strings('home.active_program.pay_now');
    ReactNavigationActions.genericWebViewScene({
      title,
      url: address,
      hideBack: false,
      onNavigationStateChange: (page, view) => {
        if (!page.url.includes('payment_done')) return;
        view.stopLoading();
        ReactNavigationActions.popTo('active_program');
        refresh();
      },
    });
  }

  if (status === 'accepted' && url) {
    return (
      <FloatingButtons ground={page_background}>
        <FloatingButton
          size="large"
          text={strings('home.active_program.pay_now')}
          colors={[green, green]}
          onPress={() => pay(url)}
        />
      </FloatingButtons>
    );
  }
  if (status !== 'denied') return null;
  return (
    <FloatingButtons ground={page_background}>
      <FloatingButton
        size="large"
        colorPreset="primary"
        text={strings('home.active_program.remove_application')}
        onPress={() => void dispatch(leaveProgram(program, strings('home.active_program.cancel_button')))}
      />
    </FloatingButtons>
  );
}
