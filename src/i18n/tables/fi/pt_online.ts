/*
 * Provides the Finnish sales and sign-up texts for online personal training. They run from the
 * promotion and its bullet points through plan choice to a three-stage explanation of how the
 * coaching works, and include a ready-made enquiry email.
 */
import type { Section } from '@/i18n/types';

/**
 * Prices are written into the plan labels, so a price change means editing the text; six months at
 * 599 a month comes to 3594. Finnish needs two forms for the period: "1 kuukausi" but "6
 * kuukautta", hence month and months.
 */
export const pt_online: Section<'pt_online'> = {
  header: 'Oma valmentaja, missä ikinä oletkin',
  promo_1:
    'PT Onlinen kanssa personal trainer kulkee taskussasi, ja ohjelma rakennetaan tavoitteidesi ja arkesi mukaan.',
  promo_2:
    'Treenaa silloin ja siellä, missä sinulle sopii. Valmentajasi seuraa edistymistäsi sovelluksessa ja auttaa ' +
    'pysymään vauhdissa.',
  promo_point_1: 'Henkilökohtainen tarvekartoitus',
  promo_point_2: 'Sinulle tehty treeniohjelma',
  promo_point_3: 'Videot ja ohjeet liikkeisiin',
  promo_point_4: 'Neuvoja ravintoon ja elämäntapoihin',
  promo_point_5: 'Säännöllinen seuranta ja ohjelman päivitykset',
  promo_point_6: 'Chat valmentajan kanssa sovelluksessa',
  subscription_header: 'Valitse tilauksesi',
  subscription_1: '1 kuukausi: 1195/kk',
  subscription_2: '6 kuukautta: 599/kk',
  sign_up_header: 'Ota yhteyttä ja ilmoittaudu',
  button_text: 'Ilmoita kiinnostuksesi',
  email_subject: 'Kiinnostunut PT Onlinesta',
  email_content: 'Hei Fendran asiakaspalvelu,\n\nhaluaisin lisätietoa PT Onlinesta tähän sähköpostiosoitteeseen.',
  whats_included: 'Mitä pakettiin kuuluu',
  choose_plan: 'Valitse paketti',
  month: 'kuukausi',
  months: 'kuukautta',
  total: 'Yhteensä:',
  choose_plan_required: 'Valitse paketti, jotta voit jatkaa',
  this_is_how_it_works: 'Näin se toimii',
  needs_analysis: 'Tarvekartoitus',
  needs_analysis_text: 'Vastaa muutamaan kysymykseen tavoitteistasi, kokemuksestasi ja arjestasi.',
  coach_review: 'Valmentaja ryhtyy töihin',
  coach_review_text: 'Valmentaja käy vastauksesi läpi ja kokoaa sinulle ohjelman.',
  coaching_in_app: 'Valmennus sovelluksessa',
  coaching_in_app_text: 'Seuraa ohjelmaasi, kirjaa treenisi ja pidä yhteyttä valmentajaan, kaikki sovelluksessa.',
};
