import { useState } from 'react';
import { strings } from '@/i18n/strings';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { connectEnding, connectPage } from '../brekkoId';
import { BrekkoIdCard } from './BrekkoIdCard';
import { BrekkoIdPage } from './BrekkoIdPage';

/** One attempt to link: the page, and then how it went. */
export function BrekkoIdConnection({ token, onClose }: { token: string; onClose: (connected: boolean) => void }) {
  const [{ connected, error }, setEnding] = useState({ connected: false, error: '' });
  const close = () => onClose(connected);

  const shouldLoad = (address: string) => {
    const ending = connectEnding(address);
    if (ending) setEnding(ending);
    return !ending;
  };

  const card = connected
    ? { title: strings('brekko_id.web_done_title'), text: strings('brekko_id.web_done_text'), button: strings('ok') }
    : { title: strings('brekko_id.error'), text: error, button: 'Ok' };

  return (
    <Screen background="white">
      <TopBar title={strings('brekko_id.web_title')} backAction={close} />
      {card.text ? (
        <BrekkoIdCard {...card} onPress={close} />
      ) : (
        <BrekkoIdPage uri={connectPage(token)} shouldLoad={shouldLoad} />
      )}
    </Screen>
  );
}
