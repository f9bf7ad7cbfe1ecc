import type { Middleware } from '@reduxjs/toolkit';
import { isRequestDescriptor } from './request';
import { send } from './send';
import { heldAccessToken } from './tokens';

/** Runs a dispatched descriptor and passes its result on to the reducers. Reach it through `callApi`. */
export const requestMiddleware: Middleware = () => (next) => (action) => {
  if (!isRequestDescriptor(action)) return next(action);
  return send(action, heldAccessToken()).then((result) => {
    next(result);
    return result;
  });
};
