/*
 * Supplies the German texts for a reward system in which training earns points, points lead to new
 * levels, and levels bring coins to spend. The intro_ texts explain these parts in pairs of title
 * and text, and the later strings announce a level, a milestone, a mission or a purchase.
 */
import type { Section } from '@/i18n/types';

/**
 * Key and shown word often differ: xp reads 'Punkte', credits 'Münzen' and achievements
 * 'Meilensteine', so a renamed term must be changed in every text that uses it. The <b> tags mark
 * bold words inside the strings and have to stay paired. A single \n breaks the line, while \n\n
 * also leaves a blank one.
 */
export const zezo: Section<'zezo'> = {
  milestones: 'Meilensteine',
  friends_xp_toplist: 'Rangliste deiner Freunde',
  level: 'Level',
  xp: 'Punkte',
  credits: 'Münzen',
  credits_shop_title: 'Münzshop',
  credits_shop_teaser: 'Trainiere weiter.\nSammle Münzen.\nGib sie im Shop aus.',
  xp_log_title: 'Punkteverlauf',
  intro_title_gamification: 'Jedes Workout zählt',
  intro_text_gamification:
    'Wer aktiv bleibt, sammelt <b>Punkte</b>, <b>Münzen</b> und <b>Meilensteine</b>.\n\n' +
    'Tippe auf den Knopf und sieh, wie es funktioniert.',
  intro_title_xp: 'Punkte',
  intro_text_xp:
    'Du bekommst <b>Punkte</b>, wenn du trainierst und die App nutzt. Mit genug Punkten erreichst du das nächste ' +
    '<b>Level</b>.\n\n' +
    'Vergleiche dich in der Rangliste mit deinen Freunden.',
  intro_title_credits: 'Münzen',
  intro_text_credits: 'Für neue Level bekommst du <b>Münzen</b>. Spare sie und gib sie im <b>Münzshop</b> aus.',
  intro_title_achievements: 'Meilensteine',
  intro_text_achievements: 'Erreiche unterwegs <b>Meilensteine</b> und schalte Abzeichen und <b>Extrapunkte</b> frei.',
  next_level_reward: 'Belohnung im nächsten Level:',
  achievement_header: 'Meilenstein erreicht!',
  hard_work_pays_off: 'Harte Arbeit zahlt sich aus!',
  level_up_title: 'Glückwunsch!\nDu hast ein neues Level erreicht',
  you_have_earned: 'Du bekommst',
  zezo_dismiss_button: 'Super!',
  mission_completed_title: 'Mission erfüllt!',
  mission_completed_text: 'Du hast alle Ziele der Mission erreicht.',
  objective_completed_title: 'Ziel erreicht!',
  objective_completed_text: 'Wieder einen Schritt weiter.\nBleib dran!',
  owned: 'Gekauft',
  thank_you_title: 'Danke!',
  thank_you_text: 'Dein Kauf ist abgeschlossen. Die neuen Teile findest du im Avatar-Editor.',
  insufficient_funds: 'Nicht genug Münzen',
  earn_more: 'Trainiere weiter, um mehr Münzen zu sammeln.',
  level_up_header: 'Neues Level!',
  level_up_reward_description: 'Du hast das nächste Level erreicht und erhältst',
  well_done: 'Gut gemacht!',
};
