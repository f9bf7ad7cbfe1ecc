import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { GoBackButton } from './GoBackButton';
import { Notice } from './Notice';

interface Props {
  /** Whether its code did not arrive, or it threw. */
  cause: 'loading' | 'drawing';
  onRetry: () => void;
}

/** Stands in for a screen that cannot be shown. */
export function FailedScreen({ cause, onRetry }: Props) {
  const texts =
    cause === 'loading'
      ? { title: strings('shell.load_failed_title'), text: strings('shell.load_failed_text') }
      : { title: strings('shell.screen_threw_title'), text: strings('shell.screen_threw_text') };
  return (
    <Notice icon={cause === 'loading' ? 'globe' : 'warning'} {...texts}>
      <GradientButton size="medium" text={strings('retry')} onPress={onRetry} />
      <GoBackButton />
    </Notice>
  );
}
