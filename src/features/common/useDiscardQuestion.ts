import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { strings } from '@/i18n/strings';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { confirm } from '@/store/dialogs';

/** Asks before what was written is dropped. Closing after a save is another action than going back, and passes. */
export function useDiscardQuestion(changed: boolean): void {
  const navigation = useNavigation();
  const close = useCloseRoute();
  const leave = useEffectEvent(async () => {
    if (await confirm(strings('home.account.save_question'), '', { no: strings('no') })) close();
  });
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: !changed });
    return navigation.addListener('beforeRemove', (event) => {
      if (!changed || event.data.action.type !== 'GO_BACK') return;
      event.preventDefault();
      void leave();
    });
  }, [navigation, changed]);
}
