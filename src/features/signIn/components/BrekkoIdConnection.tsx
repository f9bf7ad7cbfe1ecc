import { useState } from 'react';
import { config } from '@/config/config';
import { strings } from '@/i18n/strings';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadUser } from '@/store/user/actions';
import { selectUser } from '@/store/user/selectors';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { WebPage } from '@/ui/web/WebPage';
import { connectEnding, connectPage } from '../brekkoId';
import { BrekkoIdCard } from './BrekkoIdCard';

interface Props {
  token: string;
  /** Tells whether the page said that the accounts are linked. */
  onClose: (done: boolean) => void;
}

/** One attempt to link: the page, a look at the member's record, and then how it went. */
export function BrekkoIdConnection({ token, onClose }: Props) {
  const dispatch = useAppDispatch();
  const [ending, setEnding] = useState({ connected: false, error: '' });
  const [linked, setLinked] = useState<boolean | 'unknown'>();
  const held = useAppSelector(selectUser);
  const close = () => onClose(ending.connected);

  /** Any page can go to the address that says so. What counts is the service's own record. */
  const look = async () => {
    setLinked(undefined);
    const user = await dispatch(loadUser());
    // Without an answer it is still the record from before.
    setLinked(!!user.preferences.brekko_id || (user === held ? 'unknown' : false));
  };

  const shouldLoad = (address: string) => {
    const reached = connectEnding(address);
    if (reached) setEnding(reached);
    if (reached?.connected) void look();
    return !reached;
  };

  const contents = () => {
    if (linked === 'unknown') return <FailedState onRetry={look} />;
    if (linked) {
      const texts = { title: strings('brekko_id.web_done_title'), text: strings('brekko_id.web_done_text') };
      return <BrekkoIdCard {...texts} button={strings('ok')} onPress={close} />;
    }
    const error = linked === false ? strings('signIn.brekko_id_not_connected', { name: config.appName }) : ending.error;
    if (error) return <BrekkoIdCard title={strings('brekko_id.error')} text={error} button="Ok" onPress={close} />;
    return ending.connected ? (
      <LoadingState />
    ) : (
      <WebPage label={strings('brekko_id.web_title')} uri={connectPage(token)} shouldLoad={shouldLoad} />
    );
  };

  return (
    <Screen background="white">
      <TopBar title={strings('brekko_id.web_title')} backAction={close} />
      {contents()}
    </Screen>
  );
}
