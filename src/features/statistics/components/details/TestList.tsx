/*
 * Lists the tests held in the store, one card each, and opens the one that is pressed. useLoad
 * dispatches loadTests and gives the list its load states, while the rows themselves come from the
 * store and not from what that call returns. A press goes through openTest, which chooses between
 * the page of values and the entry.
 */
import ListChecks from 'lucide-react-native/icons/list-checks';
import { StyleSheet } from 'react-native';
import type { NotationRecord } from '@/api/diary/records';
import { joinTexts } from '@/lib/text';
import { openNotation } from '@/navigation/openNotation';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { loadTests } from '@/store/diary/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Card } from '@/ui/layout/Card';
import { List } from '@/ui/lists/List';
import { ListRow } from '@/ui/lists/ListRow';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';

type Test = NotationRecord<'test'>;

/** A test of measured values has a page for them; any other opens as the entry that it is. */
function openTest(test: Test) {
  const { type, values } = test.data;
  // Both conditions have to hold, so a 'lifo' test opens as an entry even when its first value is
  // of type 'value'. Only the first value is looked at. A test with no values, or with an empty
  // list of them, gives undefined here and goes to openNotation.
  if (type !== 'lifo' && values?.[0]?.type === 'value') ReactNavigationActions.testValues({ test });
  else openNotation(test);
}

/** The member's latest tests. */
export function TestList() {
  const dispatch = useAppDispatch();
  const tests = useAppSelector(({ home }) => home.tests);
  const states = useLoad(() => dispatch(loadTests()));
  useReturn(states.onRefresh);
  return (
    <List
      {...states}
      data={tests}
      keyExtractor={({ data }) => String(data.id)}
      renderItem={({ item: test }) => (
        <Card padded={false}>
          <ListRow
            icon="tests"
            title={test.data.title ?? ''}
            subtitle={joinTexts([test.data.date, test.data.coachinfo?.product])}
            onPress={() => openTest(test)}
          />
        </Card>
      )}
      empty={{ icon: ListChecks }}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { gap: 12, padding: 16 } });
