import { useNavigation } from '@react-navigation/native';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { pageOnTop } from '@/navigation/AppNavigation';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { loadActiveCoachProduct } from '@/store/coaching/activeProgram';
import { showFailure, showMessage } from '@/store/dialogs';
import { updateNotations } from '@/store/diary/updateNotations';
import { useAppDispatch } from '@/store/hooks';
import { paidPages, usedPages, wantsToPayAgain } from '@/store/shop/paidPages';
import { FloatingButton, FloatingButtons } from '@/ui/layout/FloatingButtons';

/** Opens the page where an accepted application is paid. The screen loads the program again when it is left. */
export function PayButton({ program: { id } }: { program: ActiveProgramRecord }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const key = `program ${id}`;

  const open = async (): Promise<void> => {
    const latest = await dispatch(loadActiveCoachProduct(id, true));
    if (!navigation.isFocused()) return;
    if (!latest) return showFailure();
    // It may have been paid already, which the screen now shows.
    if (latest.status !== 'accepted' || !latest.payment_link) {
      paidPages.delete(key);
      usedPages.delete(key);
      return;
    }
    if (paidPages.has(key)) return showMessage(latest.product, strings('shop.payment_unchecked'));
    if (usedPages.has(key)) {
      if (!(await wantsToPayAgain(latest.product))) return;
      usedPages.delete(key);
      // It may have come through while the member thought about it.
      return open();
    }
    ReactNavigationActions.genericWebViewScene({
      title: strings('home.active_program.pay_now'),
      url: latest.payment_link,
      hideBack: false,
      isPayment: true,
      onNavigationStateChange: ({ url }, view) => {
        if (!url.includes('payment_done')) return;
        paidPages.add(key);
        view.stopLoading();
        page.close();
        dispatch(updateNotations(null, true));
      },
      onUse: (mayBePaid) => void usedPages[mayBePaid ? 'add' : 'delete'](key),
    });
    // The member may be on another tab when it is paid.
    const page = pageOnTop();
  };
  const pay = useSubmit(open);

  return (
    <FloatingButtons>
      <FloatingButton
        text={strings('home.active_program.pay_now')}
        colorPreset="primary"
        loading={pay.busy}
        onPress={pay.run}
      />
    </FloatingButtons>
  );
}
