/*
 * Builds the member's page from what `updateMeScene` leaves in the store. `MeScene` decides
 * between loading, failure and content; `Header` and `Statistics` then select their own slices,
 * and get only the loading flag from above. The chosen statistic is shared by the weeks and the
 * activity mix, so it lives in `Statistics`. Some sections depend on the edition, which is settled
 * once when the module is loaded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TestNotation } from '@/api/diary/records';
import { config } from '@/config/config';
import { FENDRA, KOVANTA, MARVO, PELNO, TORVANE, VOLLARO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { useProfileButton } from '@/features/common/components/useProfileButton';
import { useIsTabStart } from '@/features/common/useIsTabStart';
import { AchievementsTeaser } from '@/features/gamification/components/AchievementsTeaser';
import { strings } from '@/i18n/strings';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { ActivityMixCard } from '../components/ActivityMixCard';
import { BodyCard } from '../components/BodyCard';
import { MeSceneHeader } from '../components/MeSceneHeader';
import { ShopTeaser } from '../components/ShopTeaser';
import { TestShelf } from '../components/tests/TestShelf';
import { TorvaneTests } from '../components/tests/TorvaneTests';
import { WeeksCard } from '../components/WeeksCard';
import { activitiesOf, type MeStatistic } from '../meStatistics';
import { updateMeScene } from '../updateMeScene';

const SHOWS_HEADER = !isWL(FENDRA) && !isWL(MARVO) && !config.useNavbar;
/**
 * Not the same editions as for the header: FENDRA has no header but can show the body card, while
 * KOVANTA, TORVANE and VOLLARO are the other way round.
 */
const SHOWS_BODY = !isWL(KOVANTA) && !isWL(TORVANE) && !isWL(MARVO) && !isWL(VOLLARO) && !config.useNavbar;

/** The member's own page: who they are, how they train, what they weigh and how they have tested. */
export function MeScene() {
  const dispatch = useAppDispatch();
  const isTabStart = useIsTabStart();
  const profile = useProfileButton();
  // The id tells whether there is a user to show. Without one, loading or failure fills the page;
  // with one, a failure is just a compact notice above the content already held.
  const { id } = useAppSelector(selectUser);
  const { loading, failed, onRefresh } = useLoad(() => dispatch(updateMeScene()));
  // The member may have logged or removed something meanwhile. Without an answer the page stays as it was; one that had
  // failed is tried again as a whole, so that "Retry" goes with what was missing.
  useReturn(() => (failed ? onRefresh() : dispatch(updateMeScene())));
  return (
    <Screen background={brand.colors.page_background} edges={['top']}>
      <TopBar transparent contentColor={brand.colors.text.dark} hideBack={isTabStart} buttons={profile} />
      {id === undefined ? (
        failed ? (
          <FailedState onRetry={onRefresh} />
        ) : (
          <LoadingState />
        )
      ) : (
        <RefreshableScrollView onRefresh={onRefresh} contentContainerStyle={styles.page}>
          {failed ? <FailedState compact onRetry={onRefresh} /> : null}
          {SHOWS_HEADER ? <Header loading={loading} /> : null}
          <Statistics loading={loading} />
        </RefreshableScrollView>
      )}
    </Screen>
  );
}

/**
 * The shop teaser opens from the header and is drawn below it, so whether it shows is kept here,
 * above both. PELNO alone passes the loading state on to the achievements.
 */
function Header({ loading }: { loading: boolean }) {
  const user = useAppSelector(selectUser);
  const [showsTeaser, setShowsTeaser] = useState(false);
  return (
    <View style={styles.cards}>
      <MeSceneHeader
        user={user}
        bottomContent={<AchievementsTeaser loading={isWL(PELNO) && loading} />}
        showShopTeaser={() => setShowsTeaser(true)}
      />
      {showsTeaser ? <ShopTeaser onClose={() => setShowsTeaser(false)} /> : null}
    </View>
  );
}

/**
 * Shows what is already held during a refresh, and placeholders just for what has never arrived.
 * The cards come in order: weeks, activity mix, body, then the tests.
 */
function Statistics({ loading }: { loading: boolean }) {
  const isCounted = useAppSelector(({ home }) => Boolean(home.user.statistic_summary));
  const trainingStats = useAppSelector(({ home }) => home.trainingStats);
  // The mix covers eight weeks. The key must match the one under which the breakdown is stored.
  const breakdown = useAppSelector(({ home }) => home.exercisePerActivity['8w']);
  const weightStats = useAppSelector(({ home }) => home.weightStats);
  const tests = useAppSelector(({ home }) => home.tests);
  // Chosen in the weeks card, and followed by the mix as well.
  const [statistic, setStatistic] = useState<MeStatistic>('minutes');
  // Worked out anew when the choice changes, from the same breakdown, so switching needs no
  // request. An empty outcome hides the mix card.
  const activities = activitiesOf(breakdown, statistic);
  // Applies to the first load. Once there are minutes, a refresh leaves the cards standing.
  if (loading && !trainingStats.minutes) return <LoadingState height={300} />;
  // The mix takes the longest, and what is below it must not move when it comes.
  const isMixDue = loading && !breakdown;
  // While the mix is due, the body card and the tests are held back too. If loading ends without a
  // breakdown, they appear all the same.
  return (
    <>
      <View style={styles.cards}>
        {isCounted ? <WeeksCard stats={trainingStats} statistic={statistic} onChoose={setStatistic} /> : null}
        {isMixDue ? <LoadingState height={250} /> : null}
        {!isMixDue && activities.length > 0 ? <ActivityMixCard activities={activities} statistic={statistic} /> : null}
        {!isMixDue && SHOWS_BODY && weightStats.notations ? <BodyCard {...weightStats} /> : null}
      </View>
      {isMixDue ? null : <Tests tests={tests} />}
    </>
  );
}

/**
 * TORVANE has a component of its own for the tests; the other editions share the shelf.
 */
const Tests = ({ tests }: { tests: readonly TestNotation[] }) =>
  isWL(TORVANE) ? <TorvaneTests tests={tests} /> : <TestShelf title={strings('home.my_tests')} tests={tests} />;

const styles = StyleSheet.create({
  page: { gap: 12, paddingTop: 4, paddingBottom: 32 },
  cards: { gap: 12, paddingHorizontal: 16 },
});
