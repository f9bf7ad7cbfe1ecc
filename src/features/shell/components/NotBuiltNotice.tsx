import { strings } from '@/i18n/strings';
import { GoBackButton } from './GoBackButton';
import { Notice } from './Notice';

/** A whole page that says that what was asked for is not here yet, and offers the way back. */
export function NotBuiltNotice() {
  return (
    <Notice icon="wait" title={strings('shell.not_built_title')} text={strings('shell.not_built_text')}>
      <GoBackButton />
    </Notice>
  );
}
