/*
 * Registers the survey screens with `area`, each imported on demand. Only `LifoSurvey` leads on,
 * to the route that shows `LifoSurveyResult`.
 */
import { area } from './area';

export const surveys = area({
  screens: {
    SurveyScene: () => import('@/features/surveys/screens/SurveyScene').then((m) => m.SurveyScene),
    LifoSurvey: () => import('@/features/surveys/screens/LifoSurvey').then((m) => m.LifoSurvey),
    LifoSurveyResult: () => import('@/features/surveys/screens/LifoSurveyResult').then((m) => m.LifoSurveyResult),
  },
  routes: {
    survey: 'SurveyScene',
    lifoSurvey: 'LifoSurvey',
    lifoSurveyResult: 'LifoSurveyResult',
  },
  leadsTo: { LifoSurvey: ['lifoSurveyResult'] },
});
