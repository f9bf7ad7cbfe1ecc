import type { NotationRecord, TestNotation } from '@/api/diary/records';
import type { Day } from '@/lib/days';
import { AppNavigation } from './AppNavigation';

/** A coach's program also calls them missed. */
const toDo: readonly string[] = ['planned', 'skipped', 'missed'];

/** Without a status, it has been performed. */
const isStillToDo = ({ data }: NotationRecord) => !!data.status && toDo.includes(data.status);

function openTest(test: TestNotation): void {
  const { data } = test;
  const isLifo = data.type === 'lifo' && data.import_source !== 'inbody' && !data.is_lifestyletest;
  if (isLifo && !isStillToDo(test)) {
    AppNavigation.navigateTo('lifoSurveyResult', {
      id: data.lifo_id,
      test_id: data.id,
      show_tables: data.lifo_result_table,
    });
  } else if (isLifo) AppNavigation.navigateTo('lifoSurvey', { test });
  else if (isStillToDo(test)) AppNavigation.navigateTo('survey', { test });
  else if (data.import_source === 'inbody') AppNavigation.navigateTo('inbodyMeasurement', { data: test });
  else AppNavigation.navigateTo('notation', { notation: test });
}

/**
 * The one place that ties a kind of entry to its screen. A kind that this version does not know opens nothing.
 * `selectedDate` is the day that the caller shows, from which an injury counts its days.
 */
export function openNotation(notation: NotationRecord, selectedDate?: Day): void {
  const { id, status, template_id } = notation.data;
  switch (notation.type) {
    case 'workout':
      if (isStillToDo(notation)) {
        AppNavigation.navigateTo('workout', { workoutTemplate: notation.data, templateId: template_id || id });
      } else if (!status || status === 'performed') AppNavigation.navigateTo('notation', { notation });
      break;
    case 'test':
      openTest(notation);
      break;
    case 'feeling':
      if (status !== 'planned') AppNavigation.navigateTo('notation', { notation });
      break;
    case 'injury':
      if (status !== 'planned') AppNavigation.navigateTo('notation', { notation, selectedDate });
      break;
    case 'torvaneapp_notation':
      AppNavigation.navigateTo('torvaneAppNotation', { notation: notation.data });
      break;
    case 'task':
    case 'image':
    case 'knowledge':
    case 'measure':
    case 'padelrank':
    case 'steps':
    case 'weight':
      AppNavigation.navigateTo('notation', { notation });
  }
}
