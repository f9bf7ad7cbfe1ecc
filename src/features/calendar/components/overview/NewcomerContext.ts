import { createContext } from 'react';
import type { SyncThunk } from '@/store/types';

export const knowsLists = (): SyncThunk<boolean> => (_dispatch, getState) => {
  const { programs, upcomingActivities, recentActivities } = getState().home;
  return programs.length + upcomingActivities.length + recentActivities.length > 0;
};

/** Whether nothing was known yet as the screen opened. The overview's own code may come after the first lists. */
export const NewcomerContext = createContext(false);
