/*
 * Opens a gym door by its scanned code and turns the outcome into a title and text to show. The
 * phone's exact position is sought first, and without one the server is not asked. An opened door
 * also sends a check-in event, while a failed request is explained from its error.
 */
import { DoorService } from '@/api/gym/DoorService';
import { errorCodeOf, serverMessageOf } from '@/api/ResponseError';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { findPosition, type NoPosition } from '@/platform/position';
import { sendZezoEvent } from '../gamification/events';
import { outcomeOf } from '../sending';
import type { Thunk } from '../types';
import { load } from '../work';

export const loadPasscode_nostate = () => load({ request: DoorService.getPasscode() });

export interface DoorAnswer {
  hasOpened: boolean;
  title: string;
  text?: string;
  /** Whether only the phone's settings help. */
  needsSettings?: boolean;
}

/**
 * Typed over every NoPosition, so a new reason doesn't compile until it has a text here.
 */
const positionTexts: Record<NoPosition, TextKey> = {
  refused: 'doorValidation.errors.no_gps_permission',
  revoked: 'doorValidation.errors.gps_permissions_revoked',
  off: 'doorValidation.errors.gps_disabled',
  inexact: 'gym.position_inexact',
  unknown: 'gym.position_unknown',
};

const IN_ITS_OWN_WORDS = 8000;
const refusals: Partial<Record<number, TextKey>> = {
  8101: 'doorValidation.errors.incorrect_qr_code',
  8102: 'doorValidation.errors.age_error',
};

function explain(failure: Error): Pick<DoorAnswer, 'title' | 'text'> {
  // An error without a code counts as 0, which has no entry among the refusals and so gets the
  // general title.
  const code = errorCodeOf(failure) ?? 0;
  const refusal = refusals[code];
  const title = strings(refusal || code === IN_ITS_OWN_WORDS ? 'failed' : 'error_catcher_title');
  // A known refusal such as 8102 uses its own text, other errors the server's words, and an error
  // without words the connection text.
  return { title, text: refusal ? strings(refusal) : serverMessageOf(failure) || strings('connection_error').trim() };
}

/** Opens the door whose code the member has scanned. The gym also wants to know that they stand before it. */
export const openDoor =
  (code: string): Thunk<DoorAnswer> =>
  async (dispatch) => {
    const position = await findPosition({ exact: true });
    // A string in place of a position is the reason why there is none.
    if (typeof position === 'string') {
      const text = strings(positionTexts[position]);
      const needsSettings = position === 'revoked' || position === 'inexact';
      return { hasOpened: false, title: strings('failed'), text, needsSettings };
    }
    const { error, payload } = await dispatch(outcomeOf(DoorService.open(code, position)));
    if (error) return { hasOpened: false, ...explain(payload) };
    // Not awaited, so the member's answer doesn't depend on the event.
    void dispatch(sendZezoEvent({ event: 'Explore', jsonBody: { type: 'qrCheckIn' } }));
    return { hasOpened: true, title: strings('doorValidation.access_granted') };
  };
