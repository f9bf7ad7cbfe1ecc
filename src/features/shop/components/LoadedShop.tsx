/*
 * Draws the page of a shop whose record is already at hand: a parallax header with tabs, and under
 * it the content of the current tab. The tabs follow from the record and from whether there is
 * news, and drawTab turns the current one into a news list, a product list or an empty list.
 * Header and list are tied together by scrollY, which is handed to the header and to the list's
 * scroll tracking. One filter state serves the bar in the header, the sheet and the product list.
 * Edition checks swap or leave out some of these parts.
 */
import { useRef, useState } from 'react';
import { Animated, type FlatList, type ScrollViewProps } from 'react-native';
import type { ShopRecord } from '@/api/shop/records';
import { config } from '@/config/config';
import { FENDRA, KOVANTA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { useProfileButton } from '@/features/common/components/useProfileButton';
import { displayName } from '@/features/common/displayName';
import { NewsList } from '@/features/news/components/NewsList';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppSelector } from '@/store/hooks';
import { find } from '@/store/latest';
import { selectNews } from '@/store/news/selectors';
import { selectUser } from '@/store/user/selectors';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { TopBar } from '@/ui/bars/TopBar';
import { HeaderFilters } from '@/ui/headers/HeaderFilters';
import { HeaderTabs } from '@/ui/headers/HeaderTabs';
import { ParallaxHeader } from '@/ui/headers/ParallaxHeader';
import { trackScroll } from '@/ui/headers/scrolling';
import { List } from '@/ui/lists/List';
import { useUncovered } from '@/ui/lists/useReturn';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { Text } from '@/ui/text/Text';
import { TutorialOverlay } from '@/ui/tutorial/TutorialOverlay';
import { FilterSheet } from '../filters/FilterSheet';
import { useProductFilters } from '../filters/useProductFilters';
import { type ShopTab, shopTabs } from '../shopTabs';
import { ChainShopTitle } from './ChainShopTitle';
import { ShopChannelSelector } from './ShopChannelSelector';
import { ShopContentView } from './ShopContentView';
import { ShopHeader } from './ShopHeader';

/** Below the status bar. */
const HEADER = 280;
const FILTER_TOPICS = ['where', 'target', 'duration'] as const;

interface Props {
  id: number | string;
  shop: ShopRecord;
  /** Where the page has been scrolled to. */
  scrollY: Animated.Value;
  /**
   * Handed on untouched to the top bar.
   */
  hideBack?: boolean;
  onRefresh: () => unknown;
}

/** A shop's tabs under its header. */
export function LoadedShop({ id, shop, scrollY, hideBack, onRefresh }: Props) {
  const user = useAppSelector(selectUser);
  // The filters are built from the shop's 'workout' list, whichever tab is open. The store may not
  // hold that list, so this can be undefined.
  const workouts = useAppSelector((state) => find(state.shop.shopProducts, id, 'workout'));
  const hasNews = useAppSelector((state) => selectNews(id)(state).newsitems.length > 0);
  // Runs in every edition, though only one draws the filter bar and filters its products, because
  // a hook may not be called conditionally.
  const filters = useProductFilters(FILTER_TOPICS, workouts);
  const list = useRef<FlatList>(null);
  const [chosen, setChosen] = useState<string>();
  const reducedMotion = useReducedMotion();

  // When nothing has been chosen, or the chosen title is no longer among the tabs, findIndex gives
  // -1 and Math.max makes it 0, the first tab. Without any tabs, `tabs[0]` is undefined and
  // drawTab falls back to the empty list.
  const tabs = shopTabs(shop, hasNews);
  // By its title, since the tab of the news may join the others later.
  const current = Math.max(
    0,
    tabs.findIndex(({ title }) => title === chosen),
  );

  // Scrolls to the top before switching. Two product tabs draw the same ShopContentView without a
  // key, so its list can stay mounted and would keep the offset of the tab before. Pressing the
  // current tab just scrolls up. The scroll jumps instead of gliding under reduced motion.
  function selectTab(index: number) {
    list.current?.scrollToOffset({ offset: 0, animated: !reducedMotion });
    setChosen(tabs[index]?.title);
  }
  // Goes back to the first tab. The check on current spares the list a scroll when that tab is
  // already open.
  useUncovered(() => current > 0 && selectTab(0));

  // Here `top` is the room the header takes. The content starts 16 below it, so a top of 300 gives
  // a padding of 316, and this padding stands last in the array to win over one in contentStyle.
  // The refresh spinner is moved down by `top` as well, or the header would cover it.
  function drawTab(tab: ShopTab | undefined, top: number, contentStyle: object) {
    const underHeader = {
      progressViewOffset: top,
      contentContainerStyle: [contentStyle, { paddingTop: top + 16 }],
      // The scroll position reaches scrollY from here, which is why the header's own onScroll goes
      // unused below. The list's handler is passed along too, since a FlatList relies on scroll
      // events to decide which rows to draw.
      renderScrollComponent: (props: ScrollViewProps) => (
        <Animated.ScrollView {...props} onScroll={trackScroll(scrollY, props.onScroll)} />
      ),
    };
    // No data and no renderItem: this list is there for its empty state and for refreshing.
    if (!tab) {
      const empty = { icon: 'tabbar_shop', title: strings('shop.empty_store') } as const;
      return <List {...underHeader} {...{ empty, onRefresh }} data={[]} keyExtractor={String} renderItem={null} />;
    }
    // A tab without a type is the one with news. Each other tab carries the kind of products to
    // show.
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
  }

  // An empty first name also falls back to displayName, hence `||`. In the same way an empty
  // header address gives the bundled background, and the bar then goes without its back plate.
  return (
    <TutorialOverlay name="shop" text={strings('tutorial.shop_text')} username={user.firstname || displayName(user)}>
      <FocusAwareStatusBar barStyle={isWL(KOVANTA) ? 'dark-content' : 'light-content'} />
      <ParallaxHeader
        scrollY={scrollY}
        captioned
        headerMaxHeight={HEADER}
        headerBackground={shop.header ? { uri: shop.header } : 'gym_background'}
        renderHeader={() => <ShopHeader shop={shop} />}
        renderTitle={() => <Title shop={shop} />}
        renderNavBar={() => <Bar hideBack={hideBack} isOnPhoto={!!shop.header} />}
        renderFilters={isWL(FENDRA) ? () => <HeaderFilters {...filters.bar} /> : undefined}
        renderChannelSelector={config.enableChannelSelector ? () => <ShopChannelSelector /> : undefined}
        renderTabs={
          tabs.length > 0 ? () => <HeaderTabs tabs={tabs} current={current} onSelect={selectTab} /> : undefined
        }
      >
        {(_onScroll, contentStyle, { top }) => drawTab(tabs[current], top, contentStyle)}
      </ParallaxHeader>
      <FilterSheet {...filters.sheet} />
    </TutorialOverlay>
  );
}

function Title({ shop }: { shop: ShopRecord }) {
  if (isWL(FENDRA)) return <ChainShopTitle shop={shop} />;
  return (
    <Text variant="header" onPicture numberOfLines={1}>
      {shop.name}
    </Text>
  );
}

/**
 * A component of its own because it calls a hook, which a plain callback such as renderNavBar is
 * no place for.
 */
function Bar({ hideBack, isOnPhoto }: { hideBack?: boolean; isOnPhoto: boolean }) {
  const profile = useProfileButton();
  const favourites = {
    icon: 'favourites',
    label: strings('favorites.title'),
    action: () => ReactNavigationActions.favourites(),
  } as const;
  // Favourites come after whatever buttons the profile hook returns; one edition shows the profile
  // buttons alone.
  const buttons = isWL(FENDRA) ? profile : [...profile, favourites];
  return <TopBar transparent displayBackPlate={isOnPhoto} hideBack={hideBack} buttons={buttons} />;
}
