/*
 * Serves the questionnaires and takes in what members send back. A performed test is checked,
 * compared with the member's earlier tests and then saved as a diary entry; a lifestyle test also
 * renews the health profile on the member. For personal training, the same check of the answers
 * comes before the purchase.
 */
import type { TestData } from '@/api/diary/records';
import type { SurveyItem, SurveyRecord } from '@/api/surveys/records';
import type { Api, Call } from '../core/area';
import type { Db } from '../core/db';
import { found, refuse } from '../core/refusal';
import { ownEntry, performedOf } from '../diary/entries';
import { present } from '../diary/present';
import { saveEntry } from '../diary/trainingRoutes';
import { purchase } from '../shop/ownership';
import { healthProfileOf } from './healthProfile';
import { lifestyleTest, needsAnalysis } from './questionnaires';

/**
 * Relies on refuse never returning: without a list there would be nothing to loop over.
 */
function checkAnswers(values: readonly SurveyItem[] | undefined): void {
  for (const { name, type, value } of values ?? refuse(400, 1, '"values" is missing')) {
    // "2.5" passes, while "2,5" or a missing value becomes NaN and is refused.
    if (type === 'value' && !Number.isFinite(Number(value))) refuse(400, 1, `"${name}" is not a number`);
    if (type === 'multiple_choice' && !Array.isArray(value)) refuse(400, 1, `"${name}" is not a list`);
  }
}

/** How much a measured value differs from that of the test before. */
function withChanges(db: Db, userId: number, { id, date, values = [] }: TestData) {
  // Leaving out the test's own id keeps a test that is saved again from being compared with
  // itself. Another test of the same day still counts.
  const before = performedOf(db, userId, 'test').filter((test) => test.id !== id && test.date <= date);
  return values.map((item) => {
    // Takes the last match, which is the most recent one as long as performedOf lists the oldest
    // first. With 82 held and 80 sent, the change is -2; without an earlier answer the item stays
    // as it is.
    const last = before.flatMap((test) => test.values ?? []).findLast((held) => held.id === item.id);
    return item.type === 'value' && last ? { ...item, change: Number(item.value) - Number(last.value) } : item;
  });
}

function saveTest(call: Call) {
  const { db, me, form } = call;
  const sent = form.json<TestData>('object');
  if (sent.status !== 'performed') refuse(400, 1, 'Unknown status');
  // The LIFO service keeps the answers to its own.
  if (sent.type !== 'lifo') checkAnswers(sent.values);
  const values = withChanges(db, me.user.id, sent);
  if (!sent.is_lifestyletest) return saveEntry(call, 'test', { ...sent, values });
  const healthprofile = healthProfileOf(values);
  Object.assign(me.user, { healthprofile });
  // The entry gets a copy of its own, so that it does not share one object with the member.
  return saveEntry(call, 'test', { ...sent, values, healthprofile: { ...healthprofile } });
}

/**
 * The id of a product of another type counts as not found.
 */
const findProduct = ({ db, params }: Call) =>
  found(
    db.products.find(({ id, product_type }) => id === params.number('id') && product_type === 'ptonline'),
    'personal training',
  );

export function surveyRoutes(api: Api): void {
  api.get('v3/lifestyletest', () => lifestyleTest);

  api.get(
    'v5/test/:id',
    ({ db, me, params }) => present(db, ownEntry(db, me.user.id, 'test', params.number('id')), me.user.id).data,
  );
  api.post('v5/test', saveTest);

  api.get('v4/coachproduct/:id/analysis', (call) => ({
    analysis: needsAnalysis(findProduct(call).coach?.user.firstname),
  }));
  api.post('v4/coachproduct/:id/application', (call) => {
    const { db, me, form } = call;
    // Comes before the purchase, so that refused answers leave nothing bought.
    checkAnswers(form.json<SurveyRecord>('analysis').values);
    form.number('months');
    purchase(db, me, findProduct(call), form.day('start_date'), 'new_application');
  });
}
