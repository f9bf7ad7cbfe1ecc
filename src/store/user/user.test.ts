/*
 * Checks against the sandbox what the store keeps of a health profile, and when a start asks for
 * the game.
 */
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { findMember, loadUserProfile } from './actions';
import { USER_LOADED } from './reducer';

test('of the profile only the health profile is kept, without what was never scored', async () => {
  const { dispatch, getState } = await signedInStore();
  const categorys = { exercise: { score: '7', preamble: 'Well done' }, alcohol: { preamble: 'Not answered' } };
  // The score comes as the text '7' and is held as the number 7, and a missing text becomes ''.
  // Alcohol has no score, so it must vanish.
  await sandbox.rule({ path: 'me/profile', body: { result: { user: { id: 1, healthprofile: { categorys } } } } });
  await dispatch(loadUserProfile());
  expect(getState().home.userProfile).toEqual({
    user: { healthprofile: { categorys: { exercise: { score: 7, preamble: 'Well done', text: '' } } } },
  });
});

test('a start turns the game on for a member who does not play yet', async () => {
  const { dispatch, getState } = await signedInStore();
  const { user } = getState().home;
  dispatch(USER_LOADED({ user: { ...user, zezo: { ...user.zezo, gamified: false } } }));
  await dispatch(findMember());
  await dispatch(findMember());
  const asked = (await sandbox.requests('GET .*user/me$')).map(({ query }) => query.enable_gamification);
  // Earlier loads of the user don't count, hence the last two. The first reply brings a member who
  // plays, so the second asks for 'false'.
  expect(asked.slice(-2)).toEqual(['true', 'false']);
});
