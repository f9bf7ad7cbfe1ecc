/*
 * Checks, edition by edition, whether a tutorial is offered before and after its closing, and that
 * the closing reaches the phone's storage.
 */
import { phone, playEdition } from '@test/device';

async function offers(edition: string) {
  playEdition(edition);
  // Imported only here, because an import at the top would load the module before the edition is
  // set.
  const { shouldShowTutorial, tutorialShown } = await import('./tutorialFlags');
  const ask = (name: 'social' | 'shop') => new Promise((resolve) => shouldShowTutorial(name, resolve));
  const atFirst = await ask('social');
  tutorialShown('social');
  // Closing "social" must not use up "shop".
  return [atFirst, await ask('social'), await ask('shop')];
}

test('each tutorial is offered until it has been closed', async () => {
  expect(await offers('pelno')).toEqual([true, false, true]);
  expect(phone.storage.get('staticTutorialShownForsocial')).toBe('true');
});

test('an edition without tutorials offers none', async () => {
  expect(await offers('fendra')).toEqual([false, false, false]);
});
