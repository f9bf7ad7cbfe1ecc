/*
 * Shows one streak and offers the changes that suit it: joining from a footer button, or leaving
 * and making it the main one from the menu. The route's flags decide which of these appear, and
 * the streak itself is loaded by id. All three changes pass through the same `submit`, which
 * expects a promise of true or false, closes the page on true and shows a failure on false.
 */
import { StyleSheet, View } from 'react-native';
import { GET_STREAK, oneStreakShape } from '@/api/gamification/streaks';
import { PushedPage } from '@/features/common/components/PushedPage';
import { useGraphql } from '@/features/common/useGraphql';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { confirm, showFailure } from '@/store/dialogs';
import { useAppDispatch } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { PageFooter } from '@/ui/layout/PageFooter';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { Text } from '@/ui/text/Text';
import { StreakBadge } from '../components/StreakBadge';
import { shownDescription } from '../missions';
import { followStreak, leaveStreak, setMainStreak } from '../streakActions';

/** One streak: to join it, to leave it, or to make it the main one. */
export function StreakDetailScene({ route }: ScreenProps<'streakDetails'>) {
  // Both flags may be left out, which gives the page of a followed streak that is not the main
  // one.
  const { useJoinBtn = false, isMainStreak = false } = route.params;
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const { result, loading, failed, onRefresh } = useGraphql(GET_STREAK, {
    clientName: 'zezo',
    variables: { id: String(route.params.id) },
    shape: oneStreakShape,
  });
  const streak = result?.streak;

  /** Every change ends by closing the page: the list shows it. */
  const submit = useSubmit(async (change: () => Promise<boolean>) => {
    // False means that neither the reply nor the list of followed streaks fetched afterwards
    // confirmed the change, so there is no need to check again here.
    if (await change()) close();
    else showFailure();
  });

  const leaveTitle = strings('gamification.leave_streak_title');
  const mainTitle = strings('gamification.set_master_streak_title');

  async function leave() {
    const sure = { yes: leaveTitle, destructive: true };
    // The menu is empty until the streak has loaded, but the check is still needed to narrow its
    // type for the call below. Declining the question ends here with nothing sent.
    if (!streak || !(await confirm(leaveTitle, strings('gamification.leave_streak_description'), sure))) return;
    // `isMainStreak` goes along because leaving the main streak must also clear it from the store
    // and reset the flag of the dialog that asks for another.
    await submit.run(() => dispatch(leaveStreak(streak.id, isMainStreak)));
  }

  async function makeMain() {
    const question = strings('gamification.set_master_streak_description');
    if (!streak || !(await confirm(mainTitle, question, { yes: mainTitle }))) return;
    // Takes the whole streak, not just its id, since on success the store receives details made
    // from it. Joining needs no dispatch at all: `followStreak` touches only the service.
    await submit.run(() => dispatch(setMainStreak(streak)));
  }

  const leaveItem = { title: leaveTitle, action: leave };
  // The main streak cannot be made main again, so its menu has leaving as the only item.
  const menu = isMainStreak ? [leaveItem] : [leaveItem, { title: mainTitle, action: makeMain }];
  // While joining, the badge is left out and the menu stays empty. As long as an earlier result is
  // held, a failed refresh does not replace it with the failed state, and the join button shows
  // only once there is a streak whose id it can send.
  return (
    <PushedPage
      title={strings(useJoinBtn ? 'gamification.join_streak' : 'gamification.ongoing_streak')}
      menu={useJoinBtn || !streak ? [] : menu}
    >
      <RefreshableScrollView onRefresh={onRefresh} contentContainerStyle={styles.page}>
        {loading ? <LoadingState /> : null}
        {failed && !streak ? <FailedState onRetry={onRefresh} /> : null}
        {streak ? (
          <>
            <View>
              <RemotePicture uri={streak.icon} fit="contain" style={styles.icon} />
              {useJoinBtn ? null : <StreakBadge streak={streak.userState?.streak} size="large" showsZero />}
            </View>
            <Text role="heading" variant="h2" align="center">
              {streak.title}
            </Text>
            <Text align="center" style={styles.description}>
              {shownDescription(streak.description)}
            </Text>
          </>
        ) : null}
      </RefreshableScrollView>
      {useJoinBtn && streak ? (
        <PageFooter>
          <GradientButton
            size="large"
            colorPreset="primary"
            text={strings('gamification.join_streak')}
            loading={submit.busy}
            onPress={() => submit.run(() => followStreak(streak.id))}
          />
        </PageFooter>
      ) : null}
    </PushedPage>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', gap: 16, paddingTop: 32, paddingHorizontal: 16, paddingBottom: 32 },
  icon: { width: 140, height: 140 },
  description: { lineHeight: 22 },
});
