import { useAppSelector } from '@/store/hooks';

/** Of the program that a letter goes with, for as long as the member has it. */
export const useProgramName = (orderId: number | undefined): string | undefined =>
  useAppSelector(({ home }) => home.programs.find(({ id }) => id === orderId)?.name);
