import type { ReactNode } from 'react';
import { isNotBuilt } from '@/lib/notBuilt';
import { ErrorBoundary } from '@/ui/ErrorBoundary';
import { useEntry } from '../registry/loading';
import { rootParts } from '../registry/rootParts';

/** Mounts a part of the root once its code has arrived. Its children are drawn even when it never does, or throws. */
export function RootPart({ name, children }: { name: keyof typeof rootParts; children?: ReactNode }) {
  const entry = rootParts[name];
  const { Component, failed } = useEntry(entry);
  if (isNotBuilt(entry) || failed) return children;
  if (!Component) return null;
  return (
    <ErrorBoundary fallback={() => children}>
      <Component {...{ children }} />
    </ErrorBoundary>
  );
}
