import { type Ref, useImperativeHandle, useRef } from 'react';
import { type Scrollable, tellScroll } from '@/platform/tellScroll';
import { useUncovered } from './useReturn';

/** For the `ref` of a virtualised list, which would else draw its first rows where its page was scrolled on. */
export function useListPlace<List extends Scrollable>(ref: Ref<List> | undefined) {
  const list = useRef<List>(null);
  useImperativeHandle(ref, () => list.current as List);
  useUncovered(() => tellScroll(list.current));
  return list;
}
