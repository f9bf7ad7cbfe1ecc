import type { LifoScores } from '@/api/surveys/lifo';

/** The beginning of a sentence, and an ending in the manner of each style. */
export type Statement = { text: string } & Record<keyof LifoScores, string>;

/**
 * The statements of one language. The first nine are about good conditions, the others about stress. Each nine has
 * three about what the member is after, three about what they do, and three about how others see them.
 */
export interface Statements {
  title: string;
  statements: Statement[];
}
