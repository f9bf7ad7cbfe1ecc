import { useEffect } from 'react';
import { NativeModules, Platform, type StyleProp, type ViewStyle } from 'react-native';
import {
  CastContext,
  CastButton as SystemCastButton,
  useCastDevice,
  useCastSession,
  useRemoteMediaClient,
} from 'react-native-google-cast';
import { reportError } from './reports';

export interface Casting {
  /** True while a receiver is connected and can play media. */
  connected: boolean;
  deviceName?: string;
}

export interface CastButtonProps {
  label: string;
  color: string;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** The package throws as soon as it is used in a build that was made without its native half. */
const canCast = !!NativeModules.RNGCCastContext;
const notCasting: Casting = { connected: false };

function useSystemCasting(): Casting {
  const client = useRemoteMediaClient();
  const device = useCastDevice();
  return { connected: !!client, deviceName: device?.friendlyName };
}

export const useCasting = canCast ? useSystemCasting : () => notCasting;

/** Opens the system's dialog for choosing a receiver. */
export function CastButton({ label, color, size, style }: CastButtonProps) {
  if (!canCast) return null;
  return <SystemCastButton aria-label={label} tintColor={color} style={[{ width: size, height: size }, style]} />;
}

export interface CastMedia {
  contentUrl: string;
  contentType: string;
  metadata?: { images: { url: string }[]; title?: string; subtitle?: string };
}

/** Android searches by itself whenever the app is in front. */
export function startCastDiscovery(): void {
  if (!canCast || Platform.OS !== 'ios') return;
  CastContext.getDiscoveryManager()
    .startDiscovery()
    .catch((error) => reportError('Could not search for cast devices', error));
}

let lastCast: { sessionId?: string; contentUrl: string } | undefined;

function useSystemCastMedia(media: CastMedia | undefined): void {
  // Else each return to the app would be a new session to every page with a stream, and the last of them would win.
  const session = useCastSession({ ignoreSessionUpdatesInBackground: true });
  useEffect(() => {
    if (!session || !media) return;
    if (lastCast?.contentUrl === media.contentUrl && lastCast.sessionId === session.id) return;
    lastCast = { sessionId: session.id, contentUrl: media.contentUrl };
    const metadata = media.metadata && { type: 'generic' as const, ...media.metadata };
    session.client
      .loadMedia({ mediaInfo: { ...media, metadata } })
      .catch((error) => reportError('Could not cast', error));
  }, [session, media]);
}

/** Sends the media to the connected receiver: once, since loading it again would start it over. */
export const useCastMedia: typeof useSystemCastMedia = canCast ? useSystemCastMedia : () => {};
