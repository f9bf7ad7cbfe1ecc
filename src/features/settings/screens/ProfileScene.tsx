/*
 * Shows the member's profile: a parallax header with cards for training statistics, the lifestyle
 * test, a gym connection in Sorvik and code entry. Until useMember has a record, a plain screen
 * with a loading or failed state stands in for it. Weight and training figures are requested
 * separately when the screen opens and again on return, and reach the cards through the store.
 * IS_FOR_TRAINING removes the statistics, the code card and the header's facts together.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { config } from '@/config/config';
import { SORVIK, TORVANE } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { ActionCard } from '@/features/common/components/ActionCard';
import { useProfileButton } from '@/features/common/components/useProfileButton';
import { displayName } from '@/features/common/displayName';
import { useIsTabStart } from '@/features/common/useIsTabStart';
import { GymConnection } from '@/features/me/parts';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getWeight } from '@/store/me/measurements/actions';
import { sendCode } from '@/store/settings/codes/actions';
import { showEmptyCode } from '@/store/settings/codes/handleCode';
import { loadUserShops } from '@/store/shop/channels/actions';
import { getTrainingStats } from '@/store/statistics/actions';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { TopBar } from '@/ui/bars/TopBar';
import { WeekBars } from '@/ui/charts/WeekBars';
import { GenericParallaxHeader } from '@/ui/headers/GenericParallaxHeader';
import { KeyboardRoom } from '@/ui/layout/KeyboardRoom';
import { Screen } from '@/ui/layout/Screen';
import { useKeyboardInsets } from '@/ui/layout/useKeyboardInsets';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useReturn } from '@/ui/lists/useReturn';
import { CodeInput } from '../components/CodeField';
import { ProfileHeader } from '../components/ProfileHeader';
import { useMember } from '../useMember';

/** Torvane's members do not train, so their profile is the lifestyle test alone. */
const IS_FOR_TRAINING = !isWL(TORVANE);

/** Unlike the menus' field, it knows no developer codes, announces nothing and keeps its text. */
function CodeCard() {
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');
  // An empty code shows its message and sends nothing. Otherwise the shops are requested after
  // sendCode has finished, so that their answer can reflect what the code changed; starting both
  // at once could bring back the old list. The shop request is not awaited, so the submit ends
  // without it.
  const send = useSubmit(async () => {
    if (!code) return showEmptyCode();
    await dispatch(sendCode(code));
    void dispatch(loadUserShops());
  });
  return (
    <ActionCard
      title={strings('home.profile.code_header')}
      text={strings('home.profile.code_explanation')}
      button={strings('send')}
      onPress={send.run}
    >
      <CodeInput hideArrow code={code} onChange={setCode} onSend={send.run} />
    </ActionCard>
  );
}

export function ProfileScene() {
  const dispatch = useAppDispatch();
  const { user, isMissing, failed, onRetry } = useMember();
  const isTabStart = useIsTabStart();
  const profile = useProfileButton();
  const minutes = useAppSelector((state) => state.home.trainingStats.minutes);
  const automaticallyAdjustKeyboardInsets = useKeyboardInsets();

  // Neither request waits for the other or for the member's record, so one that is slow does not
  // hold up the rest.
  const loadFigures = () => {
    void dispatch(getWeight());
    void dispatch(getTrainingStats());
  };
  // The function is new on each render. Wrapping it as an effect event lets the effect below keep
  // an empty dependency list and run on mount, where listing loadFigures itself would send the
  // requests again after every render.
  const onOpen = useEffectEvent(loadFigures);
  useEffect(() => onOpen(), []);
  // The member may have trained meanwhile, or the first try may have failed.
  useReturn(loadFigures);

  // This return has to stay below the hooks. The bar here uses dark content because it lies on the
  // plain page background and not on the header's picture.
  if (isMissing) {
    return (
      <Screen background={brand.colors.page_background}>
        <TopBar transparent contentColor={brand.colors.text.dark} hideBack={isTabStart} buttons={profile} />
        {failed ? <FailedState onRetry={onRetry} /> : <LoadingState />}
      </Screen>
    );
  }

  // The lifestyle text is picked by key: a member with a healthprofile gets
  // "lifestyle_profile_description", one without gets the same key ending in "_not_done". The bars
  // are drawn once minutes has weeks; until then the statistics card shows its text and button
  // alone.
  const cards = (
    <View style={styles.cards}>
      {IS_FOR_TRAINING ? (
        <ActionCard
          title={strings('home.profile.stats_header')}
          text={strings('home.profile.stats_explanation')}
          button={strings('show_more')}
          onPress={() => ReactNavigationActions.statsScene()}
        >
          {minutes?.weeks ? <WeekBars {...minutes} /> : null}
        </ActionCard>
      ) : null}
      <ActionCard
        title={strings('home.profile.lifestyle_profile_header')}
        text={strings(`home.profile.lifestyle_profile_description${user.healthprofile ? '' : '_not_done'}`)}
        button={strings('home.profile.start_survey')}
        onPress={() => ReactNavigationActions.survey({ isLifestyleTest: true })}
      />
      {isWL(SORVIK) ? (
        <GymConnection gymId={config.gymId} heading={strings('home.profile.connect_to_gym_title')} />
      ) : null}
      {IS_FOR_TRAINING ? <CodeCard /> : null}
    </View>
  );

  // The parallax header owns the scroll view, so the keyboard insets are handed to it through
  // scrollViewProps. Without the training facts the header needs less room and is set to 150;
  // undefined leaves the height to the component.
  return (
    <KeyboardRoom>
      <FocusAwareStatusBar barStyle="light-content" />
      <GenericParallaxHeader
        hideTabs
        clearBackground
        title={displayName(user)}
        backgroundImage="lifestyletest_background"
        isPictureBehind
        headerHeight={IS_FOR_TRAINING ? undefined : 150}
        scrollViewProps={{ automaticallyAdjustKeyboardInsets }}
        renderNavBar={() => <TopBar transparent hideBack={isTabStart} buttons={profile} />}
        renderHeaderContent={() => <ProfileHeader showFacts={IS_FOR_TRAINING} />}
        renderContent={() => cards}
      />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 16, padding: 16, paddingBottom: 32 },
  card: { gap: 16 },
  texts: { gap: 4 },
});
