/*
 * Lists the questions of one test as cards, each with its name, its figures and the date of the
 * test. Everything comes from the test in the route, so nothing is loaded here.
 */
import { StyleSheet } from 'react-native';
import { questionsOf } from '@/features/diary/testValues';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { ValueCard } from '../components/details/ValueCard';
import { testFigures, valueName } from '../testFigures';

/** What one test has measured. */
export function TestValuesScene({ route }: ScreenProps<'testValues'>) {
  const { data } = route.params.test;
  const { title, date } = data;
  // The index is part of the key, so questions that share an id still get different keys. Only a
  // measurement of type `value` can be pressed to open its details; other cards get no handler.
  return (
    <Screen edges={['top']}>
      <TopBar title={title} />
      <List
        data={questionsOf(data)}
        keyExtractor={({ id }, index) => `${id} ${index}`}
        renderItem={({ item: measurement }) => (
          <ValueCard
            name={valueName(measurement.name)}
            date={date}
            figures={testFigures(measurement)}
            onPress={
              measurement.type === 'value'
                ? () => ReactNavigationActions.measurementDetails({ measurement })
                : undefined
            }
          />
        )}
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { gap: 12, padding: 16 } });
