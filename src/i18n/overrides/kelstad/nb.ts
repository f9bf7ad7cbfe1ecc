/*
 * Gives Kelstad the Norwegian chain texts shared with Fendra, under its own name.
 */
import type { Override } from '@/i18n/types';
import { chainTexts } from '../fendra/chainNb';

export const override = chainTexts('Kelstad') satisfies Override;
