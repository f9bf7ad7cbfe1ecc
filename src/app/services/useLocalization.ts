import { useEffect, useEffectEvent } from 'react';
import { getUserLanguage } from '@/config/locale';
import { setDateLocale } from '@/i18n/dates';
import { setLocale } from '@/i18n/strings';
import { onLocaleChange } from '@/platform/locale';
import { reportError } from '@/platform/reports';

/** Follows a change of the device's language. What is drawn already keeps its texts, so `redraw` must draw it anew. */
export function useLocalization(redraw: () => void): void {
  const onChanged = useEffectEvent(redraw);
  useEffect(
    () =>
      onLocaleChange(() => {
        const language = getUserLanguage();
        Promise.all([setLocale(language), setDateLocale(language)])
          .then(() => onChanged())
          .catch((error) => reportError('Could not change the language', error));
      }),
    [],
  );
}
