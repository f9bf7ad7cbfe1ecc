import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export interface DeviceInfo {
  bundleId: string;
  version: string;
  buildNumber: string;
  /** Read this, not `Platform.OS`, for what a member sees: a browser plays one of the two. */
  os: 'ios' | 'android';
  /** In bytes; null when the device does not tell. */
  totalMemory: number | null;
  /** The origin that serves the app. Phones have none. */
  origin: string | null;
}

export const device: DeviceInfo = {
  bundleId: Application.applicationId ?? '',
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  totalMemory: Device.totalMemory,
  origin: null,
};
