import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Keeps the keyboard's focus inside a dialog while it is `active`, and lets Escape dismiss it. Phones do both themselves. */
export function useDialogKeys(_dialog: RefObject<View | null>, _active: boolean, _onEscape: () => void): void {}
