/*
 * Shows the member's card with name, picture and number, and below it rows for access, home gym,
 * membership, agreement period and payment. All of it is read from the membership in the store,
 * which the load fills and which the screens behind the rows also use. Codes from the studio
 * become texts through two tables, and a code without an entry gives no text.
 */
import DoorOpen from 'lucide-react-native/icons/door-open';
import IdCard from 'lucide-react-native/icons/id-card';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { ownValue } from '@/lib/records';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadMember } from '@/store/studio/member';
import { TopBar } from '@/ui/bars/TopBar';
import { Avatar } from '@/ui/images/Avatar';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { RowGroup } from '@/ui/lists/RowGroup';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { Text } from '@/ui/text/Text';
import { periodText } from '../periodText';

/**
 * Partial puts undefined in the type of a lookup, so code that reads the table has to reckon with
 * codes it does not list.
 */
const accessTexts: Partial<Record<string, TextKey>> = {
  no_access: 'vdl.member.card_access.no_access',
  homegym: 'vdl.member.card_access.homegym',
  all: 'vdl.member.card_access.all',
};

/**
 * An unlisted way of paying leaves its row without a subtitle, but the row stays, as it leads on
 * to the payment screen.
 */
const paymentTexts: Partial<Record<string, TextKey>> = {
  autogiro: 'vdl.payment.autogiro',
  invoice: 'vdl.payment.invoice',
};

/**
 * Lets undefined through, so that strings is called only with a real key.
 */
const textOf = (key: TextKey | undefined) => key && strings(key);

/** The member's card at the studio, and the way to all that they have signed up for. */
export function VdlMemberScene() {
  const dispatch = useAppDispatch();
  const membership = useAppSelector((state) => state.vdl.membership);
  // The member number decides what the page shows. While it is undefined there is only a loading
  // or failed state; once it is held, the card stays up through a failed reload, with a compact
  // notice above it.
  const { name, image, memberNumber, cardAccess, homeGym, agreementType, paymentType = '' } = membership;
  const { failed, onRefresh } = useLoad(() => dispatch(loadMember()));
  // Uses the load's own refresh, so a failure on return shows in the same failed state as one on
  // the first load.
  useReturn(onRefresh);
  // Without a text for the access code the whole row is dropped, since it leads nowhere and would
  // have nothing to tell.
  const access = textOf(ownValue(accessTexts, cardAccess));

  return (
    <Screen edges={['top']}>
      <TopBar />
      {memberNumber === undefined ? (
        failed ? (
          <FailedState onRetry={onRefresh} />
        ) : (
          <LoadingState />
        )
      ) : (
        <RefreshableScrollView onRefresh={onRefresh} contentContainerStyle={styles.page}>
          {failed ? <FailedState compact onRetry={onRefresh} /> : null}
          <Card style={styles.card}>
            <Avatar uri={image} name={name} size={88} />
            <Text role="heading" variant="h2" align="center">
              {name}
            </Text>
            <Text color={brand.colors.light_text} align="center">
              {joinTexts([`${strings('vdl.member.membership_number_title')}:`, String(memberNumber)], ' ')}
            </Text>
          </Card>
          <RowGroup
            rows={[
              access ? { icon: DoorOpen, title: strings('vdl.member.card_access_title'), subtitle: access } : false,
              {
                icon: 'workout_info_icon_map',
                title: strings('vdl.member.home_gym_title'),
                subtitle: homeGym?.name,
                onPress: () => ReactNavigationActions.vdlHomeGym(),
              },
              {
                icon: IdCard,
                title: strings('vdl.member.membership_title'),
                subtitle: agreementType?.name,
                onPress: () => ReactNavigationActions.vdlAgreement(),
              },
              {
                icon: 'calendar',
                title: strings('vdl.member.agreement_title'),
                subtitle: periodText(membership),
                onPress: () => ReactNavigationActions.vdlAgreementPeriod(),
              },
              {
                icon: 'credit_card',
                title: strings('vdl.member.payment_title'),
                subtitle: textOf(ownValue(paymentTexts, paymentType)),
                onPress: () => ReactNavigationActions.vdlPayment(),
              },
            ]}
          />
        </RefreshableScrollView>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  card: { alignItems: 'center', gap: 8, paddingVertical: 24 },
});
