interface Presses {
  /** For controls that are no plain buttons: check boxes, radio buttons, switches and tabs. */
  onSpace?: () => void;
  onLongPress?: () => void;
}

/** More properties for a pressable, for a mouse and a keyboard. A touch screen needs none. */
export const pressExtras = (_presses: Presses): object => ({});
