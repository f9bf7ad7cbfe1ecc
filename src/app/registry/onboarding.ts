/*
 * Declares the steps in which a new user gives personal details, goals, level, conditions,
 * location, equipment and interests, together with the screen shown while something is generated.
 * Each step has its own route and none lists a successor, so the order of the steps isn't set by
 * these tables. The start scene alone has a leadsTo entry, and it goes to me.
 */
import { area } from './area';

export const onboarding = area({
  screens: {
    // Its route user_onboarding is also listed by ProfileSettingsScene, so the flow can be opened
    // again from the settings.
    UserOnboarding: () => import('@/features/onboarding/screens/UserOnboarding').then((m) => m.UserOnboarding),
    // No route points to this screen, so a stack has to name the screen itself. Its leadsTo entry
    // still applies, because that table is keyed by screen and not by route.
    OnboardingStartScene: () =>
      import('@/features/onboarding/screens/OnboardingStartScene').then((m) => m.OnboardingStartScene),
    PersonalScene: () => import('@/features/onboarding/screens/PersonalScene').then((m) => m.PersonalScene),
    GoalsScene: () => import('@/features/onboarding/screens/GoalsScene').then((m) => m.GoalsScene),
    LevelScene: () => import('@/features/onboarding/screens/LevelScene').then((m) => m.LevelScene),
    ConditionsScene: () => import('@/features/onboarding/screens/ConditionsScene').then((m) => m.ConditionsScene),
    LocationScene: () => import('@/features/onboarding/screens/LocationScene').then((m) => m.LocationScene),
    EquipmentScene: () => import('@/features/onboarding/screens/EquipmentScene').then((m) => m.EquipmentScene),
    // The route is interests, in the plural, unlike the screen name.
    InterestScene: () => import('@/features/onboarding/screens/InterestScene').then((m) => m.InterestScene),
    GeneratingScene: () => import('@/features/onboarding/screens/GeneratingScene').then((m) => m.GeneratingScene),
  },
  routes: {
    user_onboarding: 'UserOnboarding',
    personal: 'PersonalScene',
    goals: 'GoalsScene',
    level: 'LevelScene',
    conditions: 'ConditionsScene',
    location: 'LocationScene',
    equipment: 'EquipmentScene',
    interests: 'InterestScene',
    generating: 'GeneratingScene',
  },
  leadsTo: {
    OnboardingStartScene: ['me'],
  },
});
