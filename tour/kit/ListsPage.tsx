/*
 * Shows the list components in each of their states, one per tab: paged, empty, failed, loading,
 * sectioned, and a long page that can be pulled to refresh. The rows are plain numbers turned into
 * names by one shared set of list props. A short timer stands in for the network, so loading and
 * refreshing last long enough to be seen.
 */
import { useState } from 'react';
import { TabNavigator } from '@/ui/bars/TabNavigator';
import { TopBar } from '@/ui/bars/TopBar';
import { Avatar } from '@/ui/images/Avatar';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { ListRow } from '@/ui/lists/ListRow';
import { LongRows } from '@/ui/lists/LongRows';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { SectionedList } from '@/ui/lists/SectionedList';

const PAGE = 30;
const names = ['Alex Berg', 'Robin Dahl', 'Kim Sato', 'Noor Haddad', 'Sam Okafor'];
const pause = () => new Promise((resolve) => setTimeout(resolve, 300));
const places = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

const rows = {
  keyExtractor: String,
  renderItem: ({ item }: { item: number }) => {
    // The remainder keeps the index within the names: place 7 takes index 2, and place 5 wraps to
    // 0. The empty fallback is for the type, since the places are whole numbers from 1 up.
    const name = names[item % names.length] ?? '';
    return <ListRow title={name} subtitle={`Place ${item}`} left={<Avatar name={name} />} onPress={() => {}} divider />;
  },
};

/** Has two pages, and the second fails once. */
function Paged() {
  const [count, setCount] = useState(PAGE);
  const [status, setStatus] = useState<'idle' | 'loading' | 'failed'>('idle');
  const [refreshes, setRefreshes] = useState(0);
  const loadMore = async () => {
    // Taken from the render that made this function, so it still tells about the previous attempt
    // once the status has moved on. The first call ends as 'failed' with 30 rows; the next finds
    // that failure, raises the count to 60 and returns to 'idle'. At 60 the list no longer gets an
    // `onEndReached`, so loading stops there.
    const isRetry = status === 'failed';
    setStatus('loading');
    await pause();
    if (isRetry) setCount(count + PAGE);
    setStatus(isRetry ? 'idle' : 'failed');
  };
  return (
    <List
      {...rows}
      testID="paged"
      data={places(count)}
      ListHeaderComponent={<ListRow title={`Refreshes: ${refreshes}`} divider />}
      loading={status === 'loading'}
      failed={status === 'failed'}
      onEndReached={count < 2 * PAGE ? loadMore : undefined}
      onRefresh={() => pause().then(() => setRefreshes(refreshes + 1))}
    />
  );
}

/**
 * The numbers run on across the sections, so the keys made with String stay distinct over the
 * whole list.
 */
const sections = [
  { title: 'Today', data: [1, 2] },
  { title: 'Yesterday', data: [3, 4, 5] },
];
const empty = {
  icon: 'social',
  title: 'No friends yet',
  text: 'Training is more fun together. Find the people you know.',
  action: { text: 'Find friends', onPress: () => {} },
} as const;

/**
 * The keys become the route names of the tab navigator, and their order here is the order of the
 * screens.
 */
const tabs = {
  paged: Paged,
  empty: () => <List {...rows} data={[]} empty={empty} />,
  failed: () => <List {...rows} data={[]} failed onRefresh={pause} />,
  loading: () => <List {...rows} data={[]} loading />,
  sections: () => <SectionedList {...rows} sections={sections} />,
  page: () => (
    <RefreshableScrollView onRefresh={pause}>
      <ListRow title="Pull to refresh this page" />
      <LongRows items={places(1000)} renderRow={(place) => <ListRow key={place} title={`Row ${place}`} divider />} />
    </RefreshableScrollView>
  ),
};

/**
 * Returns a page that opens on the given tab. The type of `first` admits just the keys of `tabs`,
 * so the initial route has a screen.
 */
export const listsPage = (first: keyof typeof tabs) =>
  function ListsPage() {
    return (
      <Screen>
        <TopBar title="Lists" />
        <TabNavigator
          initialRouteName={first}
          screens={Object.entries(tabs).map(([name, Tab]) => ({ name, children: () => <Tab /> }))}
        />
      </Screen>
    );
  };
