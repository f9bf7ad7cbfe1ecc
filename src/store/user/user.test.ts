import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { loadUserProfile } from './actions';

test('of the profile only the health profile is kept, without what was never scored', async () => {
  const { dispatch, getState } = await signedInStore();
  const categorys = { exercise: { score: '7', preamble: 'Well done' }, alcohol: { preamble: 'Not answered' } };
  await sandbox.rule({ path: 'me/profile', body: { result: { user: { id: 1, healthprofile: { categorys } } } } });
  await dispatch(loadUserProfile());
  expect(getState().home.userProfile).toEqual({
    user: { healthprofile: { categorys: { exercise: { score: 7, preamble: 'Well done', text: '' } } } },
  });
});
