import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

export const surveys = area({
  screens: {
    SurveyScene: () => import('@/features/surveys/screens/SurveyScene').then((m) => m.SurveyScene),
    LifoSurvey: notBuilt('LifoSurvey'),
    LifoSurveyResult: notBuilt('LifoSurveyResult'),
  },
  routes: {
    survey: 'SurveyScene',
    lifoSurvey: 'LifoSurvey',
    lifoSurveyResult: 'LifoSurveyResult',
  },
});
