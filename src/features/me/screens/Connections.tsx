/*
 * Lists the services the member can connect and opens the details of the one pressed. The user is
 * loaded again here, while the list itself sits inside `KnownMember`.
 */
import { KnownMember } from '@/features/settings/components/KnownMember';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch } from '@/store/hooks';
import { loadUser } from '@/store/user/actions';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { ConnectionPage } from '../components/ConnectionPage';
import { ConnectionsList } from '../components/ConnectionsList';

export function Connections() {
  const dispatch = useAppDispatch();
  // A service may have been connected on another phone.
  const { onRefresh } = useLoad(() => dispatch(loadUser()));
  // The same reload serves a return from the details, where the connection may have changed.
  useReturn(onRefresh);
  return (
    <ConnectionPage title={strings('home.settings.connections')}>
      <KnownMember>
        <ConnectionsList onOpen={(item) => ReactNavigationActions.connectionDetails({ item })} />
      </KnownMember>
    </ConnectionPage>
  );
}
