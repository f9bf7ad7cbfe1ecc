/*
 * Sample pages for the header components, each filled with made-up rows and small local state so
 * that scrolling, tabs and filters have something to act on. Most of the rows come from one helper
 * that numbers a given word, so a change of tab shows at once in the row titles. The collapsing
 * page and the front page share one module-level list of tabs, whose entries scroll through a
 * recycled list, an empty list and a plain scroll view. Nothing is fetched or saved, and the
 * presses on rows do nothing.
 */
import { useState } from 'react';
import { Animated, View } from 'react-native';
import { brand } from '@/config/style';
import { NavBar } from '@/ui/bars/NavBar';
import { TopBar } from '@/ui/bars/TopBar';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { CollapsingTabs } from '@/ui/headers/CollapsingTabs';
import { FadingHeaderPage } from '@/ui/headers/FadingHeaderPage';
import { FrontPage } from '@/ui/headers/FrontPage';
import { GenericParallaxHeader } from '@/ui/headers/GenericParallaxHeader';
import { HeaderFilters } from '@/ui/headers/HeaderFilters';
import { HeaderTabs } from '@/ui/headers/HeaderTabs';
import { ParallaxHeader } from '@/ui/headers/ParallaxHeader';
import { inTab, TabScrollView } from '@/ui/headers/TabScrollView';
import { Card } from '@/ui/layout/Card';
import { List } from '@/ui/lists/List';
import { ListRow } from '@/ui/lists/ListRow';
import { Text } from '@/ui/text/Text';

/**
 * The id is the title itself, so state that holds 'Gym' matches a filter without a lookup.
 */
const filters = ['Gym', 'Home', 'Park'].map((title) => ({ id: title, title }));
/**
 * Makes 24 rows, 'Stage 1' to 'Stage 24' for 'Stage'. The title doubles as the React key, which
 * works because the number makes it unique within one call.
 */
const rowsOf = (name: string) =>
  Array.from({ length: 24 }, (_, index) => `${name} ${index + 1}`).map((title) => (
    <ListRow key={title} title={title} icon="workouts" onPress={() => {}} divider />
  ));

/**
 * Builds a page component for one background. Without an image the header gets a clear background
 * and hides both its tabs and its filters. Call it once at module level: each call makes a new
 * component type, and React would remount the page and lose its state if that happened during a
 * render.
 */
export const genericHeaderPage = (backgroundImage?: 'gym_background') =>
  function GenericHeaderPage() {
    // Holds the singular word. The tab titles add an 's' for display, so pressing 'Reviews' stores
    // 'Review' and the rows become 'Review 1', 'Review 2' and so on.
    const [tab, setTab] = useState('Exercise');
    // Ids of the chosen filters, toggled by the header: from ['Gym'], picking 'Home' gives ['Gym',
    // 'Home'], and picking 'Gym' again leaves ['Home']. The count passed to the header is derived
    // from this array, so the two cannot drift apart.
    const [active, setActive] = useState(['Gym']);
    const { start, end } = brand.colors.gradients.header;
    return (
      <GenericParallaxHeader
        title="Full body"
        backgroundImage={backgroundImage}
        backgroundGradient={[start, end]}
        clearBackground={!backgroundImage}
        tabs={['Exercise', 'Review'].map((name) => ({ title: `${name}s`, action: () => setTab(name) }))}
        hideTabs={!backgroundImage}
        hideFilters={!backgroundImage}
        filters={filters}
        activeFilters={active}
        nbrOfFilters={active.length}
        setActiveFilters={(id) =>
          setActive(active.includes(id) ? active.filter((other) => other !== id) : [...active, id])
        }
        scrollViewProps={{ testID: 'page' }}
        renderNavBar={() => <TopBar transparent />}
        renderHeaderContent={() => (
          <Text variant="h1" color="white" style={{ padding: 16 }}>
            Full body strength
          </Text>
        )}
        renderContent={() => rowsOf(tab)}
      />
    );
  };

export const FadingPage = () => (
  <FadingHeaderPage title="Across Europe" picture="gym_background">
    <Card padded={false}>{rowsOf('Stage')}</Card>
  </FadingHeaderPage>
);

export function ParallaxHeaderPage() {
  // The initializer runs once, so one Animated.Value lives as long as the page does. One made in
  // each render would start again at 0 and lose the position.
  const [scrollY] = useState(() => new Animated.Value(0));
  // An index into the two tabs: 0 lists 'Class' rows and 1 lists 'Trainer' rows.
  const [tab, setTab] = useState(0);
  // The child is a function, because the page owns its scroll view while the header supplies the
  // scroll handler and the content style. Both have to be put on that scroll view to tie it to the
  // header.
  return (
    <ParallaxHeader
      scrollY={scrollY}
      headerBackground="gym_background"
      renderNavBar={() => <TopBar transparent />}
      renderHeader={() => (
        <Text variant="h1" color="white">
          Harbour gym
        </Text>
      )}
      renderTitle={() => (
        <Text variant="header" color="white">
          Harbour
        </Text>
      )}
      renderChannelSelector={() => <ListRow title="All gyms" icon="tabbar_gym" />}
      renderFilters={() => <HeaderFilters filters={filters} />}
      renderTabs={() => (
        <HeaderTabs tabs={[{ title: 'Classes' }, { title: 'Trainers' }]} current={tab} onSelect={setTab} />
      )}
      renderFloatingButton={() => (
        <View style={{ alignSelf: 'flex-end', marginRight: 16 }}>
          <RoundButton label="Book" icon="plus" colorPreset="primary" large />
        </View>
      )}
    >
      {(onScroll, contentStyle) => (
        <Animated.ScrollView
          testID="page"
          onScroll={onScroll}
          scrollEventThrottle={16}
          contentContainerStyle={contentStyle}
        >
          {rowsOf(tab ? 'Trainer' : 'Class')}
        </Animated.ScrollView>
      )}
    </ParallaxHeader>
  );
}

/**
 * Titles serve as list keys below, so they must stay distinct.
 */
const classes = Array.from({ length: 60 }, (_, index) => ({ title: `Class ${index + 1}` }));

/**
 * Kept outside the components, so the array and its render functions stay the same objects from
 * one render to the next.
 */
const tabs = [
  {
    title: 'Classes',
    // A list brings its own scroll container, so `inTab` is passed to supply the one used inside a
    // tab. The last tab has no list and uses TabScrollView directly.
    render: () => (
      <List
        data={classes}
        keyExtractor={({ title }) => title}
        renderItem={({ item }) => <ListRow {...item} icon="workouts" onPress={() => {}} divider />}
        onRefresh={() => {}}
        renderScrollComponent={inTab}
      />
    ),
  },
  {
    title: 'Bookings',
    // There are no items, so neither the key nor the row function has anything to work on. With
    // two rows or more, the constant key would be a duplicate.
    render: () => <List data={[]} keyExtractor={() => ''} renderItem={() => null} renderScrollComponent={inTab} />,
  },
  { title: 'Trainers', render: () => <TabScrollView>{rowsOf('Trainer')}</TabScrollView> },
];

export const CollapsingTabsPage = () => (
  <CollapsingTabs title="Harbour" picture="gym_background" tabs={tabs}>
    <Text variant="h1" color="white" style={{ padding: 16 }}>
      Harbour gym
    </Text>
  </CollapsingTabs>
);

/**
 * A ready element rather than a component, as it needs neither props nor state. The fixed height
 * of 200 gives the text a bottom edge to sit on.
 */
const darkHeader = (
  <View style={{ height: 200, justifyContent: 'flex-end', backgroundColor: brand.colors.dark_background }}>
    <Text variant="h1" color="white" style={{ padding: 16 }}>
      Harbour gym
    </Text>
  </View>
);

export const FrontPagePage = () => <FrontPage bar={<NavBar />} header={darkHeader} tabs={tabs} />;
