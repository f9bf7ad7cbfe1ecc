import { serverCache } from '@/api/serverCache';

/** Has these reads asked for again: at once where a screen shows them, else when the next one does. */
export function readAgain(...names: string[]): void {
  for (const name of names) void serverCache.invalidateQueries({ queryKey: [name] });
}
