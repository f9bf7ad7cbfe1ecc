/*
 * Draws the store of a single shop, with one tab for each kind of product that the shop sells. The
 * hook supplies the shop or tells that there is none or that loading failed, and the screen picks
 * the tabs, the empty state, the retry or the spinner from that. The route may name a kind to
 * start on, which the tabs honour both when they are first drawn and when new params arrive. Some
 * editions differ in the title, the tab labels or a notice laid over the whole screen.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ShopRecord } from '@/api/shop/records';
import { config } from '@/config/config';
import { FENDRA, KOVANTA, VOLLARO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { findString, strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { isActiveMember } from '@/store/gym/selectors';
import { useAppSelector } from '@/store/hooks';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { TabNavigator } from '@/ui/bars/TabNavigator';
import { Screen } from '@/ui/layout/Screen';
import { EmptyState } from '@/ui/lists/EmptyState';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { Text } from '@/ui/text/Text';
import { ShopSwitch } from '../components/store/ShopSwitch';
import { StoreNavBar } from '../components/store/StoreNavBar';
import { StoreTab } from '../components/store/StoreTab';
import { kindsInOrder, type StoreKind } from '../storeTabs';
import { useBrandShop } from '../useBrandShop';

/** Where the spinner turns until it is known which tabs there are. */
const FIRST_CARDS = 320;

/**
 * A function, so that the text is looked up at each render and not once when the module loads.
 */
const storeTitle = () => (isWL(FENDRA) ? `${config.appName} Online` : strings('shop.store_name'));

/** The store of an edition that sells from a shop of its own, with a tab for each kind of product. */
export function BrandStoreFront({ route }: ScreenProps<'wl_store_start'>) {
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  // A shop that is already there outranks a failure: the retry shows only without one. The spinner
  // is left for when there is no shop, no empty answer and no failure. The tabs are keyed by the
  // shop's id, so a switch of shop mounts them anew.
  const { shop, isEmpty, failed, onRetry } = useBrandShop();
  return (
    <Screen topColor={brand.colors.container_background}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <View style={styles.header}>
        {isLoggedIn ? <StoreNavBar shop={shop} /> : null}
        <View style={brand.styles.heroTopBar}>
          {isWL(KOVANTA) ? (
            shop && <ShopSwitch shop={shop} />
          ) : (
            <Text role="heading" variant="h1">
              {storeTitle()}
            </Text>
          )}
        </View>
      </View>
      {shop ? <StoreTabs key={shop.id} shop={shop} params={route.params} /> : null}
      {isEmpty ? <EmptyStore /> : null}
      {!shop && failed ? <FailedState onRetry={onRetry} /> : null}
      {shop || isEmpty || failed ? null : <LoadingState height={FIRST_CARDS} />}
      {isWL(FENDRA) ? <MembershipNotice /> : null}
    </Screen>
  );
}

const EmptyStore = () => <EmptyState icon="tabbar_shop" title={strings('shop.empty_store')} />;

interface TabsProps {
  shop: ShopRecord;
  params: ScreenProps<'wl_store_start'>['route']['params'];
}

/** Not the kind alone: a tab named "workout" would take the navigation from the route of that name. */
const tabName = (kind: StoreKind) => `store ${kind}`;

function StoreTabs({ shop, params }: TabsProps) {
  const kinds = kindsInOrder(shop.product_types);
  // Looked up among the shop's own kinds, so a category that the shop does not sell gives
  // undefined. Then no first tab is named and no jump is made.
  const start = kinds.find((kind) => kind === params?.startCategory);

  // The store may be open when another screen asks for one of its tabs.
  const bringForward = useEffectEvent(
    (_params: TabsProps['params']) => start && ReactNavigationActions.jump(tabName(start)),
  );
  // Runs again for each new params object, even when it names the same kind, so a repeated request
  // brings the tab forward again. The event reads the current start without making it a
  // dependency, so a change in the kinds alone moves nobody to another tab. With void the effect
  // returns nothing that React could take for a cleanup.
  useEffect(() => void bringForward(params), [params]);

  // This return has to stay below the hooks, which must run in the same order at every render.
  if (kinds.length === 0) return <EmptyStore />;
  return (
    <TabNavigator
      screens={kinds.map((kind) => ({
        name: tabName(kind),
        options: { tabBarLabel: strings(`shop.product_type.${kind}`) },
        // A render function and not a component written inline, which would be a new type at each
        // render and would lose the tab's state.
        children: () => <StoreTab id={shop.id} type={kind} />,
      }))}
      initialRouteName={start && tabName(start)}
      screenOptions={{ lazy: true }}
      labelStyle={isWL(VOLLARO) && styles.asWritten}
    />
  );
}

/** Covers the chain's store for as long as the member's record says that they have no membership. */
function MembershipNotice() {
  const member = useAppSelector((state) => state.fendraPersistent.fendraUser);
  // An empty record means that nothing is known yet. Without this check, the notice would cover
  // the store of an active member until their record arrives.
  const isKnown = Object.keys(member).length > 0;
  if (!isKnown || isActiveMember(member)) return null;
  // It fills the screen by absolute position and is the last child there, so it lies over the
  // header and the tabs.
  return (
    <View style={styles.notice}>
      <Text variant="h3" color={brand.colors.white} align="center">
        {findString('no_active_membership')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: brand.colors.container_background },
  asWritten: { textTransform: 'none' },
  notice: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
  },
});
