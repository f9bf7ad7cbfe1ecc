import { ZENVIK } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';

/** An edition leaves a paragraph out by emptying its text. The middle one announces questions, and Zenvik has none. */
export const welcomeParagraphs = (): string[] =>
  [strings('onboarding.first'), isWL(ZENVIK) ? '' : strings('onboarding.middle'), strings('onboarding.second')].filter(
    Boolean,
  );
