import { useEffect } from 'react';
import { getUserLanguage } from '@/config/locale';
import { setLocale } from '@/i18n/strings';
import { onLocaleChange } from '@/platform/locale';
import { reportError } from '@/platform/reports';

/** Texts follow a change of the device's language as they are next drawn. Dates keep theirs until a restart. */
export function useLocalization(): void {
  useEffect(
    () =>
      onLocaleChange(() =>
        setLocale(getUserLanguage()).catch((error) => reportError('Could not change the language', error)),
      ),
    [],
  );
}
