/*
 * Lists the tour rows for onboarding and the questionnaire. A row opens the flow by its route, a
 * single onboarding page through `from`, or a screen of the questionnaire. Questionnaire rows past
 * the first screen run `params` beforehand, which fills the store with the data those screens need
 * instead of passing it through the route.
 */
import type { OnboardingSceneEntry } from '@/features/onboarding/generateScenes';
import type { TourRow, TourStore } from '../types';

/**
 * Spread after `name` and `edition` in six rows, so neither key may be added here: it would
 * replace the row's own.
 */
const flow = { who: 'onboarding', route: 'user_onboarding', shows: 'Next' } as const;

/**
 * Wraps a page title in a loader, so nothing is imported until the row's `component` is called;
 * `onboardingFrom` then makes the component for that title.
 */
const from = (page: OnboardingSceneEntry['title']) => async () =>
  (await import('../pages/OnboardingPages')).onboardingFrom(page);

/** What the questionnaire's first screen has loaded by the time that a question opens. */
async function params({ dispatch }: TourStore) {
  const { getFiltrations } = await import('@/store/onboarding/actions');
  const { getWeight } = await import('@/store/me/measurements/actions');
  // The two loads do not depend on each other and run together. If either rejects, `params`
  // rejects as well.
  await Promise.all([dispatch(getFiltrations()), dispatch(getWeight())]);
  // The results stay in the store; undefined keeps the array from `Promise.all` out of the route's
  // params.
  return undefined;
}

/**
 * Shared by the eight rows that skip the questionnaire's first screen. The 'questionnaire' row
 * leaves it out, because it opens that first screen, which does this loading itself.
 */
const question = { edition: 'pelno', in: 'onboarding', params } as const;

export const onboarding: TourRow[] = [
  { name: 'onboarding', edition: 'pelno', ...flow },
  { name: 'onboarding-brekko', edition: 'brekko', ...flow },
  { name: 'onboarding-telmark', edition: 'telmark', ...flow },
  { name: 'onboarding-sorvik', edition: 'sorvik', ...flow },
  { name: 'onboarding-kovanta', edition: 'kovanta', ...flow },
  { name: 'onboarding-fendra', edition: 'fendra', ...flow },
  { name: 'onboarding-code', edition: 'pelno', who: 'new', component: from('code'), shows: 'Do you have a code?' },
  { name: 'onboarding-about', edition: 'pelno', who: 'new', component: from('about'), shows: 'Birthday' },
  { name: 'onboarding-about-brekko', edition: 'brekko', who: 'new', component: from('about'), shows: 'Birthday' },
  { name: 'onboarding-about-fendra', edition: 'fendra', who: 'new', component: from('about'), shows: 'Birthday' },
  { name: 'onboarding-about-torvane', edition: 'torvane', who: 'new', component: from('about'), shows: 'Sweden' },
  { name: 'onboarding-personal', edition: 'marvo', who: 'new', component: from('personal'), shows: 'Add image' },
  { name: 'onboarding-personal-brekko', edition: 'brekko', component: from('personal'), shows: 'Add image' },
  { name: 'onboarding-push', edition: 'pelno', component: from('push'), shows: 'Allow notifications' },
  { name: 'onboarding-gym-login', edition: 'sorvik', who: 'new', component: from('locations'), shows: 'Skip this' },
  { name: 'onboarding-connections', edition: 'pelno', component: from('connections'), shows: 'Next' },
  { name: 'onboarding-summary', edition: 'fendra', component: from('summary'), shows: 'Save' },
  { name: 'onboarding-done', edition: 'zenvik', component: from('done'), shows: 'All done!' },
  {
    name: 'training-profile',
    edition: 'fendra',
    route: 'user_onboarding',
    in: 'myPages',
    params: { parentRoute: 'profile' },
    shows: 'Next',
  },
  { name: 'questionnaire', edition: 'pelno', route: 'start', in: 'onboarding', shows: 'Welcome!' },
  { name: 'questionnaire-personal', ...question, route: 'personal', shows: 'Tell us a bit about yourself.' },
  { name: 'questionnaire-goals', ...question, route: 'goals', shows: 'What are your goals?' },
  { name: 'questionnaire-level', ...question, route: 'level', shows: 'How is your exercise level today?' },
  { name: 'questionnaire-conditions', ...question, route: 'conditions', shows: 'How long can a workout be?' },
  { name: 'questionnaire-location', ...question, route: 'location', shows: 'Where do you like to exercise?' },
  { name: 'questionnaire-equipment', ...question, route: 'equipment', shows: 'Your selected equipment' },
  { name: 'questionnaire-interests', ...question, route: 'interests', shows: 'Your selected interests' },
  { name: 'questionnaire-generating', ...question, route: 'generating', shows: 'Setting up the store' },
];
