import type { ReactNode } from 'react';
import { isNotBuilt } from '@/lib/notBuilt';
import { useEntry } from '../registry/loading';
import { rootParts } from '../registry/rootParts';

/** Mounts a part of the root once its code has arrived. Its children are drawn even when it never does. */
export function RootPart({ name, children }: { name: keyof typeof rootParts; children?: ReactNode }) {
  const entry = rootParts[name];
  const { Component, failed } = useEntry(entry);
  if (isNotBuilt(entry) || failed) return children;
  return Component ? <Component {...{ children }} /> : null;
}
