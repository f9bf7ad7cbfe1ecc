import type { EffortKey, EffortOption, FiltrationSetup } from '@/api/onboarding/records';
import type { UserInput } from '@/store/onboarding/reducer';
import type { RootState } from '@/store/types';

/** The length of the questionnaire when it includes the personal data. */
export const LONG_RUN = 7;

export const selectOnboarding = (state: RootState) => state.onboarding;

/** A screen's step, given the one that it has in the short run. */
export const stepIn = (totalSteps: number, shortStep: number) => (totalSteps === LONG_RUN ? shortStep + 1 : shortStep);

export const defaultEffort: Record<EffortKey, EffortOption> = {
  levels: { id: 'medium', text: 'Medium', value: 1 },
  frequencies: { id: 'frequency_2', text: '3-4', value: 1 },
  durations: { id: 'duration_2', text: 'Up to 30 minutes', value: 1 },
};

export function setupOf({ objectives = [], effort, interests = [], locations = [] }: UserInput): FiltrationSetup {
  const { levels, frequencies, durations } = { ...defaultEffort, ...effort };
  return {
    objectives: objectives.map(({ id }) => id),
    level: levels.id,
    frequency: frequencies.id,
    duration: durations.id,
    interests: interests.map(({ id }) => id),
    locations,
  };
}
