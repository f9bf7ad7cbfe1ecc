import { errorCodeOf } from '@/api/ResponseError';
import type { CodeRedemptionResult } from '@/api/settings/codeRecords';
import { SendCodeService } from '@/api/settings/SendCodeService';
import { busyFlag } from '../../busy';
import { getActiveChallenges } from '../../challenges/overview';
import { updateNotations } from '../../diary/updateNotations';
import { loadGroups } from '../../groups/lists/actions';
import { doOnce } from '../../once/doOnce';
import { loadShop, loadShops, loadUserShops } from '../../shop/channels/actions';
import type { SyncThunk, Thunk } from '../../types';
import { whileBusy } from '../../work';
import { loadPrograms } from '../../workouts/hub/actions';

/** Reloads everything that a code can add. */
export const refreshAfterCode = (): SyncThunk => (dispatch, getState) => {
  const { selectedUserShopId } = getState().shop;
  if (selectedUserShopId !== null) void dispatch(loadShop(selectedUserShopId));
  void dispatch(loadShops());
  void dispatch(loadUserShops());
  void dispatch(getActiveChallenges(0, true));
  void dispatch(loadGroups());
  dispatch(updateNotations());
  void dispatch(loadPrograms(0));
};

const ALREADY_USED = 400;

const wasUsed = (refusal: Error) => errorCodeOf(refusal) === ALREADY_USED;

export const sendingCode = busyFlag('sendingCode');

/** Shows nothing: the caller tells the member how it went. */
export const sendCode =
  (code: string, onDone?: (outcome: CodeRedemptionResult, ok: boolean) => void): Thunk<boolean> =>
  async (dispatch) => {
    const { error, payload } = await dispatch(
      whileBusy(
        sendingCode,
        doOnce({
          key: `code ${code}`,
          request: SendCodeService.sendCode(code),
          isDone: wasUsed,
          answer: { result: { code_activated: true, connections: [{ type: 'code' }] } },
        }),
      ),
    );
    onDone?.(payload, !error);
    // It may be the member who has used it, perhaps on another phone.
    if (!error || wasUsed(payload)) dispatch(refreshAfterCode());
    return !error;
  };
