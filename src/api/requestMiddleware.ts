import type { Middleware } from '@reduxjs/toolkit';
import { fetchResult } from './fetchResult';
import { isRequestDescriptor } from './request';
import { heldAccessToken } from './tokens';

/**
 * Runs a dispatched descriptor; reach it through `callApi`. The result goes on as an action whose reply no reducer reads:
 * whoever has asked stores what is to be kept of it.
 */
export const requestMiddleware: Middleware = () => (next) => (action) => {
  if (!isRequestDescriptor(action)) return next(action);
  return fetchResult(action, heldAccessToken()).then((result) => {
    next(result);
    return result;
  });
};
