/*
 * Runs the onboarding pages for a member and decides how they end. It puts together the scenes
 * from the route and the push permission, then hands OnboardingFlow a way to finish and a way to
 * close. Opened from the profile, it goes back there; otherwise it ends onboarding in the store.
 */
import { useEffect, useState } from 'react';
import type { ScreenProps } from '@/navigation/types';
import { device } from '@/platform/device';
import { hasPushPermission } from '@/platform/pushPermission';
import { useAppDispatch } from '@/store/hooks';
import { endOnboarding } from '@/store/signIn/actions';
import { loadUser } from '@/store/user/actions';
import { OnboardingFlow } from '../components/OnboardingFlow';
import { generateScenes } from '../generateScenes';

/** The pages that a new member goes through before the tabs. */
export function UserOnboarding({ route, navigation }: ScreenProps<'user_onboarding'>) {
  const dispatch = useAppDispatch();
  const fromProfile = route.params?.parentRoute === 'profile';
  const [askForPush, setAskForPush] = useState(false);

  useEffect(() => {
    // Off iOS the flag stays false, and on iOS it does so until the permission is known.
    if (device.os === 'ios') hasPushPermission().then((allowed) => setAskForPush(!allowed));
  }, []);

  const close = () => (fromProfile ? navigation.goBack() : dispatch(endOnboarding()));
  const finish = async () => {
    // The reload is awaited before closing, so onboarding ends after it has run.
    if (!fromProfile) await dispatch(loadUser());
    close();
  };

  return <OnboardingFlow scenes={generateScenes({ fromProfile, askForPush })} onFinish={finish} onClose={close} />;
}
