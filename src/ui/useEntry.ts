/*
 * Loads a screen's component on demand and hands it over as React state. A finished load is kept
 * per entry in a weak map that all callers share, so a later mount has the component in its first
 * state and starts no load.
 */
import { type ComponentType, useEffect, useState } from 'react';
import type { ScreenEntry } from '@/app/registry/area';
import { reportError } from '@/platform/reports';

type Loaded = ComponentType<object>;

const loaded = new WeakMap<ScreenEntry, Loaded>();

export async function loadEntry(entry: ScreenEntry): Promise<Loaded> {
  const Component = (await entry()) as Loaded;
  loaded.set(entry, Component);
  return Component;
}

/** Unlike `React.lazy`, this forgets a failure, and shows a component the moment it has arrived. */
export function useEntry(entry: ScreenEntry) {
  const [state, setState] = useState<{ Component?: Loaded; failed?: true }>(() => ({ Component: loaded.get(entry) }));
  const wanted = !state.Component && !state.failed;

  useEffect(() => {
    if (!wanted) return;
    loadEntry(entry).then(
      (Component) => setState({ Component }),
      (error) => {
        reportError('A part of the app could not be loaded', error);
        setState({ failed: true });
      },
    );
  }, [entry, wanted]);

  // Clearing both fields makes `wanted` true again, and that change reruns the effect.
  return { ...state, retry: () => setState({}) };
}
