import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

export const onboarding = area({
  screens: {
    UserOnboarding: notBuilt('UserOnboarding'),
    OnboardingStartScene: notBuilt('OnboardingStartScene'),
    PersonalScene: notBuilt('PersonalScene'),
    GoalsScene: notBuilt('GoalsScene'),
    LevelScene: notBuilt('LevelScene'),
    ConditionsScene: notBuilt('ConditionsScene'),
    LocationScene: notBuilt('LocationScene'),
    EquipmentScene: notBuilt('EquipmentScene'),
    InterestScene: notBuilt('InterestScene'),
    GeneratingScene: notBuilt('GeneratingScene'),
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
});
