import type { PhoneSystem } from './installed';

// The two phones that are played: an iPhone with a notch, and an Android phone with three buttons.

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Insets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export interface Device {
  system: PhoneSystem;
  window: Frame;
  /** What the system's own bars cover. */
  insets: Insets;
  /** How much of the window the keyboard covers, with the bar on top of it. */
  keyboard: number;
  /** Pixels to a point. */
  density: number;
  /** Where the sheet of a modal screen begins. Android has none: there, such a screen fills its stack. */
  sheetTop?: number;
}

export const devices: Record<PhoneSystem, Device> = {
  ios: {
    system: 'ios',
    window: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 47, right: 0, bottom: 34, left: 0 },
    keyboard: 336,
    density: 3,
    sheetTop: 57,
  },
  android: {
    system: 'android',
    window: { x: 0, y: 0, width: 412, height: 915 },
    insets: { top: 24, right: 0, bottom: 48, left: 0 },
    keyboard: 348,
    density: 2.625,
  },
};

/** What the bars cover of a part of the window. */
export const insetsOf = ({ window, insets }: Device, { x, y, width, height }: Frame): Insets => ({
  top: Math.max(0, insets.top - y),
  right: Math.max(0, x + width + insets.right - window.width),
  bottom: Math.max(0, y + height + insets.bottom - window.height),
  left: Math.max(0, insets.left - x),
});
