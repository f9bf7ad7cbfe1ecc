/*
 * Renders the tabbed page under a stubbed navigation and checks which tab's page shows. One test
 * changes the list of tabs between renders, the other sends raw touch events to a tab, since a
 * plain press event has no movement.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CollapsingTabs } from './CollapsingTabs';
import { TabScrollView } from './TabScrollView';

const navigation = { isFocused: () => true, addListener: () => () => {} } as unknown as NavigationProp<ParamListBase>;

const tabOf = (title: string) => ({
  title,
  render: () => (
    <TabScrollView>
      <Text>{`All ${title}`}</Text>
    </TabScrollView>
  ),
});
const page = (...titles: string[]) => (
  <NavigationContext value={navigation}>
    <CollapsingTabs title="Harbour" tabs={titles.map(tabOf)} />
  </NavigationContext>
);
/**
 * Every page's text begins with "All", so this lists the pages that the query finds, and throws if
 * there is none.
 */
const shown = () => screen.getAllByText(/^All/).map(({ children }) => children.join());

test('the open tab stays when another comes or goes, and one that goes makes room for the first', async () => {
  await render(page('News', 'Groups', 'Friends'));
  await fireEvent.press(screen.getByRole('tab', { name: 'Friends' }));
  await screen.rerender(page('News', 'Friends'));
  expect(shown()).toEqual(['All Friends']);
  // The open "Friends" is gone, so the first tab of the new list opens, not "News", which was
  // first before.
  await screen.rerender(page('Groups', 'News'));
  expect(shown()).toEqual(['All Groups']);
  expect(screen.getByRole('tab', { name: 'Groups' })).toBeSelected();
});

test('a swipe that begins on a tab opens nothing, and a press that slips does', async () => {
  await render(page('News', 'Groups'));
  const touch = async (slipped: number) => {
    const tab = screen.getByRole('tab', { name: 'Groups' });
    const currentTarget = { measure: () => {} };
    const at = (pageY: number) => ({ currentTarget, nativeEvent: { pageX: 200, pageY }, persist: () => {} });
    await fireEvent(tab, 'responderGrant', at(400));
    await fireEvent(tab, 'responderMove', at(400 - slipped));
    await fireEvent(tab, 'responderRelease', at(400 - slipped));
  };
  // The finger goes from 400 up to 310, which is a swipe and must leave "News" open.
  await touch(90);
  expect(shown()).toEqual(['All News']);
  // From 400 to 392 is still a press.
  await touch(8);
  expect(shown()).toEqual(['All Groups']);
});
