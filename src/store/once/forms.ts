import { onSessionEnd } from '@/api/session';
import { screenOnTop } from '@/navigation/AppNavigation';
import type { RootState } from '../types';
import { lastSeen } from './lastLook';

const followed = new Map<string, string>();
onSessionEnd(() => followed.clear());

/** For a form that opens with what was typed on another, whose save seemed to fail after it had gone. */
export const goOnWith = (left: string, form: string): void => void followed.set(form, followed.get(left) ?? left);

export interface Form {
  name: string | undefined;
  goesOn: boolean;
  /** What the member can know of. */
  seen: RootState | undefined;
}

/** Names the tries of the form on top, which are also those of the one that it goes on with. */
export function formOnTop(): Form {
  const form = screenOnTop();
  const left = form && followed.get(form);
  return { name: left || form, goesOn: !!left, seen: lastSeen() };
}
