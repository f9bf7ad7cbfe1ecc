import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

export const logging = area({
  screens: {
    SelectActivityScene: notBuilt('SelectActivityScene'),
    LogActivityScene: notBuilt('LogActivityScene'),
    CreateActivityScene: notBuilt('CreateActivityScene'),
    LogExercisesScene: notBuilt('LogExercisesScene'),
    SelectExerciseScene: notBuilt('SelectExerciseScene'),
    EditStrengthExerciseScene: notBuilt('EditStrengthExerciseScene'),
    ImageNotationEditScene: notBuilt('ImageNotationEditScene'),
    SelectTorvaneActivityScene: notBuilt('SelectTorvaneActivityScene'),
    LogTorvaneActivityScene: notBuilt('LogTorvaneActivityScene'),
    SelectMorvantaActivityScene: notBuilt('SelectMorvantaActivityScene'),
    LogMorvantaActivityScene: notBuilt('LogMorvantaActivityScene'),
  },
  routes: {
    selectActivity: 'SelectActivityScene',
    logActivity: 'LogActivityScene',
    createActivity: 'CreateActivityScene',
    logExercises: 'LogExercisesScene',
    selectExercise: 'SelectExerciseScene',
    editStrengthExercise: 'EditStrengthExerciseScene',
    imageNotation: 'ImageNotationEditScene',
    selectTorvaneActivity: 'SelectTorvaneActivityScene',
    logTorvaneActivity: 'LogTorvaneActivityScene',
    selectMorvantaActivity: 'SelectMorvantaActivityScene',
    logMorvantaActivity: 'LogMorvantaActivityScene',
  },
});
