/*
 * Shows who the member is, whether they are checked in at a gym, their contact details, and
 * buttons to further pages. The name comes from the user record, but the email and number from the
 * separate fendraPersistent record. The check-in status is loaded by CheckedIn itself, so the rest
 * does not wait for it. The way to the member's pages needs a sign-on token first, and the address
 * is made only once that has come.
 */
import { StyleSheet, View } from 'react-native';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { getFendraCheckedInStatus_nostate } from '@/store/gym/member';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { RowGroup } from '@/ui/lists/RowGroup';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';
import { useTextScale } from '@/ui/text/useTextScale';
import { withSignOnToken } from '../actions';
import { getMyPageLink } from '../chainLinks';

function CheckedIn() {
  const dispatch = useAppDispatch();
  // The status stays in this component, so it is asked for again when the component is mounted
  // anew.
  const { result: status } = useLoad(() => dispatch(getFendraCheckedInStatus_nostate()));
  // Without a check-in the line stays empty: what is below it must not move when the answer comes.
  return (
    <View style={styles.checkedIn}>
      {status?.fendra_checkedin ? (
        <>
          <View style={styles.dot} />
          <Text style={styles.place}>{`${strings('checked_in')} ${status.fendra_checkedin_location ?? ''}`}</Text>
        </>
      ) : null}
    </View>
  );
}

/** The member as the chain knows them, and the ways to their pages there. */
export function ProfileInfo({ gymCountry }: { gymCountry: string }) {
  // Passed to withSignOnToken as well as used here: the button dispatches that action with
  // openMyPages as its callback, and the token arrives as the argument.
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  // This may be missing, and its fields may be empty texts. The rows below use || and not ??, so
  // that both cases show a dash.
  const contact = useAppSelector((state) => state.fendraPersistent.fendraUser.personCommunication);
  const myPages = strings('home.settings.myPages');
  const openMyPages = (token: string) => {
    // The address carries the token, so it is built anew for each press and not kept between them.
    // The web view is opened with its cache turned off.
    const url = getMyPageLink(gymCountry, token);
    ReactNavigationActions.genericWebViewScene({ title: myPages, url, hideBack: false, cacheEnabled: false });
  };
  const { dark } = brand.colors.buttons;
  // One below the other where a larger text needs the room.
  const style = [styles.button, { minWidth: 135 * useTextScale() }];
  // Spread first into both buttons, which then add their own text and action. At text scale 1 the
  // two need 135 + 12 + 135 = 282 of width. At scale 1.5 they need 202.5 + 12 + 202.5 = 417, and
  // the second wraps to the next line if the row is narrower.
  const button = { icon: 'my_pages', color: brand.colors.linkText, showArrow: false, style } as const;

  return (
    <View style={styles.info}>
      <View style={styles.who}>
        <Text role="heading" variant="h2">
          {displayName(user)}
        </Text>
        <CheckedIn />
      </View>
      <RowGroup
        rows={[
          { icon: 'mail', title: strings('home.settings.email'), subtitle: contact?.email || '–' },
          { icon: 'phone', title: strings('home.settings.number'), subtitle: contact?.mobilePhoneNumber || '–' },
        ]}
      />
      <View style={styles.buttons}>
        <TextButton {...button} text={myPages} onPress={() => dispatch(withSignOnToken(openMyPages))} />
        {/* Its sister chain asks no questions about the training. */}
        {isWL(FENDRA) ? (
          <TextButton
            {...button}
            text={strings('home.settings.my_training_profile')}
            onPress={() => ReactNavigationActions.user_onboarding({ parentRoute: 'profile' })}
          />
        ) : null}
      </View>
      {user.zezo.gamified ? (
        <GradientButton
          size="large"
          colors={[dark.start, dark.end]}
          icon="reward"
          text={strings('gamification.my_rewards_and_badges')}
          textStyle={styles.rewards}
          onPress={() => ReactNavigationActions.rewards_and_achievements()}
        />
      ) : null}
    </View>
  );
}

/**
 * The minHeight of checkedIn is what holds the line open while it is empty. The buttons share a
 * row evenly through flex, and flexWrap lets them break apart.
 */
const styles = StyleSheet.create({
  info: { gap: 12 },
  who: { gap: 4 },
  checkedIn: { minHeight: 17, flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: brand.colors.green },
  place: { flexShrink: 1 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: {
    flex: 1,
    minHeight: 48,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: brand.colors.border,
    backgroundColor: brand.colors.container_background,
  },
  rewards: { color: brand.colors.buttons.dark.title, textTransform: 'none' },
});
