/*
 * Tells that a screen could not be loaded, and leaves the new attempt to the caller through
 * onRetry, beside a button for going back.
 */
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { GoBackButton } from '../components/GoBackButton';
import { Notice } from '../components/Notice';

export function LoadFailedScene({ onRetry }: { onRetry: () => void }) {
  return (
    <Notice icon="globe" title={strings('shell.load_failed_title')} text={strings('shell.load_failed_text')}>
      <GradientButton size="medium" text={strings('retry')} onPress={onRetry} />
      <GoBackButton quiet />
    </Notice>
  );
}
