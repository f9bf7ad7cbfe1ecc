/*
 * Shows the activity types as a searchable list and turns a pick into either an answer for a
 * caller or a new current workout. With a callback in the route, the pick closes the screen and
 * hands the type over; without one, it asks for room, stores a fresh workout and replaces this
 * screen by the log. A draft of the same status that waited at the opening is offered first, in
 * place of the list. Types made from here are held in local state and stand above the stored ones.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ActivityType } from '@/api/logging/catalogueRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getActivityTypes } from '@/store/logging/catalogues';
import { clearCurrentWorkout, setWorkoutAsCurrent } from '@/store/logging/currentWorkout';
import { makeRoom, waitingDraft } from '@/store/logging/waitingDraft';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Screen } from '@/ui/layout/Screen';
import { SectionedList } from '@/ui/lists/SectionedList';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';
import { ActivityTypeRow } from '../components/activity/ActivityTypeRow';
import { ContinueView } from '../components/activity/ContinueView';
import { CatalogueState } from '../components/CatalogueState';
import { SearchRow } from '../components/SearchRow';
import { filterTypes } from '../filters';
import { freshWorkout } from '../freshWorkout';

export function SelectActivityScene({ route, navigation }: ScreenProps<'selectActivity'>) {
  const { status = 'performed', date, returnRoute, typeFilter, callback } = route.params ?? {};
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const { loading, onRefresh } = useLoad(() => dispatch(getActivityTypes()));
  const { recent, alphabetical } = useAppSelector((state) => state.training.activityTypes);
  const waiting = useAppSelector(waitingDraft);
  const [search, setSearch] = useState('');
  const [created, setCreated] = useState<ActivityType[]>([]);

  // Settled at the opening: the workout that a pick starts must not be offered while the picker leaves.
  const [unsaved, setUnsaved] = useState(!callback && waiting?.status === status ? waiting : null);

  const title = strings('log_activity.select_activity_title');
  const openLog = () => navigation.replace('logActivity', { returnRoute });
  // Both steps are needed: unsaved is a copy in local state, so clearing the store alone would
  // leave the offer on the screen.
  const restart = () => {
    dispatch(clearCurrentWorkout());
    setUnsaved(null);
  };
  // Stands before the catalogue check, so that a draft can be continued even when no types are
  // loaded.
  if (unsaved) return <ContinueView workout={unsaved} onRestart={restart} onContinue={openLog} />;
  if (alphabetical.length === 0) {
    return <CatalogueState title={title} of="activities" loading={loading} onRetry={onRefresh} />;
  }

  const pick = async (type: ActivityType) => {
    // For a caller the current workout is left alone here, so no room has to be made.
    if (callback) return close(() => callback(type));
    // A plan may wait while a workout is logged, and the other way round.
    if (!(await dispatch(makeRoom()))) return;
    // Stored before the log opens, since openLog passes on the returnRoute and not the workout. A
    // falsy answer from makeRoom ends the pick above, with the picker still open.
    dispatch(setWorkoutAsCurrent(freshWorkout(type, status, date)));
    openLog();
  };
  const createText = strings('log_activity.create_activity');
  // The newest comes first: after making A and then B, the section holds B, A.
  const create = () =>
    ReactNavigationActions.createActivity({ callback: (type) => setCreated((held) => [type, ...held]) });
  // The created types skip both filters, so one that was just made stays in sight whatever the
  // search says. Sections that end up empty are dropped before drawing, and their headings with
  // them.
  const sections = [
    { key: 'created', data: created },
    {
      key: 'recent',
      title: strings('log_activity.select_activity_latest'),
      data: filterTypes(recent, search, typeFilter),
    },
    {
      key: 'all',
      title: strings('log_activity.select_activity_alphabetically'),
      data: filterTypes(alphabetical, search, typeFilter),
    },
  ];

  return (
    <Screen background={brand.colors.container_background} edges={['top']}>
      <TopBar title={title} menu={[{ title: createText, action: create }]} />
      <SearchRow text={search} onChange={setSearch} />
      <SectionedList
        sections={sections.filter(({ data }) => data.length > 0)}
        keyExtractor={(type: ActivityType) => String(type.id)}
        renderItem={({ item }) => <ActivityTypeRow type={item} onPress={() => pick(item)} />}
        initialNumToRender={18}
        empty={null}
        footer={
          <View style={styles.footer}>
            <Text color={brand.colors.light_text}>{strings('log_activity.select_activity_empty_list_question')}</Text>
            <GradientButton text={createText} size="medium" colorPreset="primary" onPress={create} />
          </View>
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ footer: { alignItems: 'center', gap: 12, paddingTop: 32, paddingBottom: 200 } });
