/*
 * Lists the strength exercises under their headings and passes one, once it is set up, to the
 * callback of the route. The rows come from the store as one flat list that mixes exercises with
 * headings, narrowed by the search text and a chosen muscle group. A tap opens the edit screen,
 * and this screen closes when that one hands an exercise back. Whether the chips are open is kept
 * in the store, while the search and the group are local to the screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadStrengthExercises, toggleMuscleGroupsExpanded } from '@/store/logging/catalogues';
import { EXERCISE_TYPE_EXERCISE, EXERCISE_TYPE_LABEL, type ExerciseRow } from '@/store/logging/pickerLists';
import { TopBar } from '@/ui/bars/TopBar';
import { Chip } from '@/ui/buttons/Chip';
import { KeyboardRoom } from '@/ui/layout/KeyboardRoom';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';
import { CatalogueState } from '../components/CatalogueState';
import { ExpandButton } from '../components/ExpandButton';
import { SearchRow } from '../components/SearchRow';
import { SelectExerciseListItem } from '../components/strength/SelectExerciseListItem';
import { applyFilter } from '../filters';

export function SelectExerciseScene({ route }: ScreenProps<'selectExercise'>) {
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const { loading, onRefresh } = useLoad(() => dispatch(loadStrengthExercises()));
  const rows = useAppSelector((state) => state.training.strengthExercises);
  const groups = useAppSelector((state) => state.training.muscleGroups);
  const expanded = useAppSelector((state) => state.training.muscleGroupsExpanded);
  const [search, setSearch] = useState('');
  // Empty means that no group is chosen. There is one at most: a tap on another chip replaces it,
  // and a tap on the chosen chip empties it again.
  const [group, setGroup] = useState('');

  const title = strings('select');
  // Judged by the groups and not by the rows, so the picker opens as soon as there are groups, and
  // a later reload does not take the list away.
  if (groups.length === 0) return <CatalogueState title={title} of="exercises" loading={loading} onRetry={onRefresh} />;

  // The group is cleared whichever way the panel turns. A closed panel shows no chips, so a group
  // left chosen would go on narrowing the list unseen.
  const togglePanel = () => {
    setGroup('');
    dispatch(toggleMuscleGroupsExpanded());
  };

  // The type of a row decides its look: an exercise can be tapped, a label becomes a section
  // header, and what remains is drawn as a title.
  const drawRow = ({ item }: { item: ExerciseRow }) => {
    if (item.type === EXERCISE_TYPE_EXERCISE) {
      // The tapped row serves as the template. What reaches the route's callback is the exercise
      // that the edit screen returns, not the row itself.
      const setUp = () =>
        ReactNavigationActions.editStrengthExercise({
          exerciseTemplate: item,
          callback: (exercise) => close(() => route.params.callback(exercise)),
        });
      return <SelectExerciseListItem exercise={item} onPress={setUp} />;
    }
    if (item.type === EXERCISE_TYPE_LABEL) return <SectionHeader title={item.title} style={styles.group} />;
    return (
      <Text role="heading" variant="title" style={styles.section}>
        {item.title}
      </Text>
    );
  };

  return (
    <Screen background={brand.colors.container_background} edges={['top']}>
      <TopBar title={title} />
      <SearchRow text={search} onChange={setSearch}>
        <ExpandButton
          label={strings('logging.muscle_groups')}
          expanded={expanded}
          onPress={togglePanel}
          style={styles.expand}
        />
      </SearchRow>
      {expanded ? (
        <View style={styles.chips}>
          {groups.map((name) => (
            <Chip
              key={name}
              role="checkbox"
              text={name}
              chosen={name === group}
              onPress={() => setGroup(name === group ? '' : name)}
            />
          ))}
        </View>
      ) : null}
      <KeyboardRoom>
        <List
          data={applyFilter(rows, search, group)}
          // A recent exercise stands in the list twice.
          keyExtractor={(_, index) => String(index)}
          renderItem={drawRow}
          initialNumToRender={16}
          empty={{ icon: 'search', title: strings('logging.no_matches'), style: { flexGrow: 0 } }}
          contentContainerStyle={styles.list}
        />
      </KeyboardRoom>
    </Screen>
  );
}

const styles = StyleSheet.create({
  // Its disc ends where the rows do.
  expand: { marginRight: -9 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
  list: { paddingBottom: 40 },
  section: { paddingHorizontal: 16, paddingTop: 18, paddingBottom: 4 },
  group: { paddingTop: 14, paddingBottom: 2 },
});
