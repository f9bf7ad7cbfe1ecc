import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { afterPaint } from '@/lib/afterPaint';
import { appEvents } from '@/lib/appEvents';
import { hasFailed } from '@/store/busy';
import { diaryOverview, notationsForDate, reloadSelectedDay, selectChosenDay } from '@/store/calendar/calendar';
import { campaignLoading, favouriteChallengesLoading } from '@/store/challenges/overview';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { triggerImports } from '@/store/me/imports/actions';
import type { SyncThunk } from '@/store/types';
import { hubPageLoading } from '@/store/workouts/hub/actions';
import { useInactiveTimeApp } from '@/ui/calendar/useInactiveTimeApp';
import { Later } from '@/ui/layout/Later';
import { LoadingState } from '@/ui/lists/LoadStates';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { useRetryOnReturn } from '@/ui/lists/useRetryOnReturn';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { isOverviewBusy, loadOverviewLists } from '../../overviewLoads';
import { ActivityLog } from '../log/ActivityLog';
import { useRefreshing } from '../useRefreshing';
import { ChallengeSection } from './ChallengeSection';
import { opensBelow } from './logPlace';
import { NoCoach } from './NoCoach';
import { ProgramSection } from './ProgramSection';
import { CARD_HEIGHTS, ROOM, TITLE_HEIGHT } from './sizes';
import { UpcomingSection } from './UpcomingSection';

const generic = { look: 'generic', campaign: true, pagesUpcoming: false, recent: { types: 'workout' } } as const;

const variants = {
  generic,
  whiteLabel: generic,
  marvo: { look: 'marvo', campaign: false, pagesUpcoming: true, recent: {} },
} as const;

/** With a day's first entry. */
const LOG_HEIGHT = 400;

/** Of the first section that is on its way. */
const SECTION_HEIGHT = TITLE_HEIGHT + CARD_HEIGHTS.program;

/** How long the lists may keep a member waiting for the log. */
const LONGEST_HOLD_MS = 5000;

const knowsAnyDay = (): SyncThunk<boolean> => (_dispatch, getState) =>
  Object.keys(getState().training.calendarNotations).length > 0;

const countEntries = (): SyncThunk<number> => (_dispatch, getState) =>
  getState().training.calendarNotations[selectChosenDay(getState()) ?? '']?.length ?? 0;

/** The first tab of my training: challenges, programs and the coming days, over the activity log. */
export function Overview({ variant }: { variant: keyof typeof variants }) {
  const dispatch = useAppDispatch();
  const focused = useIsFocused();
  const scroll = useRef<ScrollView>(null);
  const countBefore = useRef<number>(undefined);
  const hasOpened = useRef(false);
  const reducedMotion = useReducedMotion();
  const areCardsBelow = useAppSelector(({ home }) => home.programs.length > 0 && home.upcomingActivities.length > 0);
  const { height } = useWindowDimensions();
  const isLogBelow = useAppSelector((state) => opensBelow(state, height));
  const { look, campaign, pagesUpcoming, recent } = variants[variant];
  const isGeneric = variant === 'generic';

  // After a sign-in nothing is known yet. The page shows once all has its place, and jumps from under no finger.
  const [isNew] = useState(() => !dispatch(knowsAnyDay()));
  const [held, setHeld] = useState(isNew);
  // The lists may take longer than it can wait. Until they have come, they don't pass for empty.
  const [awaitsLists, setAwaitsLists] = useState(held);

  const reload = () => {
    void dispatch(diaryOverview());
    void dispatch(loadOverviewLists(recent)).then(() => {
      setHeld(false);
      setAwaitsLists(false);
    });
    void dispatch(triggerImports());
  };
  const refresh = useRefreshing(() => {
    reload();
    void dispatch(notationsForDate());
  }, isOverviewBusy);
  // A new entry stands last, below the screen. One that was edited, or is of another day, adds none here.
  const showNewEntry = async (before: number) => {
    countBefore.current = undefined;
    await dispatch(notationsForDate());
    if (dispatch(countEntries()) > before) afterPaint(() => scroll.current?.scrollToEnd({ animated: !reducedMotion }));
  };
  const onFocus = useEffectEvent(() => {
    reload();
    if (countBefore.current !== undefined) void showNewEntry(countBefore.current);
    // At the start the log loads its day itself, but behind a popup it has come too early for the counts.
    else if (hasOpened.current || !focused) void dispatch(reloadSelectedDay());
    hasOpened.current = true;
  });
  const onLogged = useEffectEvent(() => {
    countBefore.current = dispatch(countEntries());
  });
  useEffect(() => appEvents.on('activityLogged', () => onLogged()), []);
  // What is saved shows first. Behind a popup that opens with the app, a day that nobody asked for would pass for empty.
  useEffect(() => (focused || !hasOpened.current ? afterPaint(onFocus) : undefined), [focused]);
  // The member may have used another device meanwhile.
  useInactiveTimeApp(() => focused && onFocus());
  // The other lists have sections that ask again.
  const areStale = useAppSelector((state) =>
    hasFailed(state, hubPageLoading.programs, campaignLoading, favouriteChallengesLoading),
  );
  useRetryOnReturn(areStale ? () => dispatch(loadOverviewLists(recent)) : undefined);

  useEffect(() => {
    const timer = setTimeout(() => setHeld(false), LONGEST_HOLD_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <RefreshableScrollView {...refresh} ref={scroll} contentContainerStyle={styles.page}>
      {held ? (
        <LoadingState height={SECTION_HEIGHT} text={isGeneric ? strings('home.getting_challenges') : undefined} />
      ) : null}
      <View aria-hidden={held} style={[styles.log, held && styles.held]}>
        <ChallengeSection withCampaign={campaign} announced={isGeneric} held={held} />
        {variant === 'whiteLabel' && !awaitsLists ? <NoCoach variant={variant} /> : null}
        <ProgramSection variant={look} unknown={isNew} />
        <UpcomingSection paged={pagesUpcoming} />
        <Later height={LOG_HEIGHT} waits={isLogBelow}>
          <View style={styles.overLog} />
          <ActivityLog variant={look} isBelow={areCardsBelow} />
        </Later>
      </View>
    </RefreshableScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  log: { flexGrow: 1 },
  held: { opacity: 0, pointerEvents: 'none' },
  overLog: { height: ROOM },
});
