/*
 * Groups two branches of the German home section in one module: the texts for linked services and
 * those for body measurements. The two constants do not refer to each other and can be edited
 * independently. Both hold the same wording as the constants of the same names in
 * homeConnections.ts and homeMeasurements.ts, but as separate objects, so an edit here does not
 * reach those files, and an import path decides which copy is used.
 */
import type { Section } from '@/i18n/types';

/**
 * Three markers are filled in by name: {{service}}, {{appname}} and {{policylink}}. {{service}}
 * occurs twice in the default consent text and once in description_no_settings, where "Garmin"
 * gives "Mit Garmin verbunden"; renaming a marker in one string would leave that spot unfilled.
 * The consent texts are built from pieces joined with +, so the space before each closing quote
 * keeps words apart, and \n\n sets the privacy policy sentence off as its own paragraph. The
 * autosync keys label what can be imported automatically: workouts, weight, steps and nutrition.
 */
export const homeConnections: Section<'home'>['connections'] = {
  title: 'Verbindungen',
  imports: 'Importe',
  connect: 'Verbinden',
  connected: 'Verbunden',
  apple_health_title: 'Apple Health',
  apple_health: 'Importiere deine Gesundheits- und Aktivitätsdaten aus Apple Health.',
  google: 'Importiere deine Aktivitätsdaten aus Google Fit.',
  runkeeper: 'Importiere deine Läufe und andere Workouts aus Runkeeper.',
  fitbit: 'Importiere deine Schritte und dein Gewicht aus Fitbit.',
  garmin: 'Importiere die Aktivitäten, die du mit deiner Garmin aufzeichnest.',
  withings: 'Importiere Daten von deiner Withings-Waage oder deinem Tracker.',
  mapmyfitness: 'Importiere deine Workouts aus den Apps von Under Armour.',
  polar: 'Importiere die Workouts, die du mit deiner Polar aufzeichnest.',
  autosync_workouts: 'Workouts importieren',
  autosync_weight: 'Gewicht importieren',
  autosync_steps: 'Schritte importieren',
  autosync_nutrition: 'Ernährung importieren',
  remove_title: 'Verbindung trennen',
  remove_text: 'Möchtest du die Verbindung trennen? Aus diesem Dienst wird dann nichts Neues mehr importiert.',
  consent: {
    consent_approval: 'Obiges akzeptieren',
    services: {
      default:
        'Wenn du dich mit {{service}} verbindest, erlaubst du {{appname}}, die Daten aus deinem Konto bei ' +
        '{{service}} und von deinen Geräten abzurufen und zu verarbeiten.\n\n' +
        'Deine Daten werden gemäß unserer Datenschutzerklärung behandelt: {{policylink}}\n\n' +
        'Du kannst die Verbindung jederzeit trennen.',
      fitbit:
        'Wenn du dich mit Fitbit verbindest, erlaubst du {{appname}}, die Daten aus deinem Fitbit-Konto und von ' +
        'deinen Geräten abzurufen und zu verarbeiten. Wir rufen deine Schritte und Gewichtseinträge ab.\n\n' +
        'Deine Daten werden gemäß unserer Datenschutzerklärung behandelt: {{policylink}}\n\n' +
        'Du kannst die Verbindung jederzeit trennen und die importierten Daten löschen.',
      runkeeper:
        'Wenn du dich mit Runkeeper verbindest, erlaubst du {{appname}}, die Daten aus deinem Runkeeper-Konto und ' +
        'von deinen Geräten abzurufen und zu verarbeiten.\n\n' +
        'Deine Daten werden gemäß unserer Datenschutzerklärung behandelt: {{policylink}}\n\n' +
        'Du kannst die Verbindung jederzeit trennen und die importierten Daten löschen.',
      garmin: '',
      withings: '',
      mapmyfitness: '',
      polar: '',
      apple_health: '',
    },
    settings: {
      title: 'Importeinstellungen',
      description: 'Wähle, was automatisch importiert werden soll.',
      description_no_settings: 'Mit {{service}} verbunden',
      delete_content: 'Alle Daten löschen',
      delete_warning:
        'Alles, was aus diesem Dienst importiert wurde, wird gelöscht. Das lässt sich nicht rückgängig machen.',
    },
  },
};

/**
 * Texts and labels depend on each other here. muscle_fat_analysis_info speaks of three bars, for
 * weight, skeletal muscle and body fat mass, so it holds only while the chart shows those three.
 * weight_control_info explains the signs: plus means build up and minus means reduce, so a fat
 * value of -3 advises losing 3. In segmental_analysis_info, 100 % is the norm for the person's
 * height and sex, not a maximum, so higher values are possible. The value_descriptor group rates a
 * value against its range, with low as an entry separate from under.
 */
export const homeMeasurements: Section<'home'>['measurements'] = {
  inbody_result_title: 'InBody-Ergebnis',
  inbody_score: 'InBody-Punktzahl',
  of_100_points: '/100 Punkte',
  inbody_id: 'InBody-ID:',
  segmental_analysis: 'Segmentanalyse',
  segmental_analysis_info:
    'Die Magermasseanalyse zeigt, wie sich deine Magermasse auf Arme, Beine und Rumpf verteilt. So erkennst du ' +
    'Unterschiede zwischen links und rechts oder zwischen Ober- und Unterkörper.\n\n' +
    'Die Fettanalyse zeigt, wie sich dein Körperfett auf dieselben Bereiche verteilt. 100 % ist der Normwert für ' +
    'deine Größe und dein Geschlecht.',
  muscle_fat_analysis: 'Muskel-Fett-Analyse',
  muscle_fat_analysis_info:
    'Vergleicht dein Gewicht, deine Skelettmuskelmasse (SMM) und deine Körperfettmasse mit den Normbereichen. ' +
    'Zusammen zeigen die drei Balken das Verhältnis von Muskeln und Fett.',
  obesity_analysis: 'Adipositasanalyse',
  obesity_analysis_info:
    'Der BMI beruht nur auf Größe und Gewicht. Der Körperfettanteil (PBF) zeigt, wie viel deines Gewichts Fett ist, ' +
    'und sagt mehr über deine Körperzusammensetzung aus.',
  body_composition_history: 'Verlauf der Körperzusammensetzung',
  body_composition_history_info:
    'Zeigt, wie sich Gewicht, Muskelmasse und Körperfett von Messung zu Messung verändert haben. Miss immer zur ' +
    'gleichen Tageszeit, damit die Werte vergleichbar sind.',
  visceral_fat_level: 'Viszeralfett',
  visceral_fat_level_info: 'Eine Schätzung des Fetts rund um die Bauchorgane. Ein Wert unter 10 gilt als gesund.',
  weight_control: 'Gewichtskontrolle',
  weight_control_info:
    'Empfiehlt, wie viel Fett und Muskeln du für eine ausgewogene Körperzusammensetzung aufbauen (+) oder abbauen ' +
    '(-) solltest.',
  lean_analysis: 'Magermasse',
  fat_analysis: 'Fettmasse',
  left: 'LINKS',
  right: 'RECHTS',
  weight: 'Gewicht',
  smm: 'SMM',
  body_fat_mass: 'Körperfettmasse',
  kg_parenthesis: '(kg)',
  bmi: 'BMI',
  pbf: 'PBF',
  body_mass_index: 'Body-Mass-Index',
  percent_body_fat: 'Körperfettanteil',
  weight_kg: 'Gewicht (kg)',
  smm_kg: 'Skelettmuskelmasse (kg)',
  pbf_percent: 'Körperfettanteil (%)',
  target_weight: 'Zielgewicht',
  fat_control: 'Fettkontrolle',
  muscle_control: 'Muskelkontrolle',
  pounds: 'lb',
  stones: 'st',
  kg: 'kg',
  value_descriptor: {
    under: 'Unter',
    normal: 'Normal',
    over: 'Über',
    low: 'Niedrig',
  },
};
