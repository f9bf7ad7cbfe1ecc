/*
 * Gives Kelstad the English chain texts shared with Fendra, changing only the name passed in.
 */
import type { Override } from '@/i18n/types';
import { chainTexts } from '../fendra/chainEn';

export const override = chainTexts('Kelstad') satisfies Override;
