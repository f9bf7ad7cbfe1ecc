/*
 * Updates one challenge's result in the running app and watches the list of completed challenges
 * grow.
 */
import { mountApp } from '@test/app';
import { eventually } from '@test/store';
import { demoChallengeIds } from '../../../../sandbox/challenges/demoIds';

test('a goal that is achieved moves to the completed challenges', async () => {
  const { actions, store } = await mountApp('pelno', { entry: 'challenges' });
  const { updateChallengeResult } = await import('@/store/challenges/actions');
  const completed = () => store.getState().challenges.lists.completed?.rows;
  // The list must be loaded before anything is changed; otherwise the sixth row could come from a
  // late first load and not from the move.
  await eventually(() => expect(completed()).toHaveLength(5));

  actions.challengeDetails({ challengeId: demoChallengeIds.swim });
  await store.dispatch(updateChallengeResult(demoChallengeIds.swim));
  actions.pop();
  // Opens the completed tab, where the new row is due.
  actions.challenges({ screen: 'ChallengesCompletedView' });
  await eventually(() => expect(completed()).toHaveLength(6));
});
