/*
 * Fills the shared offers page with the loader for the studio's payment types, and marks the
 * membership's current type as the member's own.
 */
import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import { loadPaymentTypes } from '@/store/studio/member';
import { OffersPage } from '../components/OffersPage';

export function VdlPaymentScene() {
  return (
    <OffersPage
      title={strings('vdl.member.payment_title')}
      info={strings('vdl.payment.info_text')}
      load={loadPaymentTypes}
      ownId={useAppSelector((state) => state.vdl.membership.paymentType)}
    />
  );
}
