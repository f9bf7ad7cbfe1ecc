import { KOVANTA, ZENVIK } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';

const hasQuestions = !isWL(ZENVIK) && !isWL(KOVANTA);

/** An edition leaves a paragraph out by emptying its text. The middle one announces questions. */
export const welcomeParagraphs = (): string[] =>
  [strings('onboarding.first'), hasQuestions ? strings('onboarding.middle') : '', strings('onboarding.second')].filter(
    Boolean,
  );
