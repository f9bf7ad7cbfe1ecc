/*
 * Shows the member's products and number from the stored record of the chain, and loads that
 * record anew on opening. The stored part is drawn at once where there is one; otherwise the page
 * waits for the load and shows its failure with a retry.
 */
import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { textOf } from '@/lib/text';
import { loadFendraUser } from '@/store/gym/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { EmptyState } from '@/ui/lists/EmptyState';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { RowGroup } from '@/ui/lists/RowGroup';
import { useLoad } from '@/ui/lists/useLoad';

/** What the member has bought of the chain, and their number there. */
export function MyMembershipScene() {
  const dispatch = useAppDispatch();
  const { id, subscriptions } = useAppSelector((state) => state.fendraPersistent.fendraUser);
  const { result, failed, onRefresh } = useLoad(() => dispatch(loadFendraUser()));
  // The chain may give one subscription, a list or none, and the first flat makes a list of each.
  // Entries without a name drop out: two subscriptions of which one is nameless give one row, and
  // a missing one gives an empty list.
  const products = [subscriptions?.subscription].flat().flatMap((one) => textOf(one?.product?.name) || []);

  // A held number is enough, so a failed renewal does not hide it. A load that ends without a
  // number counts too, which lets the empty state show instead of endless loading.
  const isKnown = !!(id || result);

  return (
    <Screen edges={['top']}>
      <TopBar title={strings('my_membership')} />
      {isKnown ? (
        <RefreshableScrollView tabIndex={0} onRefresh={onRefresh} contentContainerStyle={styles.page}>
          {products.length > 0 ? (
            <RowGroup
              title={strings('home.settings.membership')}
              rows={products.map((title) => ({ title, icon: 'membership' }))}
            />
          ) : null}
          {id ? <RowGroup title={strings('home.settings.membershipId')} rows={[{ title: id }]} /> : null}
          {id || products.length > 0 ? null : <EmptyState icon="membership" title={strings('kit.empty')} />}
        </RefreshableScrollView>
      ) : null}
      {!isKnown && failed ? <FailedState onRetry={onRefresh} /> : null}
      {isKnown || failed ? null : <LoadingState />}
    </Screen>
  );
}

/**
 * Short content grows to the full height, which gives the empty state the whole page.
 */
const styles = StyleSheet.create({ page: { flexGrow: 1, gap: 20, padding: 16 } });
