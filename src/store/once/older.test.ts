/*
 * Checks that a try which never reached the service is not mistaken for an older record that looks
 * like it. The first test runs one scenario over a table of things to create: one is made in an
 * earlier session, then a similar one is tried three times, with the first two requests lost.
 * everything() reads the services before and after, and the two snapshots are compared. The second
 * test covers a list of which only the first page is looked at.
 */
import { phone, pressAlertButton } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { callApi } from '@/api/callApi';
import { ChallengesService } from '@/api/challenges/ChallengesService';
import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import { GetNotationService } from '@/api/diary/notationServices';
import { GetGroupInfoService } from '@/api/groups/GetGroupInfoService';
import { GetGroupsService } from '@/api/groups/GetGroupsService';
import type { RequestDescriptor } from '@/api/request';
import { GetFriendsFlowService } from '@/api/social/GetFriendsFlowService';
import { GetHubProgramsService, GetHubTemplatesService } from '@/api/workouts/hubServices';
import { GetTemplateService } from '@/api/workouts/templateServices';
import { addDays, type Day, today } from '@/lib/days';
import { demoChallengeIds } from '../../../sandbox/challenges/demoIds';
import { demoEntryIds } from '../../../sandbox/diary/demoIds';
import { demoSocialIds } from '../../../sandbox/social/demoIds';
import { demoTemplateIds } from '../../../sandbox/workouts/demoIds';
import { sendComment as commentOnChallenge } from '../challenges/actions';
import { deleteWorkout } from '../diary/deletes';
import { saveTask, sendComment } from '../diary/entry/actions';
import { saveFeeling_noState, saveInjury_noState, saveRank_noState, saveSteps_noState } from '../diary/entry/notes';
import { postMessageToGroup } from '../groups/feed/actions';
import { createGroup } from '../groups/group/actions';
import { saveImageNotation } from '../logging/saveImages';
import { planTemplate, saveTemplate, saveWorkout } from '../logging/saveWorkouts';
import { saveActivity } from '../logging/torvane/actions';
import { sendMeasurements } from '../me/measurements/actions';
import { logout } from '../signIn/actions';
import { sendCommentAndReloadItem } from '../social/feed/actions';
import type { AppStore } from '../store';
import { sendAnalysis, sendTest } from '../surveys/requests';
import type { Thunk } from '../types';
import { acceptCopyRequest } from '../workouts/copyRequests';
import { saveNewTemplate } from '../workouts/templates';

// Far from the days that a sign-in loads.
const date = addDays(today(), -400);
const { lifters, post, copyRequest } = demoSocialIds;
const run = { type: 'cardio', activity: 'Running', activity_id: 1 } as const;
const walk = { activity_id: 5, comment: '', duration: 600, feeling: 5, engagement: 'low' } as const;
const photos = ['data:image/jpeg;base64,/9j/aaaa', 'data:image/jpeg;base64,/9j/bbbb'];

/** All that a member can have created, as the services hold it. Nothing of it reaches the store. */
async function everything({ dispatch }: AppStore): Promise<string[]> {
  // Throws on an error, so that a failed look does not count as a list without records.
  const ask = async <Body extends { result: unknown }>(request: RequestDescriptor<Body>): Promise<Body['result']> => {
    const { error, payload } = await callApi(dispatch, request);
    if (error) throw payload;
    return payload.result;
  };
  // An entry whose type is not named here would escape the comparison, so a new kind of entry in
  // the table below needs its type added.
  const types = 'workout,image,task,test,injury,measure,steps,feeling,padelrank,torvaneapp_notation';
  // Reading this one day is enough: the first try is for the day after, but it is lost, and the
  // one that arrives has this date.
  const { diarynotations } = await ask(GetActivitiesService.loadForDate(date, types));
  const { templates } = await ask(GetHubTemplatesService.load(0));
  const { items } = await ask(GetGroupInfoService.loadFlow(lifters, null, 'group_post'));
  // Each record becomes a string of all its fields, so an older one that was changed counts as
  // missing, just like one that was deleted. Templates are loaded one by one to compare the
  // workouts themselves and not their rows in the list.
  return [
    ...diarynotations.map(({ data }) => data),
    ...(await Promise.all(templates.map(({ template_id }) => ask(GetTemplateService.workout(template_id ?? 0))))),
    ...items.map(({ object }) => object),
    ...((await ask(GetNotationService.load(demoEntryIds.run, 'workout'))).comments ?? []),
    ...((await ask(GetFriendsFlowService.loadOne(post))).object.comments ?? []),
    ...(await ask(ChallengesService.getChallengeComments(demoChallengeIds.daily))).comments,
    ...(await ask(GetGroupsService.getGroups())).socialgroups,
    ...(await ask(GetHubProgramsService.load(0))).products,
    ...(await ask(GetHubProgramsService.load(10))).products,
  ].map((record) => JSON.stringify(record));
}

/** Each twice: as another phone has made it before, and as it is made here. What tells the two apart is not compared. */
test.each<[string, string, (n: 1 | 2, date: Day) => Thunk<unknown>]>([
  ['a workout', 'v5/workout', (distance, date) => saveWorkout({ ...run, duration: 1800, distance, date })],
  ['a workout without a time', 'v5/workout', (distance, date) => saveWorkout({ ...run, distance, date })],
  ['an activity', 'torvaneapp/notation', (quantity, date) => saveActivity({ ...walk, quantity, date })],
  ['a photo', 'v3/image', (n, date) => saveImageNotation(photos.slice(0, n), '', '', date)],
  ['a task', 'v5/task', (n, date) => saveTask({ date, status: 'performed', title: 'Stretch', comment: `${n}` })],
  [
    'a test',
    'v5/test',
    (n, date) => sendTest({ date, title: 'Push-ups', values: [{ id: 31, value: `${n}` }] } as never),
  ],
  [
    'an injury',
    'v3/injury',
    (n, date) => saveInjury_noState({ type: n > 1 ? 's' : 'i', startDate: date, endDate: date }),
  ],
  ['a measurement', 'v3/measurement', (n, date) => sendMeasurements([{ measure_id: 216 + n, value: 80 }], date)],
  ['steps', 'v3/steps', (_n, date) => saveSteps_noState({ steps: 900, date })],
  ['a feeling', 'v3/feeling', (_n, date) => saveFeeling_noState(null, date, 3)],
  ['a rank', 'v3/padelrank', (_n, date) => saveRank_noState({ rank: 4, date })],
  ['a plan', 'workout/.*/plan', (_n, date) => planTemplate(demoTemplateIds.fullBody, date)],
  ['a template', 'template/workout$', (distance) => saveTemplate({ ...run, distance, template_name: 'Lake' }, [], 0)],
  ['a copy', 'template/workout/', (distance) => saveNewTemplate({ ...run, distance, template_name: 'Lake' })],
  [
    'a received workout',
    'accept',
    (n) => (n > 1 ? acceptCopyRequest(copyRequest, 'Lake') : saveNewTemplate({ ...run, template_name: 'Lake' })),
  ],
  ['a post', '/post$', () => postMessageToGroup(lifters, 'Who is in?', [])],
  ['a post of pictures', '/post$', (n) => postMessageToGroup(lifters, '', photos.slice(0, n))],
  ['a comment', 'comment', () => sendComment(demoEntryIds.run, 'workout', 'Well done')],
  ['a comment in a feed', 'comment', () => sendCommentAndReloadItem(post, 'Well done')],
  ['a comment on a challenge', 'comment', () => commentOnChallenge(demoChallengeIds.daily, 'Well done')],
  ['a group', 'v3/socialgroup$', (n) => createGroup('Rowers', '', n > 1 ? 'open' : 'closed')],
  [
    'an application',
    'application',
    (n, date) => sendAnalysis({ id: 1, values: [] }, { coachProductId: n > 1 ? 2008 : 2028, date, months: 3 }),
  ],
])('%s that never arrived leaves an older one alone, also when its day was corrected', async (_what, path, create) => {
  // The older record is made in a session of its own that ends with a logout, so nothing its store
  // remembers can help the one below.
  const elsewhere = await signedInStore();
  expect(await elsewhere.dispatch(create(1, date))).toBeTruthy();
  await elsewhere.dispatch(logout());
  const store = await signedInStore();
  const before = await everything(store);

  // Without "afterwards" the request is lost before the service acts on it. The two times cover
  // the first two rounds of the loop, and the third gets through.
  await sandbox.rule({ method: 'POST', path, drop: true, times: 2 });
  // The first try has the wrong day, the second corrects it and the third repeats the second. The
  // older record lies on the corrected day, where it could pass for the lost one.
  for (const day of [addDays(date, 1), date, date]) {
    let hasEnded = false;
    // Not awaited at once: an action may stop at an alert until its button is pressed, and the
    // promise would then never settle.
    const trying = store.dispatch(create(2, day)).then(() => {
      hasEnded = true;
    });
    await eventually(() => expect(hasEnded || phone.alerts.length > 0).toBe(true));
    if (phone.alerts.length > 0) pressAlertButton();
    await trying;
  }
  const after = await everything(store);
  // No older record may be gone or altered. The length then shows that three tries added just one:
  // from 20 records there must be 21, where 20 would mean that an older one passed for the new
  // one, and 22 that it was stored twice.
  expect(before.filter((record) => !after.includes(record))).toEqual([]);
  expect(after).toHaveLength(before.length + 1);
});

test('an older template that moves up to the first page of its list does not pass for one that never arrived', async () => {
  const { dispatch } = await signedInStore();
  const create = (template_name: string) => dispatch(saveNewTemplate({ ...run, template_name }));
  // Lake, nine names of one digit and Hill make eleven, created one after the other. With ten
  // newer ones Lake is no longer on the first page, as the next check confirms.
  for (const name of ['Lake', ...'123456789', 'Hill']) await create(name);
  const named = async (name: string) => {
    const { error, payload } = await callApi(dispatch, GetHubTemplatesService.load(0));
    if (error) throw payload;
    return payload.result.templates.filter((template) => template.name === name);
  };
  expect(await named('Lake')).toEqual([]);

  await sandbox.rule({ method: 'POST', path: 'template/workout/', drop: true });
  expect(await create('Lake')).toBe(false);
  // Without Hill only nine are newer, so the older Lake returns to the page. It was not there
  // before the failed try and so looks new, but its id is lower than those the page had then.
  const [hill] = await named('Hill');
  await dispatch(deleteWorkout(hill?.template_id ?? 0));
  const older = await named('Lake');
  expect(older).toHaveLength(1);
  expect(await create('Lake')).toBe(true);
  // Compares the records and not their number: the new Lake pushes the older one off the page
  // again, which leaves one as before, but a different one.
  expect(await named('Lake')).not.toEqual(older);
});
