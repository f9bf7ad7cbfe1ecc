import { errorCodeOf } from '@/api/ResponseError';
import type { CodeRedemption, CodeRedemptionResult } from '@/api/settings/codeRecords';
import { SendCodeService } from '@/api/settings/SendCodeService';
import { strings } from '@/i18n/strings';
import { busyFlag } from '../../busy';
import { getActiveChallenges } from '../../challenges/overview';
import { showMessage } from '../../dialogs';
import { updateNotations } from '../../diary/updateNotations';
import { loadGroups } from '../../groups/lists/actions';
import { traceOf, trying } from '../../once/traces';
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

/**
 * The caller tells the member how it went; but not after a try whose answer was lost, since the refusal is then the same
 * for a code that this has used and for one that had run out.
 */
export const sendCode =
  (code: string, onDone?: (outcome: CodeRedemptionResult, ok: boolean) => void): Thunk<boolean> =>
  async (dispatch, getState) => {
    const key = `code ${code}`;
    const wasTried = traceOf(getState(), key) !== undefined;
    const request = trying<{ result: CodeRedemption }>(key, (_first, send) =>
      send({ fields: {} }, SendCodeService.sendCode(code)),
    );
    const { error, payload } = await dispatch(whileBusy(sendingCode, request));
    if (error && wasTried && wasUsed(payload)) {
      showMessage(code, strings('settings.code_unsure'));
      onDone?.({ internal: true }, false);
    } else onDone?.(payload, !error);
    // It may be the member who has used it, perhaps on another phone.
    if (!error || wasUsed(payload)) dispatch(refreshAfterCode());
    return !error;
  };
