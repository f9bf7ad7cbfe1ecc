/*
 * Supplies the German texts for an online personal training offer, from the pitch through the
 * choice of a plan to the sign-up mail. The object is flat, so related strings are tied together
 * only by key prefixes such as promo_point_ and subscription_.
 */
import type { Section } from '@/i18n/types';

/**
 * Long texts are joined with +, and the space before the closing quote keeps the words apart: 'und
 * deinem ' + 'Alltag passt.' reads 'und deinem Alltag passt.'. In email_content, \n\n leaves a
 * blank line after the greeting. Period and price share one string in subscription_1 and
 * subscription_2, so a new price means editing the text itself.
 */
export const pt_online: Section<'pt_online'> = {
  header: 'Personal Training, wo immer du bist',
  promo_1:
    'Mit PT Online hast du deinen Personal Trainer in der Tasche und einen Plan, der zu deinen Zielen und deinem ' +
    'Alltag passt.',
  promo_2:
    'Trainiere, wann und wo es dir passt. Dein Trainer verfolgt deine Fortschritte in der App und hilft dir ' +
    'dranzubleiben.',
  promo_point_1: 'Eine persönliche Bedarfsanalyse',
  promo_point_2: 'Ein Trainingsplan nur für dich',
  promo_point_3: 'Videos und Anleitungen zu den Übungen',
  promo_point_4: 'Tipps zu Ernährung und Gewohnheiten',
  promo_point_5: 'Regelmäßiges Feedback und Anpassungen',
  promo_point_6: 'Chat mit deinem Trainer in der App',
  subscription_header: 'Wähle dein Abo',
  subscription_1: '1 Monat: 1195/Monat',
  subscription_2: '6 Monate: 599/Monat',
  sign_up_header: 'Schreib uns, um dich anzumelden',
  button_text: 'Interesse anmelden',
  email_subject: 'Interesse an PT Online',
  email_content:
    'Hallo Fendra-Kundenservice,\n\nbitte schickt mir weitere Informationen zu PT Online an diese E-Mail-Adresse.',
  whats_included: 'Das ist enthalten',
  choose_plan: 'Wähle ein Paket',
  month: 'Monat',
  months: 'Monate',
  total: 'Gesamt:',
  choose_plan_required: 'Wähle ein Paket, um fortzufahren',
  this_is_how_it_works: 'So funktioniert es',
  needs_analysis: 'Bedarfsanalyse',
  needs_analysis_text: 'Beantworte ein paar Fragen zu deinen Zielen, deiner Erfahrung und deinem Alltag.',
  coach_review: 'Dein Coach legt los',
  coach_review_text: 'Dein Coach geht deine Antworten durch und stellt einen Plan für dich zusammen.',
  coaching_in_app: 'Coaching in der App',
  coaching_in_app_text:
    'Folge deinem Plan, trage deine Workouts ein und bleib mit deinem Coach in Kontakt, alles in der App.',
};
