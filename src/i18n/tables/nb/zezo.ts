/*
 * Holds the Norwegian texts for points, coins, levels, milestones and the coin shop as one flat
 * section. Nothing is computed here: each key sits one step below zezo in a dotted path, so the
 * level label is zezo.level.
 */
import type { Section } from '@/i18n/types';

/**
 * The intro texts carry <b> tags and \n breaks inside the strings, so both must survive a
 * rewording, with every tag closed. Pieces joined with + form one text, and the \n\n at the end of
 * a piece is its paragraph break. you_have_earned and level_up_reward_description stop before
 * their object, so the reward itself has to come from outside this section.
 */
export const zezo: Section<'zezo'> = {
  milestones: 'Milepæler',
  friends_xp_toplist: 'Vennenes toppliste',
  level: 'Nivå',
  xp: 'Poeng',
  credits: 'Mynter',
  credits_shop_title: 'Myntbutikk',
  credits_shop_teaser: 'Fortsett å trene.\nFortsett å samle mynter.\nBruk dem i butikken.',
  xp_log_title: 'Poenglogg',
  intro_title_gamification: 'Hver økt teller',
  intro_text_gamification:
    'Når du holder deg aktiv, får du <b>poeng</b>, <b>mynter</b> og <b>milepæler</b>.\n\n' +
    'Trykk på knappen for å se hvordan det fungerer.',
  intro_title_xp: 'Poeng',
  intro_text_xp:
    'Du får <b>poeng</b> når du trener og bruker appen. Samler du nok, når du neste <b>nivå</b>.\n\n' +
    'Sammenlign deg med vennene dine på topplisten.',
  intro_title_credits: 'Mynter',
  intro_text_credits: 'Nye nivåer belønnes med <b>mynter</b>. Spar dem opp og bruk dem i <b>myntbutikken</b>.',
  intro_title_achievements: 'Milepæler',
  intro_text_achievements: 'Nå <b>milepæler</b> underveis for å låse opp merker og <b>ekstra poeng</b>.',
  next_level_reward: 'Belønning på neste nivå:',
  achievement_header: 'Milepæl nådd!',
  hard_work_pays_off: 'Hardt arbeid lønner seg!',
  level_up_title: 'Gratulerer!\nDu har nådd et nytt nivå',
  you_have_earned: 'Du har fått',
  zezo_dismiss_button: 'Supert!',
  mission_completed_title: 'Oppdraget er fullført!',
  mission_completed_text: 'Du har klart alle delmålene i oppdraget.',
  objective_completed_title: 'Delmålet er nådd!',
  objective_completed_text: 'Ett skritt nærmere målet.\nStå på!',
  owned: 'Kjøpt',
  thank_you_title: 'Takk!',
  thank_you_text: 'Kjøpet er fullført. Du finner de nye delene der du lager avataren din.',
  insufficient_funds: 'Ikke nok mynter',
  earn_more: 'Fortsett å trene for å få flere mynter.',
  level_up_header: 'Nytt nivå!',
  level_up_reward_description: 'Du har nådd neste nivå og fått',
  well_done: 'Bra jobbet!',
};
