/*
 * Checks that three ways to begin something new ask first when an unsaved workout waits, and that
 * the answer decides whether it stays.
 */
import { phone, pressAlertButton } from '@test/device';
import { eventually, signedInStore } from '@test/store';
import { today } from '@/lib/days';
import { setWorkoutAsCurrent } from '@/store/logging/currentWorkout';
import { demoTemplateIds } from '../../../sandbox/workouts/demoIds';
import { startAdding } from '../calendar/addActions';
import { createTemplate, editTemplate } from '../workouts/templateActions';

test.each([
  ['logging padel', startAdding('log_padelcompetition', today())],
  ['creating a template', createTemplate()],
  ['editing a template', editTemplate(demoTemplateIds.fullBody, () => {})],
])('%s asks before it takes the place of a workout that waits to be finished', async (_what, begin) => {
  const { dispatch, getState } = await signedInStore();
  dispatch(setWorkoutAsCurrent({ title: 'In the park', status: 'performed', date: today() }));
  // The order matters: "No" keeps the workout in the store, so the second round still has one to
  // ask about.
  for (const [answer, isKept] of [
    ['No', true],
    ['Yes', false],
  ] as const) {
    // Awaited only after the button is pressed, because the question has to be answered in
    // between.
    const begun = dispatch(begin);
    await eventually(() => expect(phone.alerts).toMatchObject([{ title: 'Discard your unsaved workout?' }]));
    pressAlertButton(answer);
    await begun;
    expect(getState().training.currentWorkout?.title === 'In the park').toBe(isKept);
  }
});
