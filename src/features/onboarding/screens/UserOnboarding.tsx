import { useEffect, useEffectEvent, useState } from 'react';
import type { ScreenProps } from '@/navigation/types';
import { device } from '@/platform/device';
import { hasPushPermission } from '@/platform/pushPermission';
import { isBusy } from '@/store/busy';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { endOnboarding } from '@/store/signIn/actions';
import { loadUser, userLoading } from '@/store/user/actions';
import { selectUser } from '@/store/user/selectors';
import { OnboardingFlow } from '../components/OnboardingFlow';
import { generateScenes } from '../generateScenes';

/** The pages that a new member goes through before the tabs. */
export function UserOnboarding({ route, navigation }: ScreenProps<'user_onboarding'>) {
  const dispatch = useAppDispatch();
  const fromProfile = route.params?.parentRoute === 'profile';
  const [askForPush, setAskForPush] = useState(false);

  useEffect(() => {
    if (device.os === 'ios') hasPushPermission().then((allowed) => setAskForPush(!allowed));
  }, []);

  // Only some of the ways to sign up load it, and the pages must not save over what it holds.
  const isMissing = useAppSelector((state) => selectUser(state).id === undefined && !isBusy(state, userLoading));
  const onOpen = useEffectEvent(() => isMissing && dispatch(loadUser()));
  useEffect(() => void onOpen(), []);

  const close = () => (fromProfile ? navigation.goBack() : dispatch(endOnboarding()));
  const finish = async () => {
    if (!fromProfile) await dispatch(loadUser());
    close();
  };

  return <OnboardingFlow scenes={generateScenes({ fromProfile, askForPush })} onFinish={finish} onClose={close} />;
}
