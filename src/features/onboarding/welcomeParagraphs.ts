import { strings } from '@/i18n/strings';

/** An edition leaves a paragraph out by emptying its text. */
export const welcomeParagraphs = (): string[] =>
  [strings('onboarding.first'), strings('onboarding.middle'), strings('onboarding.second')].filter(Boolean);
