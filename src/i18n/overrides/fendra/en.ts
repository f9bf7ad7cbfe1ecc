/*
 * Builds the English Fendra texts from the shared chain texts, then lays Fendra's own login link
 * and mission message on top.
 */
import type { Override } from '@/i18n/types';
import { chainTexts } from './chainEn';
import { loginLink } from './links';

const texts = chainTexts('Fendra');

/**
 * Spread is shallow, so `gamification` is spread again; without that, the single title here would
 * drop its sibling texts.
 */
export const override = {
  ...texts,
  my_fendra_pages_link: loginLink,
  gamification: {
    ...texts.gamification,
    mission_part_complete_title: 'Part of your challenge {{mission}} is completed!',
  },
} satisfies Override;
