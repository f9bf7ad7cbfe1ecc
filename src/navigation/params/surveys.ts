import type { TestNotation } from '@/api/diary/records';
import type { Day } from '@/lib/days';
import { type Id, route } from '../route';

export const surveysRoutes = {
  survey: route<{
    test?: TestNotation;
    /** After the answers have been sent. */
    callback?: () => void;
    testId?: Id;
    isLifestyleTest?: boolean;
    coachProductId?: Id;
    date?: Day;
    months?: number;
  }>(),
  /** `test` is the planned one that the answers complete. */
  lifoSurvey: route<{ test?: TestNotation | null } | undefined>(),
  /** `id` is that of the answers, `test_id` that of the test in the diary. */
  lifoSurveyResult: route<{ id?: Id; test_id?: Id; show_tables?: boolean }>(),
};
