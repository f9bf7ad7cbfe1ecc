import type { Day } from '@/lib/days';
import { type Id, route } from '../route';

export const surveysRoutes = {
  survey: route<{
    test?: object;
    /** After the answers have been sent. */
    callback?: () => void;
    testId?: Id;
    isLifestyleTest?: boolean;
    coachProductId?: Id;
    date?: Day;
    months?: number;
  }>(),
  lifoSurvey: route<object | undefined>(),
  lifoSurveyResult: route<object | undefined>(),
};
