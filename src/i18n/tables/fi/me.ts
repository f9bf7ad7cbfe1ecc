/*
 * Provides two Finnish parts of the home section: the texts for connected services and those for
 * body composition results. The two exports are independent of each other, and each is typed by
 * its own key within the home section. The connection texts are filled with service, app and
 * policy link values at display time, while the measurement texts are fixed labels and
 * explanations with no placeholders.
 */
import type { Section } from '@/i18n/types';

/**
 * These texts match the homeConnections export in homeConnections.ts word for word, so a wording
 * change has to be made in both to keep them alike. Double braces mark values filled in by name:
 * {{service}}, {{appname}} and {{policylink}} must survive any rewording. The Withings line is in
 * double quotes because the Finnish word contains an apostrophe.
 */
export const homeConnections: Section<'home'>['connections'] = {
  title: 'Yhteydet',
  imports: 'Tuonnit',
  connect: 'Yhdistä',
  connected: 'Yhdistetty',
  apple_health_title: 'Apple Terveys',
  apple_health: 'Tuo terveys- ja aktiivisuustietosi Applen Terveys-sovelluksesta.',
  google: 'Tuo aktiivisuustietosi Google Fitistä.',
  runkeeper: 'Tuo juoksusi ja muut treenisi Runkeeperistä.',
  fitbit: 'Tuo askeleesi ja painosi Fitbitistä.',
  garmin: 'Tuo Garminilla tallentamasi suoritukset.',
  withings: "Tuo tiedot Withings-vaa'asta tai -aktiivisuusrannekkeesta.",
  mapmyfitness: 'Tuo treenisi Under Armourin sovelluksista.',
  polar: 'Tuo Polarilla tallentamasi treenit.',
  autosync_workouts: 'Tuo treenit',
  autosync_weight: 'Tuo paino',
  autosync_steps: 'Tuo askeleet',
  autosync_nutrition: 'Tuo ravintotiedot',
  remove_title: 'Poista yhteys',
  remove_text: 'Haluatko poistaa yhteyden? Tästä palvelusta ei enää tuoda uusia tietoja.',
  consent: {
    consent_approval: 'Hyväksy yllä oleva',
    services: {
      default:
        'Kun yhdistät palvelun {{service}}, {{appname}} saa luvan hakea ja käsitellä {{service}}-tilisi ja ' +
        'laitteidesi tietoja.\n\n' +
        'Tietojasi käsitellään tietosuojakäytäntömme mukaisesti: {{policylink}}\n\n' +
        'Voit katkaista yhteyden milloin tahansa.',
      fitbit:
        'Kun yhdistät Fitbitin, {{appname}} saa luvan hakea ja käsitellä Fitbit-tilisi ja laitteidesi tietoja. ' +
        'Haemme askeleesi ja painomerkintäsi.\n\n' +
        'Tietojasi käsitellään tietosuojakäytäntömme mukaisesti: {{policylink}}\n\n' +
        'Voit katkaista yhteyden ja poistaa tuodut tiedot milloin tahansa.',
      runkeeper:
        'Kun yhdistät Runkeeperin, {{appname}} saa luvan hakea ja käsitellä Runkeeper-tilisi ja laitteidesi ' +
        'tietoja.\n\n' +
        'Tietojasi käsitellään tietosuojakäytäntömme mukaisesti: {{policylink}}\n\n' +
        'Voit katkaista yhteyden ja poistaa tuodut tiedot milloin tahansa.',
      garmin: '',
      withings: '',
      mapmyfitness: '',
      polar: '',
      apple_health: '',
      googlefit: '',
    },
    settings: {
      title: 'Tuontiasetukset',
      description: 'Valitse, mitä tuodaan automaattisesti.',
      description_no_settings: 'Yhdistetty palveluun {{service}}',
      delete_content: 'Poista kaikki tiedot',
      delete_warning: 'Kaikki tästä palvelusta tuodut tiedot poistetaan. Tätä ei voi perua.',
    },
  },
};

/**
 * Keys ending in _info explain the analysis whose title shares their stem, so title and
 * explanation should be edited together. Several explanations carry facts the reader relies on:
 * 100 % is the reference for the user's height and gender, a visceral fat level under 10 counts as
 * healthy, and plus means gain while minus means lose. The score suffix starts with a slash so it
 * can follow a number: 82 reads "82/100 pistettä". SMM and PBF stay as abbreviations, which the
 * explanations introduce in brackets after the Finnish terms.
 */
export const homeMeasurements: Section<'home'>['measurements'] = {
  inbody_result_title: 'InBody-tulos',
  inbody_score: 'InBody-pisteet',
  of_100_points: '/100 pistettä',
  inbody_id: 'InBody-tunnus:',
  segmental_analysis: 'Kehon osien analyysi',
  segmental_analysis_info:
    'Lihasanalyysi näyttää, miten rasvaton massasi jakautuu käsiin, jalkoihin ja keskivartaloon. Sen avulla huomaat ' +
    'erot vasemman ja oikean puolen tai ylä- ja alavartalon välillä.\n\n' +
    'Rasva-analyysi näyttää, miten kehosi rasva jakautuu samoihin osiin. 100 % on pituutesi ja sukupuolesi mukainen ' +
    'viitearvo.',
  muscle_fat_analysis: 'Lihas-rasva-analyysi',
  muscle_fat_analysis_info:
    'Vertaa painoasi, lihasmassaasi (SMM) ja rasvamassaasi viitealueisiin. Yhdessä kolme palkkia kertovat lihasten ' +
    'ja rasvan suhteen.',
  obesity_analysis: 'Painoanalyysi',
  obesity_analysis_info:
    'BMI perustuu vain pituuteen ja painoon. Rasvaprosentti (PBF) kertoo, kuinka suuri osa painostasi on rasvaa, ja ' +
    'kuvaa siksi kehonkoostumusta paremmin.',
  body_composition_history: 'Kehonkoostumuksen historia',
  body_composition_history_info:
    'Näyttää, miten painosi, lihasmassasi ja rasvasi ovat muuttuneet mittauksesta toiseen. Mittaa samaan aikaan ' +
    'päivästä, niin tulokset ovat vertailukelpoisia.',
  visceral_fat_level: 'Viskeraalirasvan taso',
  visceral_fat_level_info: 'Arvio sisäelimiä ympäröivästä rasvasta. Alle 10:n tasoa pidetään terveellisenä.',
  weight_control: 'Painokontrolli',
  weight_control_info:
    'Ehdottaa, paljonko rasvaa ja lihasta kannattaa lisätä (+) tai vähentää (-), jotta kehonkoostumus olisi ' +
    'tasapainossa.',
  lean_analysis: 'Lihasanalyysi',
  fat_analysis: 'Rasva-analyysi',
  left: 'VASEN',
  right: 'OIKEA',
  weight: 'Paino',
  smm: 'SMM',
  body_fat_mass: 'Rasvamassa',
  kg_parenthesis: '(kg)',
  bmi: 'BMI',
  pbf: 'PBF',
  body_mass_index: 'Painoindeksi',
  percent_body_fat: 'Rasvaprosentti',
  weight_kg: 'Paino (kg)',
  smm_kg: 'Lihasmassa (kg)',
  pbf_percent: 'Rasvaprosentti (%)',
  target_weight: 'Tavoitepaino',
  fat_control: 'Rasvakontrolli',
  muscle_control: 'Lihaskontrolli',
  pounds: 'lb',
  stones: 'st',
  kg: 'kg',
  value_descriptor: {
    under: 'Alle',
    normal: 'Normaali',
    over: 'Yli',
    low: 'Matala',
  },
};
