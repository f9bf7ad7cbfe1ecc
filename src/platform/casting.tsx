import type { StyleProp, ViewStyle } from 'react-native';
import { CastButton as SystemCastButton, useCastDevice, useRemoteMediaClient } from 'react-native-google-cast';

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

export function useCasting(): Casting {
  const client = useRemoteMediaClient();
  const device = useCastDevice();
  return { connected: !!client, deviceName: device?.friendlyName };
}

/** Opens the system's dialog for choosing a receiver. */
export function CastButton({ label, color, size, style }: CastButtonProps) {
  return <SystemCastButton aria-label={label} tintColor={color} style={[{ width: size, height: size }, style]} />;
}
