import { useEffect } from 'react';
import { type Casting, useCasting } from '@/platform/casting';

/** Tells whether the app is casting, and where. */
export function CastWatch({ onChange }: { onChange: (casting: Casting) => void }) {
  const { connected, deviceName } = useCasting();
  useEffect(() => onChange({ connected, deviceName }), [onChange, connected, deviceName]);
  return null;
}
