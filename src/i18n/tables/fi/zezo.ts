/*
 * Provides the Finnish texts for the reward system of points, coins, levels and milestones. The
 * introduction explains one concept at a time through paired titles and texts, and the rest covers
 * level-ups, completed missions and the coin shop.
 */
import type { Section } from '@/i18n/types';

/**
 * The xp and credits labels use the form Finnish needs after a number, as in "50 Pistettä", while
 * the introduction titles use the plain plural. Bold tags inside the introduction texts must stay
 * in matched pairs, or the emphasis would run on or show as raw characters. The level-up reward
 * line ends without a full stop because the reward is meant to follow it.
 */
export const zezo: Section<'zezo'> = {
  milestones: 'Virstanpylväät',
  friends_xp_toplist: 'Kavereiden tuloslista',
  level: 'Taso',
  xp: 'Pistettä',
  credits: 'Kolikkoa',
  credits_shop_title: 'Kolikkokauppa',
  credits_shop_teaser: 'Jatka treenaamista.\nKerää kolikoita.\nKäytä ne kaupassa.',
  xp_log_title: 'Pistehistoria',
  intro_title_gamification: 'Jokainen treeni lasketaan',
  intro_text_gamification:
    'Liikkumalla ansaitset <b>pisteitä</b>, <b>kolikoita</b> ja <b>virstanpylväitä</b>.\n\n' +
    'Paina painiketta ja katso, miten se toimii.',
  intro_title_xp: 'Pisteet',
  intro_text_xp:
    'Saat <b>pisteitä</b>, kun treenaat ja käytät sovellusta. Kun keräät tarpeeksi, nouset seuraavalle ' +
    '<b>tasolle</b>.\n\n' +
    'Katso tuloslistalta, miten pärjäät kavereillesi.',
  intro_title_credits: 'Kolikot',
  intro_text_credits: 'Uusista tasoista saat <b>kolikoita</b>. Säästä ne ja käytä ne <b>kolikkokaupassa</b>.',
  intro_title_achievements: 'Virstanpylväät',
  intro_text_achievements: 'Saavuta matkan varrella <b>virstanpylväitä</b>, niin saat merkkejä ja <b>lisäpisteitä</b>.',
  next_level_reward: 'Seuraavan tason palkinto:',
  achievement_header: 'Virstanpylväs saavutettu!',
  hard_work_pays_off: 'Kova työ palkitaan!',
  level_up_title: 'Onnittelut!\nNousit uudelle tasolle',
  you_have_earned: 'Ansaitsit',
  zezo_dismiss_button: 'Mahtavaa!',
  mission_completed_title: 'Tehtävä suoritettu!',
  mission_completed_text: 'Saavutit kaikki tehtävän tavoitteet.',
  objective_completed_title: 'Tavoite saavutettu!',
  objective_completed_text: 'Askeleen lähempänä maalia.\nJatka samaan malliin!',
  owned: 'Ostettu',
  thank_you_title: 'Kiitos!',
  thank_you_text: 'Ostoksesi on valmis. Löydät uudet osat avatarin muokkauksesta.',
  insufficient_funds: 'Kolikot eivät riitä',
  earn_more: 'Jatka treenaamista, niin ansaitset lisää kolikoita.',
  level_up_header: 'Uusi taso!',
  level_up_reward_description: 'Pääsit seuraavalle tasolle ja sait',
  well_done: 'Hyvin tehty!',
};
