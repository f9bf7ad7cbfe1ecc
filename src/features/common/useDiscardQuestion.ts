import { type NavigationAction, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { AppNavigation, isClosing } from '@/navigation/AppNavigation';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { useSwipeBack } from '@/navigation/useSwipeBack';
import { confirm } from '@/store/dialogs';

/**
 * Asks before what was written is dropped, whatever is about to close the page: its own buttons, the highlighted tab, a
 * link. Nothing is asked while it is being saved, nor when the page closes itself. With `backCloses`, Back is taken at its
 * word, and only the other ways are asked about.
 */
export function useDiscardQuestion(changed: boolean, saving = false, backCloses = false): void {
  const navigation = useNavigation();
  const { key } = useRoute();
  const close = useCloseRoute();
  const isAtRisk = changed && !saving;

  const { run: ask } = useSubmit(async (action: NavigationAction) => {
    if (!(await confirm(strings('home.account.save_question'), '', { no: strings('no') }))) return;
    // Back would close whatever has come on top meanwhile. The action remembers that this page has been asked.
    if (action.type === 'GO_BACK' && !navigation.isFocused()) close();
    else AppNavigation.dispatch(action);
  });
  const leave = useEffectEvent(ask);

  useSwipeBack(isAtRisk ? (backCloses ? 'alone' : 'never') : undefined);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { action } = event.data;
        const isMeant = isClosing(action, key) || (backCloses && action.type === 'GO_BACK');
        if (!isAtRisk || isMeant) return;
        event.preventDefault();
        void leave(action);
      }),
    [navigation, key, isAtRisk, backCloses],
  );
}
