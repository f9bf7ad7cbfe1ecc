/*
 * Builds the shop's front page from four lists: shops, courses, programs and workouts. One load
 * fetches all of them into the store, and the page draws from the store and not from the replies,
 * so each shelf can fill as soon as its own data is there. The sort order is chosen first, since
 * both the requests and the headings depend on it. Loading and failure are shown above the
 * shelves, without taking away what is already there.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ProductRecord } from '@/api/shop/records';
import { PELNO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { useProfileButton } from '@/features/common/components/useProfileButton';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  loadFeaturedCourses,
  loadFeaturedPrograms,
  loadFeaturedWorkouts,
  loadStoreFront,
} from '@/store/shop/storefront/actions';
import { selectUser } from '@/store/user/selectors';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { TopBar } from '@/ui/bars/TopBar';
import { GenericParallaxHeader } from '@/ui/headers/GenericParallaxHeader';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { Shelf } from '@/ui/lists/Shelf';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';
import { TutorialOverlay } from '@/ui/tutorial/TutorialOverlay';
import { CourseCard } from './CourseCard';
import { ProductCard } from './ProductCard';
import { ShopCard } from './ShopCard';

const { gradients } = brand.colors;
/**
 * Side of the square shop cards, and also the height of the loading state that holds their place.
 */
const CHANNEL = 220;

/** The first loads are shown as they arrive. */
function useFeatured(order: 'relevance' | 'newest') {
  const dispatch = useAppDispatch();
  return useLoad(async () => {
    // The four requests start together, so none waits for another; the load as a whole ends with
    // the slowest.
    const replies = await Promise.all([
      dispatch(loadStoreFront()),
      dispatch(loadFeaturedCourses(order)),
      dispatch(loadFeaturedPrograms(order)),
      dispatch(loadFeaturedWorkouts(order)),
    ]);
    // A single falsy reply marks the whole load as failed, even if the other three brought their
    // data.
    return replies.every(Boolean);
  }, order);
}

interface Props {
  hideBack?: boolean;
  /** Given when it stands in for the member's own channels, which could not be loaded. Loads this page again as well. */
  onRetry?: () => void;
}

/** The window over all channels: who they are, and what is new in them. */
export function FeaturedStore({ hideBack, onRetry }: Props) {
  const { width } = useWindowDimensions();
  const profile = useProfileButton();
  const user = useAppSelector(selectUser);
  // Takes all three: experimental features, a signed-in member and the PELNO edition. Everyone
  // else gets the newest first.
  const isRelevant = useAppSelector(({ auth }) => auth.experimentalFeatures && auth.isLoggedIn) && isWL(PELNO);
  const { storeFront, latestCourses, latestPrograms, latestWorkouts } = useAppSelector((state) => state.shop);
  const { loading, failed, onRefresh } = useFeatured(isRelevant ? 'relevance' : 'newest');

  const shelves = [storeFront.shops, latestCourses, latestPrograms, latestWorkouts];
  // Tells a first load from a refresh: the loading state shows only while all four lists are
  // empty, and a failure is drawn compact once any of them has content.
  const isEmpty = shelves.every(({ length }) => length === 0);
  // A failed load is passed over while every shelf still has something to show. With three filled
  // and one empty, the failure appears.
  const lacksShelf = failed && shelves.some(({ length }) => length === 0);
  // The same choice as the load order, in the words of the translation keys: 'newest' there is
  // 'latest' here, as in shop.latest_courses.
  const sort = isRelevant ? 'relevant' : 'latest';
  // A window 360 wide gives 306, while one of 400 would give 340 and is held at 330.
  const courseWidth = Math.min(330, width * 0.85);
  const card = { width: width * 0.75, height: 180 };
  // Programs and workouts differ only in heading and data. Each card also receives the full list
  // it stands in as its row.
  const productShelf = (title: string, products: ProductRecord[]) => (
    <Shelf
      title={title}
      data={products}
      keyExtractor={({ id }) => String(id)}
      cardWidth={card.width}
      renderCard={(product) => <ProductCard product={product} row={products} style={card} />}
    />
  );

  // With onRetry given, the failure notice stays up after loading even if all shelves are filled,
  // because it then speaks for the channels that this page replaces. Its button calls onRetry in
  // that case and this page's own refresh otherwise. The course cards get no type, so they open
  // the ordinary product page.
  return (
    <TutorialOverlay name="shop" text={strings('tutorial.shop_text')} username={user.firstname || displayName(user)}>
      <FocusAwareStatusBar barStyle="light-content" />
      <GenericParallaxHeader
        title={strings('shop.storefront_title')}
        backgroundImage="gym_background"
        backgroundGradient={[gradients.header.start, gradients.header.end]}
        clearBackground
        hideTabs
        headerHeight={140}
        scrollViewProps={{ style: styles.ground }}
        renderNavBar={() => (
          <TopBar
            transparent
            hideBack={hideBack}
            buttons={[
              ...profile,
              { icon: 'search', label: strings('shop.search'), action: () => ReactNavigationActions.search() },
            ]}
          />
        )}
        renderHeaderContent={() => (
          <View style={styles.header}>
            <Text role="heading" variant="h1" onPicture align="center">
              {strings('shop.storefront_title')}
            </Text>
            <Text onPicture align="center">
              {strings('shop.storefront_tagline')}
            </Text>
          </View>
        )}
        renderContent={() => (
          <View style={styles.rows}>
            {isEmpty && loading ? <LoadingState height={CHANNEL} /> : null}
            {!loading && (lacksShelf || onRetry) ? (
              <FailedState compact={!isEmpty} onRetry={onRetry ?? onRefresh} />
            ) : null}
            <Shelf
              title={strings('shop.shop_list_title')}
              more={strings('shop.show_all_button')}
              onOpen={() => ReactNavigationActions.shops()}
              data={storeFront.shops}
              keyExtractor={({ id }) => String(id)}
              cardWidth={CHANNEL}
              renderCard={(shop) => <ShopCard shop={shop} row={storeFront.shops} style={styles.channel} />}
            />
            <Shelf
              title={strings(`shop.${sort}_courses`)}
              data={latestCourses}
              keyExtractor={({ id }) => String(id)}
              cardWidth={courseWidth}
              renderCard={(course) => <CourseCard product={course} width={courseWidth} />}
            />
            {productShelf(strings(`shop.${sort}_programs`), latestPrograms)}
            {productShelf(strings(`shop.${sort}_workouts`), latestWorkouts)}
          </View>
        )}
      />
    </TutorialOverlay>
  );
}

/**
 * The header's texts take no touches, so these pass to whatever lies beneath them.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  ground: { backgroundColor: brand.colors.page_background },
  header: { gap: 4, paddingHorizontal: 32, paddingBottom: 20, pointerEvents: 'none' },
  rows: { gap: 20, paddingVertical: 16 },
  channel: { width: CHANNEL, height: CHANNEL },
});
