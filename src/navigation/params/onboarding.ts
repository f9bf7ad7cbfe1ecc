/*
 * Types the onboarding screens; only `user_onboarding` takes anything, and its `parentRoute` can
 * only be 'profile'.
 */
import { route } from '../route';

export const onboardingRoutes = {
  user_onboarding: route<{ parentRoute?: 'profile' } | undefined>(),
  personal: route(),
  goals: route(),
  level: route(),
  conditions: route(),
  location: route(),
  equipment: route(),
  interests: route(),
  generating: route(),
};
