import { useEffect } from 'react';
// The phone that a browser plays counts steps from here on, and not only once they are wanted.
import '@/platform/healthKit';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectHasAppleHealth, setupHealthKit } from '@/store/me/healthkit/steps';

/** Sends the steps of an iPhone for as long as its member has Apple Health connected. */
export function HealthKitManager() {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectHasAppleHealth);
  useEffect(() => (isConnected ? dispatch(setupHealthKit()) : undefined), [dispatch, isConnected]);
  return null;
}
