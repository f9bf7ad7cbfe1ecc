/*
 * Builds the Swedish Fendra texts from the shared chain texts and points the pages link at the
 * `se` member pages.
 */
import type { Override } from '@/i18n/types';
import { chainTexts } from './chainSv';
import { memberPagesLink } from './links';

const texts = chainTexts('Fendra');

/**
 * The link still holds a literal `{{token}}`, which the member menu fills in; `{{mission}}` must
 * likewise stay intact when rewording.
 */
export const override = {
  ...texts,
  my_fendra_pages_link: memberPagesLink('se'),
  gamification: {
    ...texts.gamification,
    mission_part_complete_title: 'En del av din utmaning {{mission}} är avklarad!',
  },
} satisfies Override;
