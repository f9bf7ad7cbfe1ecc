import type { Device } from './devices';
import type { ViewNode } from './views';

// The phone's keyboard, which comes and goes with the focus.

interface Host {
  device: Device;
  send(node: ViewNode, type: string, event: object): void;
  /** For what the app hears without a view. */
  emit(name: string, event: object): void;
  soon(run: () => void): void;
}

export type Keyboard = ReturnType<typeof createKeyboard>;

export function createKeyboard({ device: { system, window, insets, keyboard }, send, emit, soon }: Host) {
  let field: ViewNode | undefined;
  const top = window.height - keyboard;

  function tell(isUp: boolean): void {
    // Android leaves its buttons out of the keyboard's height.
    const height = system === 'ios' ? keyboard : keyboard - insets.bottom;
    const place = isUp ? { screenY: top, height } : { screenY: window.height, height: 0 };
    const event = { duration: 0, easing: 'keyboard', endCoordinates: { screenX: 0, width: window.width, ...place } };
    for (const moment of system === 'ios' ? ['Will', 'Did'] : ['Did'])
      emit(`keyboard${moment}${isUp ? 'Show' : 'Hide'}`, event);
  }

  function focus(next: ViewNode | undefined): void {
    const before = field;
    if (next?.tag === before?.tag) return;
    field = next;
    soon(() => {
      if (before) send(before, 'topBlur', {});
      if (next) send(next, 'topFocus', {});
      if (!before !== !next) tell(Boolean(next));
    });
  }

  return {
    focus,
    command(node: ViewNode, name: string): void {
      if (name === 'focus') focus(node);
      if (name === 'blur' && node.tag === field?.tag) focus(undefined);
    },
    /** The field that has it. */
    field: () => field,
    /** Where it begins in the window. */
    top: () => (field ? top : window.height),
  };
}
