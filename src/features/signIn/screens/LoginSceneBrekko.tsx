/*
 * Shows the web sign-in page and checks the addresses it is about to open for the end of the
 * sign-in. An ending brings either a code, which goes to the store to log in with, or an error,
 * which replaces the page with a card until it is dismissed. While the store is logging in, a
 * cover is drawn after whichever of the two is shown.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loginWithAuthCode } from '@/store/signIn/signIn';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { TopBar } from '@/ui/bars/TopBar';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { Screen } from '@/ui/layout/Screen';
import { WebPage } from '@/ui/web/WebPage';
import { signInEnding, signInPage } from '../brekkoId';
import { BrekkoIdCard } from '../components/BrekkoIdCard';

const ground = brand.colors.primary;

/** Brekko's members sign in and up on the chain's own web pages. */
export function LoginSceneBrekko({ route }: ScreenProps<'login'>) {
  const dispatch = useAppDispatch();
  // An empty string means no error. Clearing it mounts the web page anew, from its start address.
  const [error, setError] = useState('');
  const isLoggingIn = useAppSelector((state) => state.auth.isLoggingIn);

  const shouldLoad = (address: string) => {
    const ending = signInEnding(address);
    // An address that is no ending is an ordinary step of the pages and may load; an ending is
    // used up here and refused.
    if (!ending) return true;
    if ('error' in ending) setError(ending.error);
    else dispatch(loginWithAuthCode(ending.code, ending.created));
    return false;
  };

  return (
    <Screen background={error ? ground : 'white'} topColor={ground}>
      <FocusAwareStatusBar barStyle="light-content" />
      <View style={{ backgroundColor: ground }}>
        <TopBar transparent title={strings('start.log_in_button')} />
      </View>
      {error ? (
        <BrekkoIdCard title={strings('brekko_id.error')} text={error} button="Ok" onPress={() => setError('')} />
      ) : (
        <WebPage
          label={strings('brekko_id.web_title')}
          uri={signInPage(route.params?.logOut)}
          shouldLoad={shouldLoad}
        />
      )}
      {isLoggingIn ? <BusyCover title={strings('start.log_in_button_loading')} /> : null}
    </Screen>
  );
}
