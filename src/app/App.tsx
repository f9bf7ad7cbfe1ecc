import { useEffect, useState } from 'react';
import { edition } from '@/config/isWL';
import { UnknownEdition } from '@/features/shell/components/UnknownEdition';
import { lockToPortrait } from '@/platform/orientation';
import { hideSplash } from '@/platform/splash';
import { Root } from './Root';
import { type Started, startUp } from './startUp';

/** Draws nothing until the start is done; the system's start screen is still up then. */
export function App() {
  const [started, setStarted] = useState<Started>();

  useEffect(() => {
    // Android may draw the app anew while its code still runs, as behind a coach's audio.
    lockToPortrait();
    void startUp().then(setStarted);
    if (!edition) hideSplash();
  }, []);

  if (!started) return null;
  return edition ? <Root {...started} /> : <UnknownEdition />;
}
