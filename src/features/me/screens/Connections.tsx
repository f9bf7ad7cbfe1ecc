import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { ConnectionPage } from '../components/ConnectionPage';
import { ConnectionsList } from '../components/ConnectionsList';

export function Connections({ navigation }: ScreenProps<'connections'>) {
  return (
    <ConnectionPage title={strings('home.settings.connections')}>
      <ConnectionsList onOpen={(item) => navigation.navigate('connectionDetails', { item })} />
    </ConnectionPage>
  );
}
