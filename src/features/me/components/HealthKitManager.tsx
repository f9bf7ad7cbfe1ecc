import { useEffect } from 'react';
import { selectHasAppleHealth, setupHealthKit } from '@/store/healthkit/steps';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Sends the steps of an iPhone for as long as its member has Apple Health connected. */
export function HealthKitManager() {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectHasAppleHealth);
  useEffect(() => (isConnected ? dispatch(setupHealthKit()) : undefined), [dispatch, isConnected]);
  return null;
}
