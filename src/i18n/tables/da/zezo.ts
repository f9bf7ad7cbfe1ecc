/*
 * Holds the Danish wording for points, levels, coins and milestones, from list labels and
 * introductions to the messages shown when something is reached or bought. The texts describe one
 * cycle: training earns points, enough points give a new level, levels pay coins, and coins are
 * spent in the shop. Those terms need to stay the same across all the strings.
 */
import type { Section } from '@/i18n/types';

/**
 * The introduction texts wrap key terms in <b> tags, so each tag needs its closing partner and the
 * display has to understand the markup. Keys with achievement and the key milestones share one
 * Danish word, "Milepæle". A \n inside a title forces a line break, putting "Tillykke!" on a line
 * of its own.
 */
export const zezo: Section<'zezo'> = {
  milestones: 'Milepæle',
  friends_xp_toplist: 'Vennernes rangliste',
  level: 'Niveau',
  xp: 'Point',
  credits: 'Mønter',
  credits_shop_title: 'Møntbutik',
  credits_shop_teaser: 'Bliv ved med at træne.\nBliv ved med at samle mønter.\nBrug dem i butikken.',
  xp_log_title: 'Pointlog',
  intro_title_gamification: 'Hver træning tæller',
  intro_text_gamification:
    'Når du holder dig aktiv, får du <b>point</b>, <b>mønter</b> og <b>milepæle</b>.\n\n' +
    'Tryk på knappen for at se, hvordan det virker.',
  intro_title_xp: 'Point',
  intro_text_xp:
    'Du får <b>point</b>, når du træner og bruger appen. Samler du nok, når du næste <b>niveau</b>.\n\n' +
    'Sammenlign dig med dine venner på ranglisten.',
  intro_title_credits: 'Mønter',
  intro_text_credits: 'Nye niveauer belønnes med <b>mønter</b>. Spar dem op, og brug dem i <b>møntbutikken</b>.',
  intro_title_achievements: 'Milepæle',
  intro_text_achievements: 'Nå <b>milepæle</b> undervejs for at låse op for mærker og <b>ekstra point</b>.',
  next_level_reward: 'Belønning på næste niveau:',
  achievement_header: 'Milepæl nået!',
  hard_work_pays_off: 'Hårdt arbejde betaler sig!',
  level_up_title: 'Tillykke!\nDu har nået et nyt niveau',
  you_have_earned: 'Du har optjent',
  zezo_dismiss_button: 'Fedt!',
  mission_completed_title: 'Mission fuldført!',
  mission_completed_text: 'Du har nået alle missionens mål.',
  objective_completed_title: 'Delmål nået!',
  objective_completed_text: 'Et skridt nærmere målet.\nBliv ved!',
  owned: 'Ejet',
  thank_you_title: 'Tak!',
  thank_you_text: 'Dit køb er gennemført. Du finder de nye dele, når du redigerer din avatar.',
  insufficient_funds: 'Ikke nok mønter',
  earn_more: 'Fortsæt med at træne for at optjene flere mønter.',
  level_up_header: 'Nyt niveau!',
  level_up_reward_description: 'Du har nået næste niveau og fået',
  well_done: 'Godt gået!',
};
