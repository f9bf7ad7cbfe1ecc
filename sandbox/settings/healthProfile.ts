import type { HealthProfile } from '@/api/user/records';

/** How the demo member's latest lifestyle test came out. */
export const demoHealthProfile: HealthProfile = {
  categorys: {
    exercise: { score: 9, preamble: 'You move a lot.', text: 'Keep mixing strength and endurance.' },
    diet: { score: 7, preamble: 'Mostly regular meals.', text: 'One more helping of greens a day would do it.' },
    body: { score: 8, preamble: 'Your body is in good shape.', text: 'Ten minutes of mobility keeps it so.' },
    mental: { score: 6, preamble: 'Some weeks are stressful.', text: 'Guard your sleep when work piles up.' },
    alcohol: { score: 8, preamble: 'You drink little.', text: 'Nothing to change here.' },
    tobacco: { score: 10, preamble: 'You use no tobacco.', text: 'The best thing you can do for your health.' },
  },
};
