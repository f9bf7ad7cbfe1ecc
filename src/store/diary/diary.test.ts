/*
 * Runs the diary's actions on a signed-in store against the sandbox, and checks what they leave in
 * the state and what they have sent. Rules make chosen requests fail, wait or lose their answer,
 * and `sandbox.requests` tells which ones arrived. Several tests are races, in which the state
 * changes while an older answer is still on its way. Many actions start a reload without waiting
 * for it, so its effect is checked with `eventually`.
 */
import { phone } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { callApi } from '@/api/callApi';
import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import type { NotationRecord, TaskData } from '@/api/diary/records';
import { strings } from '@/i18n/strings';
import { today } from '@/lib/days';
import { demoEntryIds } from '../../../sandbox/diary/demoIds';
import { updateCalendar } from '../calendar/calendar';
import { CALENDAR_NOTATIONS_LOADED } from '../calendar/reducer';
import { loadStreamActivities } from '../social/feed/actions';
import { deletePlannedTest, deletePlannedWorkout, deleteWorkout } from './deletes';
import { deleteComment, deleteNotation, getNotation, getTask_nostate, saveTask, sendComment } from './entry/actions';
import { completeTask } from './entry/completeTask';
import { saveSteps_noState } from './entry/notes';
import { notationKey } from './entry/reducer';
import {
  clearActivities,
  loadActivities,
  loadLatestActivities,
  loadPlannedActivities,
  loadRecentActivities,
  loadUpcomingActivities,
} from './lists';
import { sendBoostAndReloadLatestActivities, sendCommentAndReloadLatestActivities } from './reactions';
import { updateNotations } from './updateNotations';

/**
 * A scheduled entry has no id and gives undefined here.
 */
const idsOf = (list: NotationRecord[]) => list.map(({ data }) => data.id);

test('a page is appended once, and only when it is due', async () => {
  const { dispatch, getState } = await signedInStore();
  const page = (offset: number) => dispatch(loadActivities({ offset, limit: 10 }));
  await page(0);
  await page(0);
  // Two calls for the same page at once, after two in a row for the first. Four calls ask for two
  // pages, so 20 entries are right, where appending each answer would make 40.
  await Promise.all([page(10), page(10)]);
  expect(getState().home).toMatchObject({ activities: { length: 20 }, activitiesNextOffset: 20 });

  // The list is cleared while this page is on its way. The caller still gets its ten items, but
  // they must not land in the emptied list.
  const late = page(20);
  dispatch(clearActivities());
  expect((await late).items).toHaveLength(10);
  expect(getState().home.activities).toEqual([]);
});

test('a deleted entry leaves the lists, and the next page skips nothing', async () => {
  const { dispatch, getState } = await signedInStore();
  await Promise.all([dispatch(loadActivities({ limit: 10 })), dispatch(loadLatestActivities())]);
  await dispatch(deleteWorkout(demoEntryIds.run));
  expect(idsOf(getState().home.latestActivities)).not.toContain(demoEntryIds.run);

  // Ten entries less the deleted one leave nine, so the next page has to start at 9. Ten more make
  // 19, the number that is loaded in one go below to compare. Starting at 10 would skip an entry.
  await dispatch(loadActivities({ offset: getState().home.activitiesNextOffset ?? 0, limit: 10 }));
  const paged = idsOf(getState().home.activities);
  expect(paged).toEqual(idsOf((await dispatch(loadActivities({ limit: 19 }))).items));
});

test('a deleted entry leaves its day, its marks and the feed, also when neither can be reloaded', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(updateCalendar());
  await dispatch(loadStreamActivities());
  // Tells whether the run is in today's calendar and whether it is in the feed, in that order.
  const held = () => {
    const { training, social } = getState();
    const inFeed = social.streamitems.filter(
      ({ type, object }) => type === 'workout' && object.id === demoEntryIds.run,
    );
    return [idsOf(training.calendarNotations[today()] ?? []).includes(demoEntryIds.run), inFeed.length > 0];
  };
  expect(held()).toEqual([true, true]);
  // Cuts the day down to the run alone, so that deleting it leaves the day empty and its
  // "performed" mark has to go too.
  const run = getState().training.calendarNotations[today()]?.filter(({ data }) => data.id === demoEntryIds.run) ?? [];
  dispatch(CALENDAR_NOTATIONS_LOADED({ date: today(), calendarNotations: run }));
  // From here on each load fails, so only the deletion itself can take the entry away. The rule is
  // limited to GET to let the deletion through.
  await sandbox.rule({ method: 'GET', path: '.*', status: 500, times: 1000 });
  await dispatch(deleteWorkout(demoEntryIds.run));
  expect(held()).toEqual([false, false]);
  expect(getState().training.diary[today()]?.performed).toBeUndefined();
});

test('a plan that is skipped while the upcoming ones load does not come back', async () => {
  const { dispatch, getState } = await signedInStore();
  // Keeps the answer from before the deletion, which still holds the plan. It is played back below
  // as the late one.
  const before = await callApi(dispatch, GetActivitiesService.load({ planned: true, fromDate: today() }));
  await dispatch(loadUpcomingActivities());
  const id = getState().home.upcomingActivities.find(({ type }) => type === 'workout')?.data.id ?? 0;
  await sandbox.rule({ path: 'diarynotation$', delayMs: 300, body: before.payload });
  const late = dispatch(loadUpcomingActivities());
  // A status of null means that the request has arrived but is not answered yet. Only then is the
  // plan deleted, so the old answer surely comes after the deletion.
  await eventually(async () => expect((await sandbox.requests('diarynotation$')).at(-1)?.status).toBeNull());
  await dispatch(deleteWorkout(id));
  await late;
  // The deletion starts reloads of its own. The check waits until nothing is busy, since any of
  // them could bring the plan back.
  await eventually(() => expect(getState().busy).toEqual({}));
  expect(idsOf(getState().home.upcomingActivities)).not.toContain(id);
});

test('the recent activities show what has just been logged', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(loadRecentActivities());
  await dispatch(saveSteps_noState({ steps: 4321, date: today() }));
  // Saving steps changes nothing in the store, so the update has to be asked for separately.
  dispatch(updateNotations());
  await eventually(() => expect(JSON.stringify(getState().home.recentActivities)).toContain('4321'));
});

test('a boost lands on its own card, also when the list has moved meanwhile', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(loadLatestActivities());
  // Looks the card up by its id, wherever it is in the list. It gives a list, so the match at the
  // end also proves that there is just one such card.
  const card = () => getState().home.latestActivities.filter(({ data }) => data.id === demoEntryIds.run);
  await dispatch(sendCommentAndReloadLatestActivities(demoEntryIds.run, 'a & b', 'workout', 0));
  expect(card()[0]?.data.comments?.at(-1)?.comment).toBe('a & b');

  // Logs something between the two reactions, so the list may have moved by the time the boost is
  // sent with the same arguments as before.
  await dispatch(saveSteps_noState({ steps: 1, date: today() }));
  await dispatch(sendBoostAndReloadLatestActivities(demoEntryIds.run, true, 'workout', 0));
  expect(card()).toMatchObject([{ data: { pepped: true } }]);
});

test('scheduled entries are completed and deleted by their place in the program', async () => {
  const { dispatch, getState } = await signedInStore();
  const scheduled = () => getState().home.plannedActivities.filter(({ data }) => !data.id);
  await dispatch(loadPlannedActivities());
  expect(scheduled().map(({ type }) => type)).toEqual(['task', 'workout', 'test']);

  await dispatch(deletePlannedWorkout(801, 2));
  await dispatch(deletePlannedTest(801, 3));
  // With the workout of day 2 and the test of day 3 deleted, the task alone remains.
  const [task, ...others] = scheduled();
  expect(others).toEqual([]);

  const { scheduled_notation_info } = task?.data ?? {};
  const complete = () => dispatch(saveTask({ date: today(), status: 'performed', scheduled_notation_info }));
  // The first save is carried out but its answer is lost, so to the member it has failed. The
  // second try must find the entry that was stored and save to its path, instead of adding
  // another.
  await sandbox.rule({ path: 'v5/task', drop: true, afterwards: true });
  expect(await complete()).toBeUndefined();
  const id = await complete();
  const [first, second] = await sandbox.requests('POST .*v5/task');
  expect([first?.path, second?.path]).toEqual(['/api/v5/task', `/api/v5/task/${id}`]);
  // No title was sent, so the one that shows up here was filled in by the service.
  await eventually(() =>
    expect(getState().notation.notations[notationKey('task', id ?? 0)]?.title).toBe(task?.data.title),
  );
  // The completed task has an id by now, which is why it no longer counts as scheduled.
  await dispatch(loadPlannedActivities());
  expect(scheduled()).toEqual([]);
});

test('a task that is reported keeps what another phone has changed since, and is not sent without a look at that', async () => {
  const { dispatch } = await signedInStore();
  const opened = (await dispatch(getTask_nostate(demoEntryIds.task))) as TaskData;
  // Stands for the other phone: it changes the comment and the date after `opened` was read.
  await dispatch(saveTask({ ...opened, comment: 'Theirs', date: '2026-03-04' }));
  // Passes the comment just as it was opened. `completeTask` takes that as untouched and keeps the
  // stored one, "Theirs".
  const complete = () =>
    dispatch(completeTask(opened, { comment: opened.comment, addedImages: [], deletedImageIds: [] }));
  await sandbox.rule({ method: 'GET', path: 'v6/task', drop: true });
  expect(await complete()).toBe(false);
  // The one save is that of the other phone. Without a look at the stored task, nothing more is
  // sent.
  expect(await sandbox.requests('POST .*v5/task')).toHaveLength(1);
  expect(phone.alerts).toHaveLength(1);
  expect(await complete()).toBe(true);
  expect(await dispatch(getTask_nostate(demoEntryIds.task))).toMatchObject({ comment: 'Theirs', date: '2026-03-04' });
});

test('the answer about an earlier period does not replace a later one', async () => {
  const { dispatch, getState } = await signedInStore();
  await sandbox.rule({ path: 'diarynotation', delayMs: 300 });
  const slow = dispatch(loadRecentActivities({ types: 'steps' }));
  // The weights are asked for only once the request for steps has arrived, so the steps are surely
  // the earlier period.
  await eventually(async () => expect(await sandbox.requests('diarynotation')).toHaveLength(1));
  await Promise.all([slow, dispatch(loadRecentActivities({ types: 'weight' }))]);
  expect(getState().home.recentActivities).toMatchObject(Array(3).fill({ type: 'weight' }));
});

test('an opened entry follows its comments', async () => {
  const { dispatch, getState } = await signedInStore();
  const id = demoEntryIds.image;
  // Reads the entry from the store, where it is missing until the reload after the first comment
  // has brought it.
  const last = () => getState().notation.notations[notationKey('image', id)]?.comments?.at(-1);
  await dispatch(sendComment(id, 'image', 'Thanks!', today()));
  await eventually(() => expect(last()?.comment).toBe('Thanks!'));
  await dispatch(deleteComment(last()?.id ?? 0, id, 'image'));
  // With the new comment deleted, the one that the entry had before is the last again.
  await eventually(() => expect(last()?.comment).toBe('What a view!'));
});

test.each([
  ['measure', demoEntryIds.measure],
  ['torvaneapp/notation', demoEntryIds.torvaneapp_notation],
  // As the cards name it.
  ['torvaneapp_notation', demoEntryIds.torvaneapp_notation],
])('a deleted %s entry is reported as gone', async (kind, id) => {
  const { dispatch } = await signedInStore();
  expect(await dispatch(deleteNotation(kind, { id }))).toBe(true);
  // Null means gone, where any other failure would give undefined. The alert says so too, instead
  // of advising to check the connection.
  expect(await dispatch(getNotation(id, 'measure'))).toBeNull();
  expect(phone.alerts).toMatchObject([{ message: strings('errors.14') }]);
});
