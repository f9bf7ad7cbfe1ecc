/*
 * Shows the member's favourite products in tabs by kind, and lets them remove one with a long
 * press. A query supplies the favourites, from the cache first and then from the network, and the
 * tabs are worked out from it at each render. A kind without favourites has no tab, so the number
 * of tabs also decides whether the spinner, the retry or the empty state may show. Removal goes
 * through a confirmation and then a shared hook, which brings its own toast.
 */
import { useQuery } from '@apollo/client/react';
import { StyleSheet } from 'react-native';
import { initApollo } from '@/api/graphql/apollo';
import { LIST_FAVOURITES } from '@/api/shop/favourites';
import type { FavouriteRecord } from '@/api/shop/records';
import { ListItemWithImage } from '@/features/workouts/components/hub/ListItemWithImage';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { isBusy } from '@/store/busy';
import { confirm } from '@/store/dialogs';
import { deletingFromLibrary } from '@/store/diary/deletes';
import { useAppSelector } from '@/store/hooks';
import { TabNavigator } from '@/ui/bars/TabNavigator';
import { TopBar } from '@/ui/bars/TopBar';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { Toast } from '@/ui/feedback/Toast';
import { Screen } from '@/ui/layout/Screen';
import { EmptyState } from '@/ui/lists/EmptyState';
import { List } from '@/ui/lists/List';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useReturn } from '@/ui/lists/useReturn';
import { useFavouriteChange } from '../useFavouriteChange';

/** Each tab with the kinds of product that it holds. */
const tabs = {
  workouts: ['workout'],
  program: ['program'],
  grouptraining: ['grouptraining'],
  courses: ['course'],
  knowledge: ['knowledge', 'text'],
} as const;

type Product = FavouriteRecord['product'];

/** The products that the member has marked, by kind. */
export function FavouritesScene() {
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const isDeleting = useAppSelector((state) => isBusy(state, deletingFromLibrary));
  const { change, toast } = useFavouriteChange();
  // Logged out the query is skipped, so there is no data, no loading and no error, and the screen
  // ends up at the empty state.
  const { data, loading, error, refetch } = useQuery(LIST_FAVOURITES, {
    client: initApollo(),
    variables: { type: 'product' },
    context: { clientName: 'pelno' },
    fetchPolicy: 'cache-and-network',
    skip: !isLoggedIn,
  });
  // The check is needed because skip does not hold back a refetch called by hand. The catch keeps
  // a failed one from becoming an unhandled rejection.
  useReturn(() => isLoggedIn && refetch().catch(() => {}));
  // An entry whose product is null gives an empty list and so disappears, which spares the code
  // below any check.
  const products = (data?.listFavorites?.favorites ?? []).flatMap(({ product }) => product ?? []);

  async function remove({ id }: Product): Promise<void> {
    const question = strings('discover.remove_favourite_question_validation');
    // Anything but a yes ends it here, before the favourite is touched.
    if (!(await confirm(strings('discover.remove_favourite_question'), question))) return;
    await change(id, false, strings('discover.remove_favourite_title'));
  }
  // The tabs keep the order of the table above. A product whose kind is in none of its lists gets
  // no tab, while "knowledge" and "text" share one.
  const screens = Object.entries(tabs).flatMap(([name, kinds]) => {
    const held = products.filter(({ type }) => kinds.some((kind) => kind === type));
    // Removing the last favourite of a kind takes its tab away at the next render that has the new
    // data.
    if (held.length === 0) return [];
    const options = { tabBarLabel: strings(`home.tab_types.${name as keyof typeof tabs}`) };
    return { name, options, children: () => <FavouritesList products={held} remove={remove} /> };
  });

  // The names of the tabs form the navigator's key: when "workouts,program" becomes "workouts", it
  // is mounted anew. Loading and failure are shown only without tabs, so a refetch in the
  // background leaves the lists in place.
  return (
    <Screen edges={['top']}>
      <TopBar title={strings('favorites.title')} />
      {/* The bar would keep the mark of a tab that is gone where it was. */}
      {screens.length > 0 ? <TabNavigator key={screens.map(({ name }) => name).join()} screens={screens} /> : null}
      {screens.length === 0 && loading ? <LoadingState /> : null}
      {screens.length === 0 && error ? <FailedState onRetry={() => void refetch().catch(() => {})} /> : null}
      {screens.length === 0 && !loading && !error ? (
        <EmptyState icon="favourites" text={strings('shop.no_favourites')} />
      ) : null}
      <Toast {...toast} />
      {isDeleting ? <BusyCover title={strings('favorites.delete')} /> : null}
    </Screen>
  );
}

/**
 * A short press opens the product by its id, a long one asks to remove it. Image and coach may be
 * missing, and the optional chaining then passes on undefined.
 */
const FavouritesList = ({ products, remove }: { products: Product[]; remove: (product: Product) => void }) => (
  <List
    data={products}
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => (
      <ListItemWithImage
        title={item.name}
        image={item.image ?? undefined}
        coachName={joinTexts([item.coach?.firstName, item.coach?.lastName], ' ')}
        onPress={() => ReactNavigationActions.product({ id: item.id })}
        onLongPress={() => remove(item)}
      />
    )}
    contentContainerStyle={styles.rows}
  />
);

const styles = StyleSheet.create({ rows: { padding: 11 } });
