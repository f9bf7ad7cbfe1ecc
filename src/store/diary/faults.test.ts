/*
 * Lists the store's diary, calendar, logging and onboarding thunks with the path of the request
 * that is to fail, and hands the table to `testFaults`. Four helpers build the cases and differ in
 * what they set up beforehand: `load` runs the action once, `save` puts a draft and two lists in
 * the store, `send` is a `save` marked `readsNothing`, and `read` sets up nothing. Each helper
 * spreads `more` last, so a single case can replace the setup or add what it expects. The cases
 * share one day, one draft and the demo ids.
 */
import { type FaultCase, testFaults } from '@test/faultTable';
import { today } from '@/lib/days';
import { demoEntryIds as ids } from '../../../sandbox/diary/demoIds';
import * as calendar from '../calendar/calendar';
import { loadCoachProductNotations } from '../coaching/coachProductNotations';
import * as catalogues from '../logging/catalogues';
import { setWorkoutAsCurrent } from '../logging/currentWorkout';
import { saveActivity } from '../logging/saveActivity';
import { saveImageNotation, updateImageNotation } from '../logging/saveImages';
import * as workouts from '../logging/saveWorkouts';
import * as onboarding from '../onboarding/actions';
import * as deletes from './deletes';
import * as notation from './entry/actions';
import * as notes from './entry/notes';
import * as lists from './lists';
import * as reactions from './reactions';

/**
 * Taken from `FaultCase`, so the helpers follow that type when it changes. An action is a function
 * that returns something to dispatch, not the thunk itself.
 */
type Action = FaultCase['action'];
/**
 * Every field may be overridden, `prepare` included, because the helpers spread this after their
 * own fields.
 */
type More = Partial<FaultCase>;

/**
 * Read once when the module loads, so the draft and all the calls that are given a date name the
 * same day.
 */
const date = today();
/**
 * The same object is put in the store by `save` and passed to `saveWorkout`, `planWorkout` and
 * `saveTemplate`, so the stored draft and the saved one agree.
 */
const draft = { activity: 'Running', date };
/**
 * The home lists, the coach program's entries and the calendar's entries for a day are all
 * requested under this path.
 */
const LIST = 'diarynotation';

/** A loader runs once unharmed, so that there is something to lose. */
const load = (path: string, action: Action, more?: More): FaultCase => ({
  path,
  action,
  // Calls the creator without arguments. An action that needs some, such as
  // `loadCoachProductNotations(801)`, is therefore wrapped in an arrow function in the table,
  // while `lists.loadTests` can be passed as it is.
  prepare: ({ dispatch }) => dispatch(action()),
  ...more,
});

/** A save starts with a draft and filled lists. */
const save = (path: string, action: Action, more?: More): FaultCase => ({
  path,
  action,
  // The draft and the lists give a failing save something that it could wrongly clear or change.
  prepare: ({ dispatch }) => {
    dispatch(setWorkoutAsCurrent(draft));
    // Returns the joint promise, so that whoever awaits the setup goes on only once both lists
    // have answered.
    return Promise.all([dispatch(lists.loadLatestActivities()), dispatch(lists.loadPlannedActivities())]);
  },
  ...more,
});

/**
 * `readsNothing` comes before `more`, so a case could still switch it off. It suits requests whose
 * answer the action does not use.
 */
const send = (path: string, action: Action, more?: More) => save(path, action, { readsNothing: true, ...more });
/**
 * Has no `prepare` unless `more` brings one. It serves the actions that hand their result to the
 * caller, for which the store needs no earlier content.
 */
const read = (path: string, action: Action, more?: More): FaultCase => ({ path, action, ...more });

/**
 * Passed as `more` to `load`, this replaces the unharmed first run: the four calendar cases start
 * from an updated calendar instead of from their own earlier result.
 */
const withStrip: More = { prepare: ({ dispatch }) => dispatch(calendar.updateCalendar()) };
/**
 * This constant and the next exist for the shorthand `{ offersRetry }` in the table.
 */
const offersRetry = true;
const readsNothing = true;

// Keys name the cases and must be unique, hence the longer key for the second `deleteNotation`.
// Extra fields mark departures from the usual outcome: `loadActivities` returns the held list
// after a failure, and a failed `loadUpcomingActivities` sets its next offset back to 0, which
// `changes` declares.
testFaults({
  loadLatestActivities: load(LIST, lists.loadLatestActivities),
  loadActivities: load(LIST, lists.loadActivities, { returnsHeld: true }),
  loadPlannedActivities: load(LIST, lists.loadPlannedActivities),
  loadMissedActivities: load(LIST, lists.loadMissedActivities),
  loadUpcomingActivities: load(LIST, lists.loadUpcomingActivities, { changes: ['home.upcomingActivitiesNextOffset'] }),
  loadRecentActivities: load(LIST, lists.loadRecentActivities),
  loadTests: load(LIST, lists.loadTests),
  loadLatestDateActivityByType: load(LIST, () => lists.loadLatestDateActivityByType('steps')),
  loadCoachProductNotations: load(LIST, () => loadCoachProductNotations(801)),
  comment: send('comment', () => reactions.sendCommentAndReloadLatestActivities(ids.run, 'Hi', 'workout', 0)),
  boost: send('pepp', () => reactions.sendBoostAndReloadLatestActivities(ids.run, true, 'workout', 0)),
  deleteNotation: send('v3/steps', () => deletes.deleteNotation('steps', { id: ids.steps })),
  deletePlannedTask: send('v3/task', () => deletes.deletePlannedTask(801, 1)),
  deletePlannedWorkout: send('v5/workout', () => deletes.deletePlannedWorkout(801, 2)),
  deletePlannedTest: send('v3/test', () => deletes.deletePlannedTest(801, 3)),
  deleteWorkout: send('v4/workout', () => deletes.deleteWorkout(ids.run)),
  deleteKnowledge: send('v3/image', () => deletes.deleteKnowledge(1)),
  deleteProduct: send('coachproduct', () => deletes.deleteProduct(801)),

  diaryOverview: load('diary/days', calendar.diaryOverview, withStrip),
  diaryOverviewForMonths: load('diary/days', () => calendar.diaryOverviewForMonths(date), withStrip),
  notationsForDate: load(LIST, calendar.notationsForDate, withStrip),
  getNotationForDate: load(LIST, () => calendar.getNotationForDate({ date, id: ids.run })),
  getActivityTypes: load('v3/activity', catalogues.getActivityTypes),
  loadStrengthExercises: load('strengthexercise', catalogues.loadStrengthExercises),
  loadBurnLevels: load('burnlevel', catalogues.loadBurnLevels),
  loadIcons: load('v3/icon', catalogues.loadIcons),
  saveWorkout: save('v5/workout', () => workouts.saveWorkout(draft, [], 1)),
  planWorkout: save('v5/workout', () => workouts.planWorkout(draft)),
  planTemplate: send('/plan', () => workouts.planTemplate(1, date)),
  saveTemplate: save('v5/template', () => workouts.saveTemplate(draft, [], 1), { offersRetry }),
  saveWorkoutRating: send('rating', () => workouts.saveWorkoutRating(1, 2, 3)),
  saveActivity: save('v3/activity', () => saveActivity('Curling', 'sport', 1, 1), { offersRetry }),
  saveImageNotation: send('v3/image', () => saveImageNotation([], 'Hi', '', date), { offersRetry }),
  updateImageNotation: send('v3/image', () => updateImageNotation({ id: ids.image, date }), { offersRetry }),

  getNotation: load('v6/workout', () => notation.getNotation(ids.run, 'workout')),
  'deleteNotation of a detail screen': send('v3/steps', () => notation.deleteNotation('steps', { id: ids.steps })),
  saveTask: save('v5/task', () => notation.saveTask({ id: ids.task, date })),
  uploadTaskImages: send('upload', () => notation.uploadTaskImages(ids.task, ['picture']), {
    returnsHeld: true,
    offersRetry,
  }),
  sendComment: send('comment', () => notation.sendComment(ids.run, 'workout', 'Hi', date)),
  deleteComment: send('comment', () => notation.deleteComment(1, ids.run, 'workout')),
  sendBoost: send('pepp', () => notation.sendBoost(ids.run, true, date)),
  getTask_nostate: read('v6/task', () => notation.getTask_nostate(ids.task)),
  getNotation_nostate: read('v6/workout', () => notation.getNotation_nostate(ids.run, 'workout')),
  deleteNotationComment_nostate: read('comment', () => notation.deleteNotationComment_nostate(1, ids.run, 'workout'), {
    readsNothing,
  }),
  getRank_noState: read('padelrank', () => notes.getRank_noState(ids.padelrank)),
  saveRank_noState: read('padelrank', () => notes.saveRank_noState({ rank: 4, date }), { readsNothing }),

  getFiltrations: load('filtration', onboarding.getFiltrations),
  postFiltrations: send('me/filtration', () => onboarding.postFiltrations({ objectives: [], interests: [] }), {
    // Replaces the draft and lists of `save`: here the loaded filtrations are what the store has
    // to lose.
    prepare: ({ dispatch }) => dispatch(onboarding.getFiltrations()),
  }),
  getSteps_noState: read('v3/steps', () => notes.getSteps_noState(ids.steps)),
  getWeight_noState: read('v3/weight', () => notes.getWeight_noState(ids.weight)),
  saveSteps_noState: read('v3/steps', () => notes.saveSteps_noState({ steps: 1, date }), { readsNothing }),
  saveWeight_noState: read('v3/weight', () => notes.saveWeight_noState({ weight: 1, date }), { readsNothing }),
});
