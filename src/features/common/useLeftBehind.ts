import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { onSessionEnd } from '@/api/session';
import { isScreenOpen } from '@/navigation/AppNavigation';

const leftBehind = new Map<string, unknown>();
onSessionEnd(() => leftBehind.clear());

/**
 * For what was typed on a page that the member left while it was being saved. If the save then fails, `leave` keeps it
 * under the `name` of what it was written for, and it is there when they open that again.
 */
export function useLeftBehind<Typed>(name: string): { typed: Typed | undefined; leave: (typed: Typed) => void } {
  const { key } = useRoute();
  const [typed] = useState(() => leftBehind.get(name) as Typed | undefined);
  useEffect(() => void leftBehind.delete(name), [name]);
  return { typed, leave: (latest) => void (isScreenOpen(key) || leftBehind.set(name, latest)) };
}
