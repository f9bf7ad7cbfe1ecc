/*
 * Draws the Discover tab as two inner tabs under a bar with the profile and the favourites. The
 * first shows the storefront's rows, preceded by the member's channels and closed by a button that
 * leads to the second. The second offers a search and a large card for each of two kinds of
 * training, which open a product list. The channels go through the store: the first tab loads them
 * and then reads from the state whether there are any.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { useProfileItem } from '@/features/common/components/useProfileItem';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadUserShops } from '@/store/shop/channels/actions';
import { NavBar } from '@/ui/bars/NavBar';
import { TabNavigator } from '@/ui/bars/TabNavigator';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { picturePlace, ShadedTexts } from '@/ui/images/ShadedTexts';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { Channels } from '../components/discover/Channels';
import { SearchProducts } from '../components/discover/SearchProducts';
import { StorefrontRows } from '../components/discover/StorefrontRows';

const { systemBar, discover } = brand.colors;

/** The Discover tab: the storefront's start page, and the ways to browse the rest. */
export function DiscoverScene() {
  const profile = useProfileItem(() => ReactNavigationActions.profileScene());
  return (
    <Screen background={systemBar}>
      <NavBar
        items={[
          profile,
          {
            alignment: 'right',
            label: strings('favorites.title'),
            icon: 'favourites',
            // Wrapped in a function of its own, so nothing that the bar may pass to an action
            // reaches the navigation.
            action: () => ReactNavigationActions.favourites(),
          },
        ]}
      />
      <View style={brand.styles.heroTopBar}>
        <Text role="heading" variant="h1">
          {strings('discover.title')}
        </Text>
      </View>
      <TabNavigator
        screens={[
          { name: 'spotlight', options: { tabBarLabel: strings('discover.spotlight') }, component: Spotlight },
          {
            name: 'browseTraining',
            options: { tabBarLabel: strings('discover.browsetraining') },
            component: BrowseTraining,
          },
        ]}
      />
    </Screen>
  );
}

/**
 * The button at its end jumps to "browseTraining", which has to match the name given to the other
 * tab above. Renaming one without the other breaks the jump.
 */
function Spotlight() {
  const dispatch = useAppDispatch();
  // Selects a boolean and not the list, so this tab renders again only when the first channel
  // appears or the last one goes, not at each reload.
  const hasChannels = useAppSelector(({ shop }) => shop.userShops.length > 0);
  // The result is not used here: the channels arrive in the store, where the selector above sees
  // them. Only the reload is kept, for useReturn.
  const { onRefresh } = useLoad(() => dispatch(loadUserShops()));
  useReturn(onRefresh);
  return (
    <View style={[styles.tab, { backgroundColor: discover.spotlightBackground }]}>
      <StorefrontRows
        page="startpage"
        // An empty one would take a gap.
        header={hasChannels ? <Channels /> : null}
        footer={
          <View style={styles.closing}>
            <Text variant="h4" align="center">
              {strings('discover.looking_for')}
            </Text>
            <GradientButton
              text={strings('discover.explore_workouts')}
              size="large"
              colorPreset="primary"
              onPress={() => ReactNavigationActions.jump('browseTraining')}
            />
          </View>
        }
      />
    </View>
  );
}

/**
 * The type does several jobs: it picks the title, it is the React key and it is what the product
 * list is asked for. With as const it stays a literal, so the string key built from it can be
 * checked by the compiler. A new entry therefore needs a title under shop.product_types.
 */
const entries = [
  { type: 'workout', picture: 'workouts_background' },
  { type: 'program', picture: 'plans_background' },
] as const;

/**
 * The search wraps the cards, so its keyboard may be open when one is pressed. With "handled" that
 * tap reaches the card at once; by default the first tap would merely close the keyboard.
 */
const BrowseTraining = () => (
  <View style={[styles.tab, { backgroundColor: discover.browseTrainingBackground }]}>
    <SearchProducts>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.entries}>
        {entries.map(({ type, picture }) => {
          // For "workout" the key is shop.product_types.workout.title. The same text is the label
          // of the card, the words on it and the title of the list that it opens.
          const title = strings(`shop.product_types.${type}.title`);
          // The picture comes before the texts and so is drawn behind them where they overlap.
          return (
            <Touchable
              key={type}
              label={title}
              pressedOpacity={0.8}
              onPress={() => ReactNavigationActions.productList({ title, type })}
              style={styles.entry}
            >
              <View style={picturePlace.aboveTexts}>
                <Picture name={picture} fill />
              </View>
              <ShadedTexts style={styles.texts}>
                <Text variant="h2" onPicture>
                  {title}
                </Text>
              </ShadedTexts>
            </Touchable>
          );
        })}
      </ScrollView>
    </SearchProducts>
  </View>
);

/**
 * A card has a fixed height of 190 and pushes its content to the bottom edge, and what sticks out
 * is cut off.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  closing: {
    alignItems: 'center',
    gap: 16,
    marginHorizontal: 16,
    marginBottom: 32,
    padding: 20,
    borderWidth: 1,
    borderColor: brand.colors.border,
    borderRadius: brand.radius,
  },
  entries: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  entry: { ...brand.styles.pictureCard, height: 190, justifyContent: 'flex-end', overflow: 'hidden' },
  texts: { paddingHorizontal: 16, paddingBottom: 12 },
});
