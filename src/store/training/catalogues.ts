/*
 * Fetches the lists that activities are logged from and puts them into the training slice. Each
 * loader gives loadCatalogue a loading flag, a request and a function that turns the reply into
 * slice fields. The request runs under that flag, and its converted reply goes out as
 * CATALOGUE_LOADED, which the reducer merges into the state.
 */
import { LogActivityService } from '@/api/diary/LogActivityService';
import type { RequestDescriptor } from '@/api/request';
import type { Thunk } from '../types';
import { flaggedRequest } from './flagged';
import { exercisePicker, splitActivityTypes } from './pickerLists';
import { CATALOGUE_LOADED, TOGGLE_MUSCLE_GROUPS_EXPANDED } from './reducer';
import type { TrainingFlag } from './state';

/** Tells whether the catalogue arrived. When it did not, the one loaded before stays. */
const loadCatalogue =
  <Body>(
    flag: TrainingFlag,
    request: RequestDescriptor<Body>,
    read: (reply: Body) => Parameters<typeof CATALOGUE_LOADED>[0],
  ): Thunk<boolean> =>
  async (dispatch) => {
    const { error } = await dispatch(flaggedRequest(flag, request, (reply) => dispatch(CATALOGUE_LOADED(read(reply)))));
    return !error;
  };

export const getActivityTypes = () =>
  loadCatalogue('activityTypesLoading', LogActivityService.getActivities(), ({ activities }) => ({
    activityTypes: splitActivityTypes(activities),
  }));

/**
 * The exercises arrive as an object, of which only the values are used. A reply without recent
 * exercises counts as having none.
 */
export const loadStrengthExercises = () =>
  loadCatalogue('strengthExercisesLoading', LogActivityService.getStrengthExercises(), (reply) =>
    exercisePicker(Object.values(reply.strength_exercises), reply.recent_strength_exercises ?? []),
  );

export const loadBurnLevels = () =>
  loadCatalogue('burnLevelsLoading', LogActivityService.getBurnLevels(), ({ result }) => ({ burnLevels: result }));

export const loadIcons = () =>
  loadCatalogue('iconsLoading', LogActivityService.getIcons(), ({ result }) => ({ icons: result }));

export const toggleMuscleGroupsExpanded = () => TOGGLE_MUSCLE_GROUPS_EXPANDED();
