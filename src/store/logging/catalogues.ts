/*
 * Fetches the lists to choose from when logging and puts them into the training state. Each loader
 * pairs a request with a function that turns its reply into part of the catalogues, so one load
 * leaves the other lists alone.
 */
import { callApi } from '@/api/callApi';
import { LogActivityService } from '@/api/logging/LogActivityService';
import type { RequestDescriptor } from '@/api/request';
import type { Thunk } from '../types';
import { exercisePicker, splitActivityTypes } from './pickerLists';
import { CATALOGUE_LOADED, TOGGLE_MUSCLE_GROUPS_EXPANDED } from './reducer';

/** Tells whether the catalogue arrived. When it did not, the one loaded before stays. */
const loadCatalogue =
  <Body>(
    request: RequestDescriptor<Body>,
    read: (reply: Body) => Parameters<typeof CATALOGUE_LOADED>[0],
  ): Thunk<boolean> =>
  async (dispatch) => {
    const { error, payload } = await callApi(dispatch, request);
    // The reply is read only without an error, since a failure's payload doesn't have the shape
    // that `read` expects.
    if (!error) dispatch(CATALOGUE_LOADED(read(payload)));
    return !error;
  };

export const getActivityTypes = () =>
  loadCatalogue(LogActivityService.getActivities(), ({ activities }) => ({
    activityTypes: splitActivityTypes(activities),
  }));

/**
 * Only the values of the grouped reply are used, so the groups follow its key order and take their
 * headings from their exercises.
 */
export const loadStrengthExercises = () =>
  loadCatalogue(LogActivityService.getStrengthExercises(), (reply) =>
    exercisePicker(Object.values(reply.strength_exercises), reply.recent_strength_exercises),
  );

export const loadBurnLevels = () =>
  loadCatalogue(LogActivityService.getBurnLevels(), ({ result }) => ({ burnLevels: result }));

export const loadIcons = () => loadCatalogue(LogActivityService.getIcons(), ({ result }) => ({ icons: result }));

export const toggleMuscleGroupsExpanded = () => TOGGLE_MUSCLE_GROUPS_EXPANDED();
