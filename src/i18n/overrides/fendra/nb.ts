/*
 * Builds the Norwegian Fendra texts from the shared chain texts, with the member pages link for
 * `no` in place of a plain login link.
 */
import type { Override } from '@/i18n/types';
import { chainTexts } from './chainNb';
import { memberPagesLink } from './links';

const texts = chainTexts('Fendra');

/**
 * Keys after `...texts` win over the chain's, and the inner spread keeps the other `gamification`
 * texts.
 */
export const override = {
  ...texts,
  my_fendra_pages_link: memberPagesLink('no'),
  gamification: {
    ...texts.gamification,
    mission_part_complete_title: 'En del av utfordringen {{mission}} er fullført!',
  },
} satisfies Override;
