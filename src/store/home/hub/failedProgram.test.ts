/*
 * Checks in the mounted app which screen a failed program load closes. The first load fails after
 * another screen has opened, which must stay; the second is asked from that screen, which must
 * close.
 */
import { mountApp } from '@test/app';
import { sandbox } from '@test/sandbox';
import { eventually } from '@test/store';
import { loadActiveCoachProduct } from './actions';

test('a program that fails to load closes the screen that asked, but never one that has opened since', async () => {
  const { store, actions, path } = await mountApp('pelno', { entry: 'media-attachments' });
  await eventually(() => expect(path()).not.toMatch(/^(tabs|$)/));
  const asking = path();
  // Covers both loads, and the delay leaves time to open the video before the first one fails.
  await sandbox.rule({ path: 'coachproduct', status: 500, delayMs: 300, times: 2 });

  const load = store.dispatch(loadActiveCoachProduct(1));
  actions.fullscreenVideo({ video: {} });
  await load;
  expect(path()).toBe('fullscreenVideo');

  await store.dispatch(loadActiveCoachProduct(1));
  await eventually(() => expect(path()).toBe(asking));
}, 60_000);
