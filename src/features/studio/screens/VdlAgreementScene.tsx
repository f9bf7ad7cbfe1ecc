/*
 * Lists the agreement types through OffersPage, which does the loading and marks the one whose id
 * the store holds in the member's own membership.
 */
import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import { loadAgreementTypes } from '@/store/studio/member';
import { OffersPage } from '../components/OffersPage';

export function VdlAgreementScene() {
  return (
    <OffersPage
      title={strings('vdl.member.membership_title')}
      info={strings('vdl.agreementTypes.info_text')}
      load={loadAgreementTypes}
      ownId={useAppSelector((state) => state.vdl.membership.agreementType?.id)}
    />
  );
}
