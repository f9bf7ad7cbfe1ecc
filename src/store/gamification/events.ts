import { ZezoEventService } from '@/api/gamification/services';
import type { Thunk } from '../types';
import { load, save } from '../work';

// What the member does is reported to the platform, which hands out the points. A failure is never shown.

const report = (request: ReturnType<typeof ZezoEventService.sendNavigation>) => save({ request, tell: null });

/** Tells whether the platform took the event. */
const post =
  (request: ReturnType<typeof ZezoEventService.sendEvent>): Thunk<boolean> =>
  async (dispatch) =>
    !!(await dispatch(load({ request })))?.event_posted;

export const sendZezoNavigation = (screenType: string) => report(ZezoEventService.sendNavigation(screenType));

export const sendZezoStatsView = () => report(ZezoEventService.sendExploredStatsPage());

export const sendZezoEvent = ({ event, jsonBody }: { event: string; jsonBody?: object }) =>
  post(ZezoEventService.sendEvent(event, jsonBody));

/** Joins a mission. */
export const sendZezoOptIn = (pathId: string) => post(ZezoEventService.sendOptIn(pathId));
