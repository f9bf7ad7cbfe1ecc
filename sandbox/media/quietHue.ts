const hues = [206, 26, 166, 222, 12, 188];

/** Hues that stay calm beside each other: neither a sharp green nor a purple. */
export const quietHue = (index: number): number => hues[index % hues.length] ?? 0;
