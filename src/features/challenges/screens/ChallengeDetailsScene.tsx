/*
 * Shows one challenge from the store, with tabs and a menu that depend on its type, its settings
 * and whether the member takes part. The scene loads the record by its id, and later refreshes go
 * through useUpdates, which raises a version number when an answer has come. That number travels
 * through tabsOf to the info view, which thereby learns that the figures have changed. useMenu
 * builds the menu and owns the leaving, and its busy flag also keeps the scene from asking again
 * for a record that goes away during it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { ChallengeRecord } from '@/api/challenges/records';
import { IntegratedCoachProductScene } from '@/features/coaching/components/IntegratedCoachProductScene';
import { PushedPage } from '@/features/common/components/PushedPage';
import { GroupTab } from '@/features/groups/components/GroupTab';
import { strings } from '@/i18n/strings';
import { appEvents } from '@/lib/appEvents';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { getChallenge, leaveChallenge, refreshChallenge } from '@/store/challenges/actions';
import { challengeResult } from '@/store/challenges/lists';
import { confirm } from '@/store/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TabNavigator } from '@/ui/bars/TabNavigator';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { choiceRule } from '../challengeTexts';
import { ChallengeCommentsView } from '../components/detail/ChallengeCommentsView';
import { ChallengeInfoView } from '../components/detail/ChallengeInfoView';
import { ConsentBanner } from '../components/detail/ConsentBanner';
import { ChallengeLeaderboardView } from '../components/toplists/ChallengeLeaderboardView';
import { ChallengeParticipantsView } from '../components/toplists/ChallengeParticipantsView';
import { rulesItem } from '../rulesItem';
import { useLookAgain } from '../useLookAgain';

/** One challenge: what it is about, and for its participants how it stands and what they say. */
export function ChallengeDetailsScene({ route }: ScreenProps<'challengeDetails'>) {
  const { challengeId } = route.params;
  const dispatch = useAppDispatch();
  const challenge = useAppSelector((state) => state.challenges.challenges[challengeId]);
  // The id goes along as the second argument, as the load belongs to this one challenge.
  const { result, failed, gone, onRefresh } = useLoad(() => dispatch(getChallenge(challengeId)), challengeId);
  const { version, update } = useUpdates(challenge);
  // Once the first load has a result, a return only refreshes the challenge and counts it as an
  // update. Before that there is nothing to refresh, so the whole load runs again.
  useReturn(() => (result ? update(dispatch(refreshChallenge(challengeId))) : onRefresh()));
  const { menu, isLeaving } = useMenu(challenge);
  // Covers a record that is missing from the store although its load had a result. Leaving is left
  // out, or the challenge just left could be asked for again before the screen closes.
  useLookAgain(!!result && !challenge && !isLeaving, onRefresh);

  return (
    <PushedPage title={challenge?.title} menu={menu}>
      {challenge ? (
        <>
          <ConsentBanner challengeId={challenge.id} />
          <TabNavigator
            screens={tabsOf(challenge, version, () => update(dispatch(getChallenge(challengeId))))}
            screenOptions={{ lazy: true }}
          />
        </>
      ) : failed ? (
        <FailedState gone={gone} onRetry={onRefresh} />
      ) : (
        <LoadingState />
      )}
      {isLeaving ? <BusyCover title={strings('saving')} /> : null}
    </PushedPage>
  );
}

/** Counts the updates of a challenge. What a participant logs counts at once, and so is one. */
function useUpdates(challenge: ChallengeRecord | undefined) {
  // Version and update are shared by the scene and the listeners below, so a return, a pull in the
  // info tab and a logged activity all raise the same number.
  const dispatch = useAppDispatch();
  const [version, setVersion] = useState(0);
  // Takes loads that are already under way, so they run side by side, and waits for them all. One
  // truthy answer is enough and several still count once: a failed and a successful load take
  // version 0 to 1, two failed ones leave it at 0.
  const update = async (...loads: Promise<unknown>[]) => {
    const answers = await Promise.all(loads);
    if (answers.some(Boolean)) setVersion((count) => count + 1);
  };

  // An effect event sees the challenge of the latest render. A plain function in the effect below
  // would keep that of the first render, when the record may not be there yet.
  const onLogged = useEffectEvent(() => {
    // This also stops when there is no record, so the id can be read below.
    if (!challenge?.participant_info.participating) return;
    void update(dispatch(refreshChallenge(challenge.id)), dispatch(challengeResult(challenge.id)));
  });
  // Subscribes once for the life of the screen; the empty list is enough because onLogged reads
  // the current challenge by itself.
  useEffect(() => {
    const stops = (['activityLogged', 'activityImported'] as const).map((event) =>
      appEvents.on(event, () => onLogged()),
    );
    // Without this, listeners of closed screens would go on asking for their challenges.
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  return { version, update };
}

function useMenu(challenge: ChallengeRecord | undefined) {
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  // The id is passed when the leaving starts, because the hook must be called before it is known
  // whether there is a challenge. The close function goes into the action, which thus has it at
  // hand when the leaving is done.
  const leave = useSubmit((id: number) => dispatch(leaveChallenge(id, close)));
  // The busy flag is handed on even without a record, so the cover stays if the record goes while
  // the leaving still runs.
  if (!challenge) return { menu: [], isLeaving: leave.busy };
  const { id, invites_enabled, select_activities, participant_info } = challenge;
  const { participating, selected_activities: activities } = participant_info;

  // The question is asked outside useSubmit, so the busy cover appears only after the member has
  // agreed. Any other answer changes nothing.
  async function askToLeave() {
    const question = strings('challenges.leave_challenge_question');
    const answers = { no: strings('no'), destructive: true };
    const isSure = await confirm(strings('challenges.leave_challenge'), question, answers);
    if (isSure) await leave.run(id);
  }

  // Conditions that do not hold leave a falsy entry, which the filter at the end removes. The
  // order here is the order in the menu. Choosing activities needs both the setting and a list of
  // those selected so far.
  const menu = [
    participating &&
      invites_enabled && {
        title: strings('challenges.invite_friends'),
        action: () => ReactNavigationActions.challengeInviteFriends({ challengeId: id }),
      },
    rulesItem(challenge),
    select_activities &&
      activities && {
        title: strings('challenges.select_challenge_activities'),
        // No callback is given, so the choosing screen saves to this joined challenge itself.
        action: () =>
          ReactNavigationActions.selectChallengeActivity({
            challengeId: id,
            activities,
            rules: choiceRule(challenge),
          }),
      },
    participating && { title: strings('challenges.leave_challenge'), action: () => void askToLeave() },
  ].filter((item) => !!item);
  return { menu, isLeaving: leave.busy };
}

/**
 * Everyone gets the info tab, and the rest is for participants. A company challenge has a
 * leaderboard where another may have a list of participants, and it does not depend on
 * show_participants. Comments and group come last, each only if the challenge has them.
 */
function tabsOf(challenge: ChallengeRecord, version: number, onRefresh: () => unknown) {
  const { id, type, show_participants, show_comments, social_group: group, participant_info } = challenge;
  const isCompany = type === 'company_challenge';
  const tabs = [
    {
      name: 'Info',
      options: { title: strings('challenges.info_tab') },
      children: () => (
        // Its web page has the member's figures, and must be loaded anew to show others.
        <ChallengeInfoView {...{ challenge, version, onRefresh }} programView={IntegratedCoachProductScene} />
      ),
    },
  ];
  // Who does not take part stops here, whatever the challenge's settings say.
  if (!participant_info.participating) return tabs;
  return [
    ...tabs,
    !isCompany &&
      show_participants && {
        name: 'Participants',
        options: { title: strings('challenges.participants_tab') },
        children: () => <ChallengeParticipantsView challenge={challenge} />,
      },
    isCompany && {
      name: 'Leaderboard',
      options: { title: strings('campaign_challenge.leaderboard_title') },
      children: () => <ChallengeLeaderboardView challenge={challenge} />,
    },
    show_comments && {
      name: 'Comments',
      options: { title: strings('challenges.comments_tab') },
      children: () => <ChallengeCommentsView challengeId={id} />,
    },
    group && {
      name: 'Group',
      options: { title: strings('challenges.group_tab') },
      children: () => <GroupTab group={group} />,
    },
  ];
}
