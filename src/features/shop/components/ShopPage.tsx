import { useRef, useState } from 'react';
import { Animated, type FlatList, type ScrollViewProps, StyleSheet, View } from 'react-native';
import type { ShopKind, ShopRecord } from '@/api/shop/records';
import { config } from '@/config/config';
import { FENDRA, KOVANTA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { useProfileButton } from '@/features/common/components/useProfileButton';
import { NewsList } from '@/features/news/components/NewsList';
import { findString, strings } from '@/i18n/strings';
import { capitalize } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { find } from '@/store/latest';
import { loadNewsForShop } from '@/store/news/actions';
import { selectNews } from '@/store/news/selectors';
import { loadShop } from '@/store/shop/channels/actions';
import { selectUser } from '@/store/user/selectors';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { TopBar } from '@/ui/bars/TopBar';
import { HeaderFilters } from '@/ui/headers/HeaderFilters';
import { HeaderTabs } from '@/ui/headers/HeaderTabs';
import { ParallaxHeader } from '@/ui/headers/ParallaxHeader';
import { over, shifted, trackScroll } from '@/ui/headers/scrolling';
import { SafeAreaInsets } from '@/ui/layout/SafeAreaInsets';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { useUncovered } from '@/ui/lists/useReturn';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { Text } from '@/ui/text/Text';
import { TutorialOverlay } from '@/ui/tutorial/TutorialOverlay';
import { FilterSheet } from '../filters/FilterSheet';
import { useProductFilters } from '../filters/useProductFilters';
import { ChainShopTitle } from './ChainShopTitle';
import { ShopChannelSelector } from './ShopChannelSelector';
import { ShopContentView } from './ShopContentView';
import { ShopHeader } from './ShopHeader';
import { ShopMenu } from './ShopMenu';

const FILTER_TOPICS = ['where', 'target', 'duration'] as const;
const BAR = 44;

interface Props {
  id: number | string;
  /** In the store tab, where the member switches between their channels. */
  showMenu?: boolean;
}

/** The page of one shop, as far as it has been loaded. */
export function ShopPage({ id, showMenu }: Props) {
  const dispatch = useAppDispatch();
  const { result, failed, onRefresh } = useLoad(() => {
    if (config.enableNewsInStore) void dispatch(loadNewsForShop(id));
    return dispatch(loadShop(id));
  }, id);
  // The store keeps only the last few, and the member may come back to this page from many others.
  const shop = useAppSelector((state) => find(state.shop.shopDetails, id)) ?? result;
  const profile = useProfileButton();

  if (shop) return <LoadedShop key={id} {...{ id, shop, showMenu, onRefresh }} />;
  return (
    <Screen>
      <TopBar hideBack={showMenu} buttons={profile} />
      {failed ? <FailedState onRetry={onRefresh} /> : <LoadingState />}
    </Screen>
  );
}

/** Kinds that this version has no name for show the service's own. */
const kindTitle = (kind: string) => findString(`shop.product_type.${kind}`) ?? capitalize(kind);

function LoadedShop({ id, shop, showMenu, onRefresh }: Props & { shop: ShopRecord; onRefresh: () => unknown }) {
  const user = useAppSelector(selectUser);
  const hasShops = useAppSelector((state) => state.shop.userShops.length > 0);
  const workouts = useAppSelector((state) => find(state.shop.shopProducts, id, 'workout'));
  const profile = useProfileButton();
  const filters = useProductFilters(FILTER_TOPICS, workouts);
  const list = useRef<FlatList>(null);
  const [scrollY] = useState(() => new Animated.Value(0));
  const [chosen, setChosen] = useState<string>();
  const reducedMotion = useReducedMotion();

  // The chain's online training has buttons of its own in the header.
  const kinds = shop.product_types.filter((kind) => kind !== 'ptonline' || !isWL(FENDRA));
  const hasNews = useAppSelector((state) => selectNews(id)(state).newsitems.length > 0);
  const tabs: { title: string; type?: ShopKind }[] = [
    ...(hasNews && config.enableNewsInStore ? [{ title: strings('news.title') }] : []),
    ...kinds.map((kind) => ({ title: kindTitle(kind), type: kind })),
  ];
  // By its title, since the tab of the news may join the others later.
  const current = Math.max(
    0,
    tabs.findIndex(({ title }) => title === chosen),
  );
  const tab = tabs[current];
  const inTab = showMenu && hasShops;
  const leaving = over(scrollY, 0, BAR);

  function selectTab(index: number) {
    list.current?.scrollToOffset({ offset: 0, animated: !reducedMotion });
    setChosen(tabs[index]?.title);
  }
  useUncovered(() => current > 0 && selectTab(0));

  return (
    <View style={styles.page}>
      <FocusAwareStatusBar barStyle={isWL(KOVANTA) ? 'dark-content' : 'light-content'} />
      <ParallaxHeader
        scrollY={scrollY}
        headerBackground={shop.header ? { uri: shop.header } : 'workouts_background'}
        renderHeader={() => <ShopHeader shop={shop} />}
        renderTitle={() =>
          isWL(FENDRA) ? (
            <ChainShopTitle shop={shop} />
          ) : (
            <Text variant="header" color={brand.colors.white} numberOfLines={1}>
              {shop.name}
            </Text>
          )
        }
        renderNavBar={() => (
          <TopBar
            transparent
            hideBack={inTab}
            buttons={
              isWL(FENDRA)
                ? profile
                : [
                    ...profile,
                    {
                      icon: 'favourites',
                      label: strings('favorites.title'),
                      action: () => ReactNavigationActions.favourites(),
                    },
                  ]
            }
          />
        )}
        renderFilters={isWL(FENDRA) ? () => <HeaderFilters {...filters.bar} /> : undefined}
        renderChannelSelector={config.enableChannelSelector ? () => <ShopChannelSelector /> : undefined}
        renderTabs={
          tabs.length > 0 ? () => <HeaderTabs tabs={tabs} current={current} onSelect={selectTab} /> : undefined
        }
      >
        {(_onScroll, contentStyle, { top }) => {
          const underHeader = {
            progressViewOffset: top,
            contentContainerStyle: [contentStyle, { paddingTop: top + 16 }],
            renderScrollComponent: (props: ScrollViewProps) => (
              <Animated.ScrollView {...props} onScroll={trackScroll(scrollY, props.onScroll)} />
            ),
          };
          if (!tab) {
            return (
              <List
                {...underHeader}
                data={[]}
                keyExtractor={String}
                renderItem={null}
                empty={{ icon: 'tabbar_shop', title: strings('shop.empty_store') }}
                onRefresh={onRefresh}
              />
            );
          }
          if (!tab.type) return <NewsList ref={list} shopId={id} {...underHeader} />;
          return (
            <ShopContentView
              ref={list}
              id={id}
              type={tab.type}
              filters={isWL(FENDRA) ? filters : undefined}
              onRefresh={onRefresh}
              {...underHeader}
            />
          );
        }}
      </ParallaxHeader>
      {inTab && config.enableShopMenu ? (
        <Animated.View style={[styles.menu, { opacity: leaving(1, 0) }, shifted(leaving(0, -BAR))]}>
          <ShopMenu />
        </Animated.View>
      ) : null}
      <FilterSheet {...filters.sheet} />
      <TutorialOverlay name="shop" text={strings('tutorial.shop_text')} username={user.firstname || user.username} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  menu: { position: 'absolute', top: SafeAreaInsets.insetsTop + 6, left: 16 },
});
