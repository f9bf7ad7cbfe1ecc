import { useEffect, useState } from 'react';
import { afterPaint } from '@/lib/afterPaint';

/**
 * False until the component's first frame shows, for what it need not draw before. React's deferred values wait for as
 * long as answers keep coming in, which on a slow phone is for seconds.
 */
export function usePainted(atOnce = false): boolean {
  const [isPainted, setIsPainted] = useState(atOnce);
  useEffect(() => afterPaint(() => setIsPainted(true)), []);
  return isPainted;
}
