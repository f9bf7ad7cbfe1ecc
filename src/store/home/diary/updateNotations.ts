import type { Day } from '@/lib/days';
import { notBuilt } from '@/lib/notBuilt';
import type { SyncThunk } from '../../types';

/** Reloads what shows the diary, after any change to it. Without a date, the day that is selected is reloaded. */
export const updateNotations =
  (date?: Day | null, reloadPrograms = false): SyncThunk =>
  () => {
    notBuilt('updateNotations')(date, reloadPrograms);
  };
