import dayjs from 'dayjs';
import type { Duration } from '@/api/booking/records';
import { lengthInWords } from '@/features/common/lengthInWords';
import { dateText } from '@/i18n/dates';
import { capitalize } from '@/lib/text';

/** "Monday 21 December, 17:30". */
export const momentText = (moment: string): string => capitalize(dateText(moment, 'dddd DD MMMM[, ]HH:mm'));

/** "an hour", "90 min". */
export const spanInWords = ({ start, end }: Duration): string => lengthInWords(dayjs(end).diff(start, 'second'));
