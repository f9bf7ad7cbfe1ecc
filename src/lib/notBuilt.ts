export type NotBuilt = ((...ignored: unknown[]) => null) & { readonly notBuilt: string };

/**
 * Stands in for a screen, a slot or an action whose area does not exist yet.
 * Drawn, it shows nothing; called or dispatched, it does nothing; registered as a screen, the app says so.
 */
export const notBuilt = (name: string): NotBuilt => Object.assign(() => null, { notBuilt: name });

export const isNotBuilt = (value: unknown): value is NotBuilt => typeof value === 'function' && 'notBuilt' in value;
