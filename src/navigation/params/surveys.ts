import type { Day } from '@/lib/days';
import { type Id, route } from '../route';

export const surveysRoutes = {
  survey: route<{
    test?: object;
    testId?: Id;
    isLifestyleTest?: boolean;
    coachProductId?: Id;
    date?: Day;
    months?: number;
  }>(),
  lifoSurvey: route<object | undefined>(),
  lifoSurveyResult: route<object | undefined>(),
};
