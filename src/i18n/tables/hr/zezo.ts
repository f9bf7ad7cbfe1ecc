/*
 * Croatian texts for the reward system: points, coins, levels, achievements, missions and the coin
 * shop. The intro texts explain how these connect: training earns points, enough points raise the
 * level, and new levels bring coins to spend.
 */
import type { Section } from '@/i18n/types';

/**
 * The xp and credits labels are genitive plurals meant to follow a number, as in "50 Bodova";
 * headings use the nominative "Bodovi" and "Novčići", so the two forms can't be swapped. The <b>
 * tags are part of the strings and must stay paired. Texts such as level_up_reward_description end
 * without a full stop because the reward completes the sentence.
 */
export const zezo: Section<'zezo'> = {
  milestones: 'Postignuća',
  friends_xp_toplist: 'Ljestvica prijatelja',
  level: 'Razina',
  xp: 'Bodova',
  credits: 'Novčića',
  credits_shop_title: 'Trgovina za novčiće',
  credits_shop_teaser: 'Nastavi trenirati.\nSkupljaj novčiće.\nPotroši ih u trgovini.',
  xp_log_title: 'Povijest bodova',
  intro_title_gamification: 'Svaki se trening broji',
  intro_text_gamification:
    'Aktivnošću osvajaš <b>bodove</b>, <b>novčiće</b> i <b>postignuća</b>.\n\n' +
    'Dodirni gumb i pogledaj kako to funkcionira.',
  intro_title_xp: 'Bodovi',
  intro_text_xp:
    '<b>Bodove</b> osvajaš kad treniraš i koristiš aplikaciju. Skupi ih dovoljno i prelaziš na sljedeću ' +
    '<b>razinu</b>.\n\n' +
    'Usporedi se s prijateljima na ljestvici.',
  intro_title_credits: 'Novčići',
  intro_text_credits: 'Nove razine donose ti <b>novčiće</b>. Skupljaj ih i potroši u <b>trgovini</b>.',
  intro_title_achievements: 'Postignuća',
  intro_text_achievements: 'Ostvaruj <b>postignuća</b> i otključaj značke i <b>dodatne bodove</b>.',
  next_level_reward: 'Nagrada za sljedeću razinu:',
  achievement_header: 'Novo postignuće!',
  hard_work_pays_off: 'Trud se isplati!',
  level_up_title: 'Čestitamo!\nNa novoj si razini',
  you_have_earned: 'Osvajaš',
  zezo_dismiss_button: 'Odlično!',
  mission_completed_title: 'Misija je završena!',
  mission_completed_text: 'Svi su ciljevi misije ispunjeni.',
  objective_completed_title: 'Cilj je ispunjen!',
  objective_completed_text: 'Korak bliže cilju.\nSamo tako nastavi!',
  owned: 'Kupljeno',
  thank_you_title: 'Hvala!',
  thank_you_text: 'Tvoja je kupnja dovršena. Nove dijelove pronaći ćeš u uređivaču avatara.',
  insufficient_funds: 'Nemaš dovoljno novčića',
  earn_more: 'Nastavi trenirati i osvoji još novčića.',
  level_up_header: 'Nova razina!',
  level_up_reward_description: 'Nova razina je dosegnuta i dobivaš',
  well_done: 'Bravo!',
};
