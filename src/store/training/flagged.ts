import { callApi } from '@/api/callApi';
import type { RequestDescriptor, RequestResult } from '@/api/request';
import type { Thunk } from '../types';
import { SET_FLAG } from './reducer';
import type { TrainingFlag } from './state';

/** Holds one of the slice's flags up for as long as the work takes, however it ends. */
export const flagged =
  <Result>(flag: TrainingFlag, work: Thunk<Result>): Thunk<Result> =>
  async (dispatch) => {
    dispatch(SET_FLAG({ flag, value: true }));
    try {
      return await dispatch(work);
    } finally {
      dispatch(SET_FLAG({ flag, value: false }));
    }
  };

/** Runs a request under a flag. `done` runs after a success, before the flag falls. */
export const flaggedRequest = <Body>(
  flag: TrainingFlag,
  request: RequestDescriptor<Body>,
  done?: (reply: Body) => unknown,
): Thunk<RequestResult<Body>> =>
  flagged(flag, async (dispatch) => {
    const result = await callApi(dispatch, request);
    if (!result.error) await done?.(result.payload);
    return result;
  });
