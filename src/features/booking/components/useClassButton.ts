import { type ComponentProps, useState } from 'react';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { useSubmit } from '@/lib/useSubmit';
import { confirm } from '@/store/dialogs';
import type { ColorPreset } from '@/ui/buttons/buttonColors';
import type { ClassPage } from './ClassPage';

interface Look {
  text: TextKey;
  /** While the request runs. Without one, the button spins. */
  busy?: TextKey;
  colorPreset: ColorPreset;
  disabled?: boolean;
}

const booking = 'vdl.booking.booking_in_progress';
const cancelling = 'vdl.booking.cancelling_in_progress';

const looks = {
  book: { text: 'vdl.booking.book', busy: booking, colorPreset: 'primary' },
  getInLine: { text: 'vdl.booking.get_in_line', busy: booking, colorPreset: 'primary' },
  lineUp: { text: 'vdl.booking.get_in_line', colorPreset: 'primary' },
  cancel: { text: 'vdl.booking.cancel', busy: cancelling, colorPreset: 'secondary' },
  leaveQueue: { text: 'vdl.booking.leave_queue', busy: cancelling, colorPreset: 'secondary' },
  /** Shows that there is nothing to press for. */
  full: { text: 'vdl.booking.book', colorPreset: 'primary', disabled: true },
} satisfies Record<string, Look>;

export type ClassAction = keyof typeof looks;

interface Requests {
  /** Books the class or joins its queue. `again` is for when the member has met what it was refused for. */
  book: (again: () => void) => Promise<unknown>;
  cancel: () => Promise<unknown>;
}

/** The button of a class's page, if there is anything to do: it books at once, and asks before it cancels. */
export function useClassButton(
  action: ClassAction | undefined,
  { book, cancel }: Requests,
): ComponentProps<typeof ClassPage>['button'] {
  // What it does now also decides its look until it is done, though the class may have changed by then.
  const [running, setRunning] = useState(action);
  const request = useSubmit((send: () => Promise<unknown>) => {
    setRunning(action);
    return send();
  });
  const bookNow = (): Promise<void> => request.run(() => book(bookNow));
  const press = useSubmit(async () => {
    if (action === 'book' || action === 'getInLine' || action === 'lineUp') return bookNow();
    const question = strings('vdl.booking.cancel_booking_question');
    const answers = { yes: strings('yes'), no: strings('no') };
    if (await confirm(strings('vdl.booking.cancel'), question, answers)) await request.run(cancel);
  });

  const shown = request.busy ? running : action;
  if (!shown) return undefined;
  const { text, busy, colorPreset, disabled }: Look = looks[shown];
  return {
    text: strings((request.busy && busy) || text),
    loading: request.busy && !busy,
    colorPreset,
    disabled,
    onPress: press.run,
  };
}
