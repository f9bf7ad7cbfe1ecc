import type { TestData, TestNotation } from '@/api/diary/records';
import { serverMessageOf } from '@/api/ResponseError';
import type { ProductRecord } from '@/api/shop/records';
import type { SurveyRecord } from '@/api/surveys/records';
import { type SentTest, SurveyService } from '@/api/surveys/SurveyService';
import type { HubProgramItem } from '@/api/workouts/hubRecords';
import { GetHubProgramsService } from '@/api/workouts/hubServices';
import { strings } from '@/i18n/strings';
import { addDays, type Day, today } from '@/lib/days';
import { joinTexts } from '@/lib/text';
import { busyFlag } from '../busy';
import { reasonOf, showMessage, type Tell, wantsRetry } from '../dialogs';
import { loadTests } from '../diary/lists';
import { updateNotations } from '../diary/updateNotations';
import { find } from '../latest';
import { newEntry } from '../once/newEntry';
import { sendOnce } from '../once/sendOnce';
import { isRefusal } from '../once/traces';
import { answered, type Sendable } from '../sending';
import type { Thunk } from '../types';
import { loadUser } from '../user/actions';
import { load, loadOne, save } from '../work';

type Id = number | string;

/** What a coach asks before personal training online. */
export const loadAnalysis =
  (coachProductId: Id): Thunk<SurveyRecord | undefined> =>
  async (dispatch) =>
    (await dispatch(load({ request: SurveyService.getAnalysis(coachProductId) })))?.analysis;

export const loadTest = (id: Id) => loadOne({ request: SurveyService.getTest(id) });

export const loadLifestyleTest = () => load({ request: SurveyService.getLifestyleTest() });

/** How far away a planned test may be to be the one that the member takes. */
const DAYS_AROUND = 30;

/**
 * The LIFO test that is planned for about now, and undefined after a failure. Without one, the answers make a test of
 * their own.
 */
export const findPlannedLifo =
  (offset?: number): Thunk<TestNotation | null | undefined> =>
  async (dispatch) => {
    const [from, to] = [addDays(today(), -DAYS_AROUND), addDays(today(), DAYS_AROUND)];
    const planned = await dispatch(load({ request: SurveyService.loadPlannedTest(from, to, offset) }));
    if (!planned) return undefined;
    const lifo = planned.diarynotations.find(({ data }) => data.type === 'lifo');
    const next = planned.next_start ?? 0;
    return lifo || next <= (offset ?? 0) ? (lifo ?? null) : dispatch(findPlannedLifo(next));
  };

const tellRefusal: Tell = (failure, offersRetry) => {
  const reason = serverMessageOf(failure);
  const title = strings('home.errors.title');
  const mayPass = !reason || !isRefusal(failure);
  if (offersRetry && mayPass) return wantsRetry(reason || strings('connection_error'), title);
  return showMessage(title, reason || reasonOf(failure));
};

/** One that only a program has scheduled, and the lifestyle test, become entries of the diary by being sent. */
function sentTest(test: SentTest): Sendable<{ result?: TestData }> {
  if (test.id) return SurveyService.submitTest(test);
  const fields = { date: test.date || today(), title: test.title, status: 'performed' };
  return newEntry({ type: 'test', fields, save: (id) => SurveyService.submitTest({ ...test, id }) });
}

export const sendTest = (test: SentTest) =>
  save({
    request: sentTest(test),
    saved: () => (dispatch) => {
      void dispatch(loadTests());
      dispatch(updateNotations());
      if (test.is_lifestyletest) void dispatch(loadUser());
    },
    tell: tellRefusal,
  });

export interface Application {
  coachProductId: Id;
  /** When the member wants to begin, and for how long. */
  date?: Day;
  months?: number;
}

/** A program has the number of its order, so only its title and its coach tell what was applied for. */
export const isProgramOf =
  ({ name, coach }: Pick<ProductRecord, 'name' | 'coach'>) =>
  (program: HubProgramItem): boolean => {
    if (program.name !== name || !coach || !program.coach) return program.name === name;
    const { firstname, lastname, name: whole } = coach.user;
    return [joinTexts([firstname, lastname], ' '), whole].includes(program.coach.user.name);
  };

const newApplication = (
  analysis: SurveyRecord,
  { coachProductId, date, months }: Application,
  product?: ProductRecord,
) =>
  sendOnce({
    key: `application ${coachProductId}`,
    fields: { start_date: date, status: 'new_application' },
    look: () => GetHubProgramsService.load(0),
    read: ({ result }) => (product ? result.products.filter(isProgramOf(product)) : []),
    save: (id) => (id ? answered({}) : SurveyService.submitAnalysis(analysis, coachProductId, date, months)),
  });

/** While an application is on its way, so that no second one is begun. */
export const applyingFor = (coachProductId: Id) => busyFlag(`application ${coachProductId}`);

export const sendAnalysis =
  (analysis: SurveyRecord, application: Application): Thunk<boolean> =>
  (dispatch, getState) => {
    const { coachProductId } = application;
    const product = find(getState().shop.productDetails, coachProductId);
    return dispatch(
      save({
        busy: applyingFor(coachProductId),
        request: newApplication(analysis, application, product),
        saved: () => (dispatch) => {
          dispatch(updateNotations(undefined, true));
          void dispatch(loadTests());
        },
        tell: tellRefusal,
      }),
    );
  };
