/*
 * Tells that the requested page is not built yet, with going back as the sole action.
 */
import { strings } from '@/i18n/strings';
import { GoBackButton } from '../components/GoBackButton';
import { Notice } from '../components/Notice';

export function NotBuiltScene() {
  return (
    <Notice icon="wait" title={strings('shell.not_built_title')} text={strings('shell.not_built_text')}>
      <GoBackButton />
    </Notice>
  );
}
