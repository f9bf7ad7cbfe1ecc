/*
 * Opens a company challenge and switches between two of its tabs, counting the requests that each
 * visit makes.
 */
import { mountApp } from '@test/app';
import { sandbox } from '@test/sandbox';
import { eventually } from '@test/store';

test("a challenge's leaderboard and comments are asked for again when their tab is opened again", async () => {
  const { actions } = await mountApp('pelno', { entry: 'challenge-company' });
  // The count is of the requests made so far, so 2 means that the second visit asked again and did
  // not reuse the first answer.
  const isLoaded = (part: string, times: number) =>
    eventually(async () => expect(await sandbox.requests(`v6/challenge/\\d+/${part}$`)).toHaveLength(times));
  await isLoaded('team', 1);

  actions.jump('Leaderboard');
  await isLoaded('section', 1);
  actions.jump('Comments');
  await isLoaded('comment', 1);
  actions.jump('Leaderboard');
  await isLoaded('section', 2);
  actions.jump('Comments');
  await isLoaded('comment', 2);
});
