import { useEffect, useEffectEvent } from 'react';
import { getUserLanguage } from '@/config/locale';
import { setLocale } from '@/i18n/strings';
import { onLocaleChange } from '@/platform/locale';
import { reportError } from '@/platform/reports';

/**
 * Texts follow a change of the device's language; dates keep theirs until a restart. What is drawn already keeps its
 * texts too, so `redraw` must draw it anew.
 */
export function useLocalization(redraw: () => void): void {
  const onChanged = useEffectEvent(redraw);
  useEffect(
    () =>
      onLocaleChange(() =>
        setLocale(getUserLanguage())
          .then(() => onChanged())
          .catch((error) => reportError('Could not change the language', error)),
      ),
    [],
  );
}
