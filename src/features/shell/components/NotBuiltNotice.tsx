import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { GoBackButton, useIsTabStart } from './GoBackButton';
import { Notice } from './Notice';

/** A whole page that says that what was asked for is not here yet, and offers the way back, or to the profile. */
export function NotBuiltNotice() {
  const isTabStart = useIsTabStart();
  return (
    <Notice icon="wait" title={strings('shell.not_built_title')} text={strings('shell.not_built_text')}>
      <GoBackButton />
      {isTabStart ? (
        <GradientButton
          size="medium"
          text={strings('home.my_profile')}
          onPress={() => ReactNavigationActions.profileScene()}
        />
      ) : null}
    </Notice>
  );
}
