import { useEffect } from 'react';
// The phone that a browser plays counts steps from here on, and not only once they are wanted.
import '@/platform/healthKit';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectSendsSteps, setupHealthKit } from '@/store/me/healthkit/steps';

/** Sends the steps of an iPhone for as long as its member wants them from Apple Health. */
export function HealthKitManager() {
  const dispatch = useAppDispatch();
  const sends = useAppSelector(selectSendsSteps);
  useEffect(() => (sends ? dispatch(setupHealthKit()) : undefined), [dispatch, sends]);
  return null;
}
