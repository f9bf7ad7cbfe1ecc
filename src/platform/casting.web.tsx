/*
 * Plays casting with one connection state shared by the whole module. The button's alert swaps
 * that state through toggle, useCasting passes it to the components, and useCastMedia sends media
 * while it is connected.
 */
import Cast from 'lucide-react-native/icons/cast';
import { useEffect, useSyncExternalStore } from 'react';
import { Pressable } from 'react-native';
import { showAlert } from './alert';
import type * as Phone from './casting';

// A browser plays the system's dialog, with one make-believe receiver.
const RECEIVER = 'Living room TV';

let casting: Phone.Casting = { connected: false };
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function toggle() {
  // Always a new object: useSyncExternalStore notices a change by identity, and useCastMedia takes
  // the object for the session.
  casting = casting.connected ? { connected: false } : { connected: true, deviceName: RECEIVER };
  for (const listener of listeners) listener();
}

export const useCasting: typeof Phone.useCasting = () => useSyncExternalStore(subscribe, () => casting);

export function CastButton({ label, color, size, style }: Phone.CastButtonProps) {
  const { connected } = useCasting();
  const choose = () =>
    showAlert(label, '', [
      { text: 'Cancel', style: 'cancel' },
      { text: connected ? 'Stop casting' : RECEIVER, onPress: toggle },
    ]);
  return (
    <Pressable role="button" aria-label={label} onPress={choose} style={style}>
      <Cast color={color} size={size} />
    </Pressable>
  );
}

export const startCastDiscovery: typeof Phone.startCastDiscovery = () => {};

/**
 * The last address sent in each session. Connecting again makes a new key, so the same media can
 * be sent once more.
 */
const loaded = new WeakMap<Phone.Casting, string>();

/** The make-believe receiver announces what it is given as the window's event "cast". */
export const useCastMedia: typeof Phone.useCastMedia = (media) => {
  const session = useCasting();
  useEffect(() => {
    // A render may bring a new media object with the same address; the effect then runs again but
    // must not restart the playback.
    if (!session.connected || !media || loaded.get(session) === media.contentUrl) return;
    loaded.set(session, media.contentUrl);
    window.dispatchEvent(new CustomEvent('cast', { detail: media }));
  }, [session, media]);
};
