import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';

/** What the member's picture in a tab's header opens. Fendra has every tab in its bar, and the chain's page in place of a menu. */
export const openProfile = () =>
  isWL(FENDRA) ? ReactNavigationActions.navbar({ screen: 'my_pages' }) : ReactNavigationActions.profileScene();
