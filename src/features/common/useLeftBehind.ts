import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { onSessionEnd } from '@/api/session';
import { isScreenOpen } from '@/navigation/AppNavigation';
import { goOnWith } from '@/store/once/forms';

const leftBehind = new Map<string, { typed: unknown; form: string }>();
onSessionEnd(() => leftBehind.clear());

export const isAnyLeftBehind = (): boolean => leftBehind.size > 0;

/**
 * For what was typed on a page that the member left while it was being saved. If the save then fails, `leave` keeps it
 * under the `name` of what it was written for, and it is there when they open that again.
 */
export function useLeftBehind<Typed>(name: string): { typed: Typed | undefined; leave: (typed: Typed) => void } {
  const { key } = useRoute();
  const [typed] = useState(() => leftBehind.get(name)?.typed as Typed | undefined);
  useEffect(() => {
    const left = leftBehind.get(name);
    if (left) goOnWith(left.form, key);
    leftBehind.delete(name);
  }, [name, key]);
  return { typed, leave: (latest) => void (isScreenOpen(key) || leftBehind.set(name, { typed: latest, form: key })) };
}
