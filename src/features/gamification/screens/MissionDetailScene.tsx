/*
 * Shows one challenge by its id and lets the member join or leave it. The route's flags choose the
 * mode (joining, ongoing or completed), while the loaded record supplies the contents and the
 * completion date. Joining and leaving each send a change and, when that reports failure, ask the
 * service again with the same question before telling the member it failed. `useSubmit` wraps both
 * actions, and each ends by leaving the page once it has succeeded.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GET_MISSION, missionPathShape, RESET_MISSION } from '@/api/gamification/missions';
import { initApollo } from '@/api/graphql/apollo';
import { ask } from '@/api/graphql/ask';
import { inSession, pause } from '@/api/session';
import { config } from '@/config/config';
import { brand } from '@/config/style';
import { PushedPage } from '@/features/common/components/PushedPage';
import { useGraphql } from '@/features/common/useGraphql';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { confirm, showFailure, showMessage } from '@/store/dialogs';
import { resetZezoMission_noState } from '@/store/gamification/actions';
import { sendZezoOptIn } from '@/store/gamification/events';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { PageFooter } from '@/ui/layout/PageFooter';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { Text } from '@/ui/text/Text';
import { MissionProgress } from '../components/missions/MissionProgress';
import { Objectives } from '../components/missions/Objectives';
import { contentMission, filterOf, type MissionFilter, shownDescription } from '../missions';

/**
 * The key matches the `missionPath` field read from the reply, both in the page's own query and in
 * `isNow`.
 */
const missionShape = { missionPath: missionPathShape };

/** The platform needs a moment before its lists know of a new participant. */
const JOINING_MS = 250;

/** For trying a challenge again. No edition shows it to its members. */
function ResetButton({ pathId, onDone }: { pathId: string; onDone: () => void }) {
  const userId = useAppSelector((state) => selectUser(state).zezo.zezo_id) ?? '';
  // Asks first, then sends the mutation straight through the client. The button appears only with
  // `config.useZezoDevFunctions` on and outside joining mode, which is why its texts are not all
  // translated.
  const reset = useSubmit(async () => {
    if (!(await confirm('Reset mission', 'Are you sure you want to reset the mission?', { yes: strings('ok') })))
      return;
    const mutation = { mutation: RESET_MISSION, variables: { userId, pathId }, context: { clientName: 'zezo' } };
    // Both handlers go into one `then`, so `showFailure` answers a failed mutation but not an
    // error from `onDone`. Whatever `onDone` returns is awaited too; the page passes its refresh
    // here, so the challenge is reloaded after a reset.
    await initApollo().mutate(mutation).then(onDone, showFailure);
  });
  return (
    <GradientButton
      size="medium"
      colorPreset="secondary"
      text="DEV - Reset mission"
      loading={reset.busy}
      onPress={reset.run}
    />
  );
}

/** One challenge: to join it, to follow it, or to look back on it. */
export function MissionDetailScene({ route, navigation }: ScreenProps<'join_mission'>) {
  const { useJoinBtn, isCompleted } = route.params;
  // Turned into text once, so the query, the opt-in and the reset all use the same form: an id of
  // 12 becomes '12'.
  const id = String(route.params.id);
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const close = useCloseRoute();
  // Shared by the page's query and by `isNow`, so the check after a failure reads the very same
  // record in the same shape.
  const question = { clientName: 'zezo', variables: { id }, shape: missionShape } as const;
  const { result, loading, failed, onRefresh } = useGraphql(GET_MISSION, question);
  const path = result?.missionPath;
  const mission = path && contentMission(path);
  // Serves as a flag as well as a text: a date shows the completed block and takes away the join
  // button, even when the route asked for joining.
  const completedOn = dateText(path?.userState?.completedAt, 'YYYY-MM-DD');
  // Comes from the route alone, not from the loaded record, so the title and menu are settled
  // before anything has loaded.
  const isOngoing = !useJoinBtn && !isCompleted;

  /** After a failure: perhaps only the answer was lost. */
  async function isNow(filter: MissionFilter): Promise<boolean> {
    // Waits before asking, since an answer fetched at once could still show the old state.
    await pause(JOINING_MS);
    const reply = await inSession(ask(GET_MISSION, question));
    // No reply, or one without a mission, counts as not confirmed, so the caller goes on to report
    // the failure.
    return !!reply?.missionPath && filterOf(reply.missionPath) === filter;
  }

  const join = useSubmit(async () => {
    // The second question is put only when the opt-in reports failure. If the challenge turns out
    // to be ongoing, the join did work, and the flow continues as after a plain success.
    if (!(await dispatch(sendZezoOptIn(id))) && !(await isNow('ongoing'))) {
      return showMessage(strings('start.errors.title'), strings('gamification.failed_joining_mission'));
    }
    // Gives the lists time before the member gets back to them. After a failed answer this comes
    // on top of the wait in `isNow`, 500 ms in total. Focus is checked only after the waiting,
    // because the member may have moved to another page meanwhile, and popping two pages would
    // then remove the wrong ones.
    await pause(JOINING_MS);
    // Back to the hub, also from the list of all challenges.
    if (navigation.isFocused()) navigation.pop(2);
    else close();
  });

  const leave = useSubmit(async () => {
    const title = strings('gamification.leave_mission_title');
    const sure = { yes: title, destructive: true };
    if (!(await confirm(title, strings('gamification.leave_mission_description'), sure))) return;
    // The mirror of joining: a challenge that is available again has been left, whatever the first
    // answer said. A real failure keeps the page open.
    if (!(await dispatch(resetZezoMission_noState(id))) && !(await isNow('available'))) return showFailure();
    close();
  });

  const joinTitle = strings(useJoinBtn ? 'gamification.join_challenge' : 'gamification.ongoing_mission');
  // The failed state appears only without a mission, so a refresh that fails keeps the contents
  // already shown. The wide picture takes its height from the window: 400 points across gives 225.
  // Progress on the objectives is left out while joining, and the join button waits for the record
  // to load.
  return (
    <PushedPage
      title={isCompleted ? strings('gamification.completed_mission') : joinTitle}
      menu={isOngoing ? [{ title: strings('gamification.leave_mission_title'), action: leave.run }] : []}
    >
      <RefreshableScrollView onRefresh={onRefresh} contentContainerStyle={styles.page}>
        {loading ? <LoadingState /> : null}
        {failed && !mission ? <FailedState onRetry={onRefresh} /> : null}
        {path && mission ? (
          <>
            <RemotePicture uri={path.icon} style={[styles.picture, { height: Math.round(width * 0.5625) }]} />
            <RemotePicture uri={mission.icon} fit="contain" style={styles.icon} />
            <View style={styles.contents}>
              <Text role="heading" variant="h2" align="center">
                {mission.title}
              </Text>
              <Text align="center" style={styles.description}>
                {shownDescription(mission.description)}
              </Text>
              {isOngoing ? (
                <View style={styles.progress}>
                  <Text role="heading" variant="h4">
                    {strings('gamification.progress')}
                  </Text>
                  <MissionProgress mission={mission} />
                </View>
              ) : null}
              <Objectives mission={mission} withProgress={!useJoinBtn} />
              {completedOn ? (
                <View style={styles.completed}>
                  <Text color={brand.colors.light_text}>{strings('gamification.mission_completed')}</Text>
                  <Text variant="h5">{completedOn}</Text>
                </View>
              ) : null}
              {config.useZezoDevFunctions && !useJoinBtn ? <ResetButton pathId={id} onDone={onRefresh} /> : null}
            </View>
          </>
        ) : null}
      </RefreshableScrollView>
      {useJoinBtn && mission && !completedOn ? (
        <PageFooter>
          <GradientButton
            size="large"
            colorPreset="primary"
            text={strings('gamification.join_challenge')}
            loading={join.busy}
            onPress={join.run}
          />
        </PageFooter>
      ) : null}
    </PushedPage>
  );
}

/**
 * The icon moves up by a quarter of its size, here 30 points, to overlap the lower edge of the
 * picture above it.
 */
const ICON = 120;

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 32 },
  picture: { width: '100%', backgroundColor: brand.colors.grey_background },
  icon: { alignSelf: 'center', width: ICON, height: ICON, marginTop: -ICON / 4 },
  contents: { gap: 16, paddingTop: 12, paddingHorizontal: 16 },
  description: { lineHeight: 22 },
  progress: { gap: 8 },
  completed: { alignItems: 'center', gap: 4 },
});
