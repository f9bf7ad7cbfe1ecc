import type { ActiveProgramRecord } from '@/api/coaching/records';
import { strings } from '@/i18n/strings';
import { appEvents } from '@/lib/appEvents';
import { pageOnTop } from '@/navigation/AppNavigation';
import { confirm } from '@/store/dialogs';
import { deleteProduct } from '@/store/diary/deletes';
import type { Thunk } from '@/store/types';

export const leaveTitle = (type: string): string =>
  strings(type === 'personal' ? 'home.active_program.remove_application' : 'home.active_program.cancel_button');

/** Asks first. The screen closes at once, and only a failure is heard of again. */
export const leaveProgram =
  ({ id }: Pick<ActiveProgramRecord, 'id'>, title: string): Thunk =>
  async (dispatch) => {
    const answers = { yes: strings('yes'), no: strings('no') };
    if (!(await confirm(title, strings('home.active_program.cancel_question'), answers))) return;
    const deletion = dispatch(deleteProduct(id));
    // A post that was begun there is not asked about.
    pageOnTop().close();
    await deletion;
    // The page beneath has not seen it yet.
    appEvents.emit('leftWorkEnded');
  };
