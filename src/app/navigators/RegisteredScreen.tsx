import { NotBuiltNotice } from '@/features/shell/components/NotBuiltNotice';
import { LoadFailedScene } from '@/features/shell/screens/LoadFailedScene';
import { isNotBuilt } from '@/lib/notBuilt';
import { useEntry } from '../registry/loading';
import { type ScreenName, screens } from '../registry/registry';

/** Draws a screen of the registry once its code has arrived. */
export function RegisteredScreen({ screen, ...props }: { screen: ScreenName; route: object; navigation: object }) {
  const entry = screens[screen];
  const { Component, failed, retry } = useEntry(entry);
  if (isNotBuilt(entry)) return <NotBuiltNotice />;
  if (failed) return <LoadFailedScene onRetry={retry} />;
  return Component ? <Component {...props} /> : null;
}
