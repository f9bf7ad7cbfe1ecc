import { OnboardingFlow } from '@/features/onboarding/components/OnboardingFlow';
import { generateScenes, type OnboardingSceneEntry } from '@/features/onboarding/generateScenes';

const nothing = () => {};

/** The running edition's onboarding with every optional page, from one page on. */
export function onboardingFrom(page: OnboardingSceneEntry['title']) {
  const scenes = generateScenes({ connections: page === 'connections', askForPush: page === 'push' });
  const rest = scenes.slice(scenes.findIndex(({ title }) => title === page));
  return () => <OnboardingFlow scenes={rest} onFinish={nothing} onClose={nothing} />;
}
