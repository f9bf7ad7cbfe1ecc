/*
 * Runs openNotation on one entry after another and compares the route and parameters that it hands
 * to navigateTo, or checks that it opens nothing.
 */
import type { NotationRecord } from '@/api/diary/records';
import { AppNavigation } from './AppNavigation';
import { openNotation } from './openNotation';

/**
 * The spy still runs the real navigateTo, which only keeps the request while no container is
 * ready.
 */
const navigateTo = jest.spyOn(AppNavigation, 'navigateTo');
const DAY = '2026-03-01';

// A missing or null status counts as performed. A `template_id` goes before the entry's own id, so
// 3 is opened and not 7.
test.each([
  ['workout', { status: 'skipped' }, 'workout', { templateId: 7, workoutTemplate: { id: 7 } }],
  ['workout', { status: 'missed' }, 'workout', { templateId: 7 }],
  ['workout', { status: 'planned', template_id: 3 }, 'workout', { templateId: 3 }],
  ['workout', { status: 'performed' }, 'notation', { notation: { type: 'workout' } }],
  ['workout', {}, 'notation', { notation: { type: 'workout' } }],
  ['workout', { status: 'template' }, null, {}],
  ['test', { status: 'performed', type: 'lifo', lifo_id: 2 }, 'lifoSurveyResult', { id: 2, test_id: 7 }],
  ['test', { status: null, type: 'lifo', lifo_id: 2 }, 'lifoSurveyResult', { id: 2 }],
  ['test', { status: 'planned', type: 'lifo' }, 'lifoSurvey', { test: { type: 'test' } }],
  ['test', { status: 'planned', import_source: 'inbody' }, 'survey', { test: { type: 'test' } }],
  ['test', { status: 'performed', import_source: 'inbody', type: 'lifo' }, 'inbodyMeasurement', {}],
  ['injury', {}, 'notation', { selectedDate: DAY }],
  ['feeling', { status: 'planned' }, null, {}],
  ['torvaneapp_notation', {}, 'torvaneAppNotation', { notation: { id: 7 } }],
  ['from a newer service', {}, null, {}],
])('%s %j opens %s', (type, data, route, params) => {
  // Otherwise the calls of earlier cases would add up.
  navigateTo.mockClear();
  openNotation({ type, data: { id: 7, ...data } } as NotationRecord, DAY);
  // Parameters may hold more than is listed, but the number of calls must match, so [] means that
  // nothing was opened.
  expect(navigateTo.mock.calls).toMatchObject(route ? [[route, params]] : []);
});
