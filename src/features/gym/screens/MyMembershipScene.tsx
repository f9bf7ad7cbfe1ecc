import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { textOf } from '@/lib/text';
import { loadFendraUser } from '@/store/gym/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { RowGroup } from '@/ui/lists/RowGroup';
import { useLoad } from '@/ui/lists/useLoad';

/** What the member has bought of the chain, and their number there. */
export function MyMembershipScene() {
  const dispatch = useAppDispatch();
  const { id, subscriptions } = useAppSelector((state) => state.fendraPersistent.fendraUser);
  const { failed, onRefresh } = useLoad(() => dispatch(loadFendraUser()));
  const products = [subscriptions?.subscription].flat().flatMap((one) => textOf(one?.product?.name) || []);

  return (
    <Screen>
      <TopBar title={strings('my_membership')} />
      {id ? (
        <RefreshableScrollView tabIndex={0} onRefresh={onRefresh} contentContainerStyle={styles.page}>
          {products.length > 0 ? (
            <RowGroup
              title={strings('home.settings.membership')}
              rows={products.map((title) => ({ title, icon: 'membership' }))}
            />
          ) : null}
          <RowGroup title={strings('home.settings.membershipId')} rows={[{ title: id }]} />
        </RefreshableScrollView>
      ) : null}
      {!id && failed ? <FailedState onRetry={onRefresh} /> : null}
      {id || failed ? null : <LoadingState />}
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { gap: 20, padding: 16 } });
