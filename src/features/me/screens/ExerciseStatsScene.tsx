/*
 * Draws swipeable tabs for exercise statistics and requests the exercise minutes by week. The
 * answer isn't read here: the pages show just their headings.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { useAppDispatch } from '@/store/hooks';
import { getExerciseMinutesOverTime } from '@/store/statistics/series';
import { TabNavigator } from '@/ui/bars/TabNavigator';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { Text } from '@/ui/text/Text';

/**
 * Each key serves as both the name of a tab and the text of its title and heading, so no key may
 * occur twice.
 */
const pages = ['home.time', 'statistics.workouts', 'statistics.distance', 'statistics.steps'] as const;

/** A page for each kind of statistic, which only names it so far. */
export function ExerciseStatsScene() {
  const dispatch = useAppDispatch();
  // `void` keeps the effect from returning what `dispatch` gives, which React would take for a
  // cleanup function.
  useEffect(() => void dispatch(getExerciseMinutesOverTime('week')), [dispatch]);
  return (
    <Screen>
      <TopBar title={strings('home.profile.stats_exercise')} />
      <TabNavigator
        screens={pages.map((key) => ({
          name: key,
          options: { title: strings(key) },
          children: () => (
            <View style={styles.page}>
              <Text role="heading" variant="h4">
                {strings(key)}
              </Text>
            </View>
          ),
        }))}
        screenOptions={{ swipeEnabled: true }}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
