/** On a phone the window is the screen, and there is nothing to fit. */
export function fitWindowToFrame(): void {}
