/*
 * Shows the gym chain's profile page, with the member's information, a code field, a quick
 * connection and the chain's settings. The country from useGymCountry runs through the whole page:
 * it picks the terms and privacy links and is passed to the profile and settings parts. It is "SE"
 * until the gyms are known, so these may change once they arrive.
 */
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { loadFendraUser } from '@/store/gym/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { chainLink } from '../chainLinks';
import { ChainHero } from '../components/ChainHero';
import { ChainSettings } from '../components/ChainSettings';
import { CodeField } from '../components/CodeField';
import { MenuPage } from '../components/MenuPage';
import { ProfileInfo } from '../components/ProfileInfo';
import { QuickConnect } from '../components/QuickConnect';
import { useGymCountry } from '../useGymCountry';

/** The gym chain's profile and settings page. */
export function ProfileSettingsScene({ navigation }: ScreenProps<'profile_settings'>) {
  const dispatch = useAppDispatch();
  const memberId = useAppSelector((state) => state.fendraPersistent.fendraUser.id);
  const { gymCountry, loading } = useGymCountry();

  // As a rule the chain's record is held by now. If it is not, half of the page would be empty.
  useEffect(() => {
    // When the record arrives, memberId changes and the effect runs again without a request. After
    // a failed load the id stays the same, so nothing is retried until the screen is mounted anew.
    if (!memberId) void dispatch(loadFendraUser());
  }, [dispatch, memberId]);

  return (
    <>
      <MenuPage
        showVersion
        hero={<ChainHero onClose={() => navigation.goBack()} />}
        termsUrl={chainLink('terms', gymCountry)}
        privacyUrl={chainLink('privacy', gymCountry)}
      >
        <ProfileInfo gymCountry={gymCountry} />
        <CodeField title={strings('home.settings.promoCode')} />
        <QuickConnect id={memberId} />
        <ChainSettings gymCountry={gymCountry} />
      </MenuPage>
      {loading ? (
        <ActivityIndicator
          aria-label={strings('kit.loading')}
          size="large"
          color={brand.colors.primary}
          style={styles.busy}
        />
      ) : null}
    </>
  );
}

/**
 * The spinner lies over the page while the gyms load for the first time; pointerEvents "none" lets
 * touches through to what is beneath it.
 */
const styles = StyleSheet.create({
  busy: { position: 'absolute', bottom: 32, alignSelf: 'center', pointerEvents: 'none' },
});
