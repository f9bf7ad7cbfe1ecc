/*
 * Builds the chain's settings menu in four groups: gym and membership, settings, support and
 * logout. Some rows come ready from `useMenuRows` and are used as they are or with parts replaced;
 * the others are written here. The gym's country picks the chain's site for the pages that open on
 * the web.
 */
import Lock from 'lucide-react-native/icons/lock';
import Search from 'lucide-react-native/icons/search';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions as go } from '@/navigation/ReactNavigationActions';
import { selectIsOnlineOnly } from '@/store/gym/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { RowGroup } from '@/ui/lists/RowGroup';
import { confirmLogout, openWebPage } from '../actions';
import { chainLink } from '../chainLinks';
import { useMenuRows } from '../menuRows';

export function ChainSettings({ gymCountry }: { gymCountry: string }) {
  const dispatch = useAppDispatch();
  // For an online-only member the gym's row becomes `false` in the list, so `RowGroup` has to
  // accept that in place of a row.
  const isOnlineOnly = useAppSelector(selectIsOnlineOnly);
  // Where `help` and `logout` are spread below, the new title or action must come after the
  // spread, or the row's own would win.
  const { connections, help, logout } = useMenuRows();
  // This text and the next name both the row and the web page it opens.
  const findGym = strings('home.settings.findGym');
  const faq = strings('home.settings.faq');
  // The country chooses both site and path: `AT` shares the site of `DE` and opens `about/imprint`
  // there.
  const openFaq = () => openWebPage(faq, chainLink('memberService', gymCountry));

  // The logout row passes its own title on, which makes that the alert's title and the question
  // its message.
  return (
    <>
      <RowGroup
        title={strings('home.settings.gym&membership')}
        rows={[
          {
            title: strings('home.settings.membership'),
            icon: 'membership',
            onPress: () => go.my_pages({ screen: 'fendramymembership' }),
          },
          !isOnlineOnly && {
            title: strings('home.settings.myGym'),
            icon: 'tabbar_gym',
            onPress: () => go.my_pages({ screen: 'fendramygym' }),
          },
          { title: findGym, icon: Search, onPress: () => openWebPage(findGym, chainLink('findGym', gymCountry)) },
        ]}
      />
      <RowGroup
        title={strings('home.settings.title')}
        rows={[
          connections,
          { title: strings('home.settings.unitSettings'), icon: 'account_length', onPress: () => go.unitSettings() },
          { title: strings('home.settings.privacy_'), icon: Lock, onPress: () => go.privacySettings() },
        ]}
      />
      <RowGroup
        title={strings('home.settings.support')}
        rows={[{ ...help, title: faq, onPress: isWL(FENDRA) ? openFaq : help.onPress }]}
      />
      <RowGroup rows={[{ ...logout, onPress: () => dispatch(confirmLogout(logout.title)) }]} />
    </>
  );
}
