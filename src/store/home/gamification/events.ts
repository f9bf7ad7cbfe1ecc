import { callApi } from '@/api/callApi';
import { ZezoEventService } from '@/api/gamification/services';
import type { RequestDescriptor } from '@/api/request';
import type { Thunk } from '../../types';

// What the member does is reported to the platform, which hands out the points. A failure is never shown.

const report =
  (request: RequestDescriptor): Thunk =>
  async (dispatch) =>
    void (await callApi(dispatch, request));

/** Tells whether the platform took the event. */
const post =
  (request: ReturnType<typeof ZezoEventService.sendEvent>): Thunk<boolean> =>
  async (dispatch) => {
    const { error, payload } = await callApi(dispatch, request);
    return !error && !!payload.result.event_posted;
  };

export const sendZezoNavigation = (screenType: string) => report(ZezoEventService.sendNavigation(screenType));

export const sendZezoStatsView = () => report(ZezoEventService.sendExploredStatsPage());

export const sendZezoEvent = ({ event, jsonBody }: { event: string; jsonBody?: object }) =>
  post(ZezoEventService.sendEvent(event, jsonBody));

/** Joins a mission. */
export const sendZezoOptIn = (pathId: string) => post(ZezoEventService.sendOptIn(pathId));
