/*
 * Lists the agreement periods through OffersPage, which does the loading and marks the one whose
 * id the store holds in the member's own membership.
 */
import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import { loadAgreementPeriods } from '@/store/studio/member';
import { OffersPage } from '../components/OffersPage';

export function VdlAgreementPeriodScene() {
  return (
    <OffersPage
      title={strings('vdl.member.agreement_title')}
      info={strings('vdl.agreementPeriod.info_text')}
      load={loadAgreementPeriods}
      ownId={useAppSelector((state) => state.vdl.membership.agreementPeriod?.id)}
    />
  );
}
