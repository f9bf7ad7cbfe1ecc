import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useInactiveTimeApp } from './useInactiveTimeApp';

/** What a day strip needs of the store. Several strips may be mounted, and all answer the same request. */
export interface StripStore {
  /** True while the strips are asked to return to today. */
  setToToday: boolean;
  /** Raises the flag, unless the store holds true at that moment. */
  requestToday: () => void;
  /** Lowers the flag, unless the store holds false at that moment: another strip may have answered first. */
  acknowledgeToday: () => void;
  /** `relabel` is true when the days were named in another language. */
  updateCalendar: (relabel: boolean, daysPast?: number) => void;
}

interface Strip {
  daysPast?: number;
  needsRelabel: () => boolean;
  scrollToToday: () => void;
}

export function useStripStore(store: StripStore, { daysPast, needsRelabel, scrollToToday }: Strip): void {
  const focused = useIsFocused();
  const request = useEffectEvent(() => store.requestToday());
  const refresh = useEffectEvent((days?: number) => store.updateCalendar(needsRelabel(), days));
  const answer = useEffectEvent(() => {
    scrollToToday();
    store.acknowledgeToday();
  });

  useEffect(() => {
    request();
  }, []);
  useEffect(() => {
    if (store.setToToday) answer();
  }, [store.setToToday]);
  useEffect(() => {
    if (focused) refresh(daysPast);
  }, [focused, daysPast]);
  useInactiveTimeApp(store.requestToday);
}
