/*
 * Builds the home column from lists in the store: coaches, upcoming activities and latest entries.
 * It starts all three loads when it mounts and then renders whatever the store holds, so rows from
 * an earlier visit can show while new ones are fetched. Each section appears only if its list has
 * items, and a failure or an empty home gets a notice of its own. Taps lead to other screens, and
 * nothing is changed from here.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { entryKey } from '@/features/calendar/entries';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions as open } from '@/navigation/ReactNavigationActions';
import { hasFailed } from '@/store/busy';
import {
  latestActivitiesLoading,
  loadLatestActivities,
  loadUpcomingActivities,
  upcomingActivitiesLoading,
} from '@/store/diary/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getMyCoaches } from '@/store/inbox/actions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { GUTTER, Section } from '@/ui/layout/Section';
import { TitleRow } from '@/ui/layout/TitleRow';
import { FailedState } from '@/ui/lists/LoadStates';
import { LongRows } from '@/ui/lists/LongRows';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { CoachView } from './CoachView';
import { WorkoutCard } from './cards/WorkoutCard';
import { PlannedCard } from './PlannedCard';

const { primary, light_text } = brand.colors;

/**
 * A sideways row that runs to the screen's edges. The negative margin cancels the section's gutter
 * and the content's padding puts it back, so the first card lines up with the heading while the
 * others scroll out under the edge.
 */
const Strip = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.toTheEdges}
    contentContainerStyle={styles.strip}
  >
    {children}
  </ScrollView>
);

/**
 * Shared by the plans and the log, which differ only in the screen that they open.
 */
const ShowAll = ({ onPress }: { onPress: () => void }) => (
  <GradientButton
    text={strings('home.show_all')}
    size="medium"
    colorPreset="secondary"
    onPress={onPress}
    style={styles.centred}
  />
);

/** The member's coaches, plans and latest entries, as a column that does not scroll by itself. */
export function HomeView() {
  const dispatch = useAppDispatch();
  const coaches = useAppSelector((state) => state.home.coaches);
  const upcoming = useAppSelector((state) => state.home.upcomingActivities);
  const latest = useAppSelector((state) => state.home.latestActivities);
  // Matters only when the upcoming list is empty. It then offers the way to the full list of
  // plans, where otherwise the section would be left out.
  const havePlans = useAppSelector((state) => state.home.havePlannedActivities);

  // Asks after the two activity loads. The coaches' load is not among them, so its failure alone
  // brings up no notice.
  const failed = useAppSelector((state) => hasFailed(state, latestActivitiesLoading, upcomingActivitiesLoading));
  // Also sets the size of the failure notice: if at least one list has rows, the notice is compact
  // and stands above them, otherwise it takes the place of the empty picture.
  const isEmpty = coaches.length + upcoming.length + latest.length === 0;

  // Serves both the first load and the retry button, so a retry fetches all three lists again,
  // including those that succeeded. The dispatches are not awaited and run side by side; their
  // outcome reaches this component through the store.
  const load = () => {
    void dispatch(loadUpcomingActivities(0));
    void dispatch(loadLatestActivities());
    void dispatch(getMyCoaches());
  };
  // An effect event may be called from an effect without being one of its dependencies. `load` is
  // a new function on every render, and listing it would fetch again each time.
  const onOpen = useEffectEvent(load);
  // The empty list ties the load to mounting. The arrow returns what onOpen returns, which is
  // undefined, as React expects of an effect without cleanup; `load` must therefore not begin to
  // return a promise.
  useEffect(() => onOpen(), []);

  return (
    <View style={styles.column}>
      {failed ? <FailedState compact={!isEmpty} onRetry={load} /> : null}
      {isEmpty && !failed ? (
        <Section>
          <Picture name="home_empty" width={220} height={170} style={[styles.centred, styles.emptyPicture]} />
          <Text align="center" color={light_text}>
            {strings('home.empty_home_text')}
          </Text>
        </Section>
      ) : null}
      {coaches.length > 0 ? (
        <Section title={strings('home.coach_chat_title')}>
          <Strip>
            <LongRows
              items={coaches}
              renderRow={(coach) => (
                <CoachView
                  key={coach.user.id}
                  coach={coach}
                  onPressItem={({ user }) => open.chat({ userId: user.id, recipientName: displayName(user) })}
                />
              )}
            />
          </Strip>
        </Section>
      ) : null}
      {upcoming.length > 0 ? (
        <Section>
          <TitleRow title={strings('home.upcoming_activities_title')}>
            <TextButton text={strings('home.show_all')} color={primary} onPress={() => open.planned_activities()} />
          </TitleRow>
          <Strip>
            <LongRows
              items={upcoming}
              renderRow={(entry, index) => (
                <PlannedCard key={entryKey(entry, index)} activity={entry} style={styles.planned} />
              )}
            />
          </Strip>
        </Section>
      ) : null}
      {upcoming.length === 0 && havePlans ? (
        <Section title={strings('home.upcoming_activities_title')}>
          <Text align="center" color={light_text}>
            {strings('home.nothing_planned')}
          </Text>
          <ShowAll onPress={() => open.planned_activities()} />
        </Section>
      ) : null}
      {latest.length > 0 ? (
        <Section title={strings('home.activity_log')}>
          <LongRows
            items={latest}
            renderRow={(entry, index) => <WorkoutCard key={entryKey(entry, index)} activity={entry} index={index} />}
          />
          <ShowAll onPress={() => open.activities()} />
        </Section>
      ) : null}
    </View>
  );
}

/**
 * The strip's figures belong in pairs: GUTTER against -GUTTER at the sides, and a bottom padding
 * of 12 against a margin of -12. The padding leaves room for the shadows inside the scrolling
 * area, and the margin takes the extra height back. Change both or neither.
 */
const styles = StyleSheet.create({
  column: { gap: 16, paddingVertical: 20 },
  centred: { alignSelf: 'center' },
  emptyPicture: { marginTop: 40 },
  // The cards' shadows reach over what stands below.
  toTheEdges: { marginHorizontal: -GUTTER, marginBottom: -12 },
  strip: { gap: 10, paddingHorizontal: GUTTER, paddingBottom: 12 },
  planned: { width: 168, height: 200 },
});
