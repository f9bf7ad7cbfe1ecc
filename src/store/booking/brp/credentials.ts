import dayjs from 'dayjs';
import type { BrpAccess } from '@/api/apiHost';
import { ConnectToGymService } from '@/api/me/ConnectToGymService';
import { config } from '@/config/config';
import { BREKKO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import type { RootState, Thunk } from '../../types';
import { load } from '../../work';
import { BRP_UPDATE_USER } from './reducer';

/** Credentials for booking at a gym that the member has connected, by its id or by the name of the connection. */
export const getBrpCredentials =
  (importLocation: number | string): Thunk =>
  async (dispatch) => {
    await dispatch(
      load({
        request: ConnectToGymService.getBrpCredentials(importLocation),
        loaded: (brpData) => BRP_UPDATE_USER({ brpData }),
      }),
    );
  };

export const updateBrpCredentialsIfNeeded =
  (importLocation: number | string): Thunk =>
  async (dispatch, getState) => {
    const { token, tokenExpires } = getState().brp;
    // An end that cannot be read never counts as past.
    if (!token || dayjs(tokenExpires).isBefore(Date.now())) await dispatch(getBrpCredentials(importLocation));
  };

/** The member's id as a customer of the booking system, once there is one. */
export const selectBrpCustomerId = ({ brp }: RootState): number | undefined =>
  Number.parseInt(String(brp.userId), 10) || undefined;

/** What every call to the booking system needs, renewed first where the edition names the connection that can. */
export const readyBrpAccess = (): Thunk<BrpAccess> => async (dispatch, getState) => {
  const connection = isWL(BREKKO) ? 'brekkoid' : config.gymId;
  if (connection) await dispatch(updateBrpCredentialsIfNeeded(connection));
  return { token: getState().brp.token ?? '', customerId: selectBrpCustomerId(getState()) };
};
