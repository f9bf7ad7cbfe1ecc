/*
 * Holds the Croatian texts for two parts of the home section: linking outside health services, and
 * showing InBody body measurements. Each constant is typed by an indexed part of Section<'home'>,
 * so the compiler checks its keys against that part alone. The two share no state or strings. The
 * connections texts carry {{...}} markers that stand for values, while the measurement texts are
 * complete as written.
 */
import type { Section } from '@/i18n/types';

/**
 * A service key can occur twice with different jobs: fitbit at the top is a one-line description,
 * while consent.services.fitbit is the long consent text. Croatian inflects names, so the default
 * text puts "uslugom" or "usluge" before {{service}} and the name can stay unchanged: with Polar
 * it opens "Povezivanjem s uslugom Polar". The Fitbit and Runkeeper texts write the name out with
 * its ending instead. Keep the space before each closing quote at a join, or two words merge; \n\n
 * starts a new paragraph. Removing a link only promises that imports stop, whereas delete_warning
 * announces a permanent deletion.
 */
export const homeConnections: Section<'home'>['connections'] = {
  title: 'Povezane usluge',
  imports: 'Uvozi',
  connect: 'Poveži',
  connected: 'Povezano',
  apple_health_title: 'Apple Zdravlje',
  apple_health: 'Uvezi podatke o zdravlju i aktivnosti iz aplikacije Apple Zdravlje.',
  google: 'Uvezi podatke o aktivnosti iz usluge Google Fit.',
  runkeeper: 'Uvezi trčanja i druge treninge iz Runkeepera.',
  fitbit: 'Uvezi korake i težinu iz Fitbita.',
  garmin: 'Uvezi aktivnosti koje bilježiš svojim Garminom.',
  withings: 'Uvezi podatke sa svoje Withings vage ili narukvice.',
  mapmyfitness: 'Uvezi treninge iz aplikacija Under Armour.',
  polar: 'Uvezi treninge koje bilježiš svojim Polarom.',
  autosync_workouts: 'Uvozi treninge',
  autosync_weight: 'Uvozi težinu',
  autosync_steps: 'Uvozi korake',
  autosync_nutrition: 'Uvozi prehranu',
  remove_title: 'Ukloni vezu',
  remove_text: 'Želiš li ukloniti vezu? Iz ove se usluge više ništa neće uvoziti.',
  consent: {
    consent_approval: 'Prihvati navedeno',
    services: {
      default:
        'Povezivanjem s uslugom {{service}} dopuštaš aplikaciji {{appname}} da dohvaća i obrađuje podatke s tvog ' +
        'računa i uređaja usluge {{service}}.\n\n' +
        'Tvoje podatke obrađujemo u skladu s pravilima privatnosti: {{policylink}}\n\n' +
        'Vezu možeš isključiti u bilo kojem trenutku.',
      fitbit:
        'Povezivanjem s Fitbitom dopuštaš aplikaciji {{appname}} da dohvaća i obrađuje podatke s tvog Fitbit računa ' +
        'i uređaja. Dohvaćamo tvoje korake i zapise tjelesne težine.\n\n' +
        'Tvoje podatke obrađujemo u skladu s pravilima privatnosti: {{policylink}}\n\n' +
        'U bilo kojem trenutku možeš isključiti vezu i izbrisati uvezene podatke.',
      runkeeper:
        'Povezivanjem s Runkeeperom dopuštaš aplikaciji {{appname}} da dohvaća i obrađuje podatke s tvog Runkeeper ' +
        'računa i uređaja.\n\n' +
        'Tvoje podatke obrađujemo u skladu s pravilima privatnosti: {{policylink}}\n\n' +
        'U bilo kojem trenutku možeš isključiti vezu i izbrisati uvezene podatke.',
      garmin: '',
      withings: '',
      mapmyfitness: '',
      polar: '',
      apple_health: '',
      googlefit: '',
    },
    settings: {
      title: 'Postavke uvoza',
      description: 'Odaberi što će se automatski uvoziti.',
      description_no_settings: 'Povezano s uslugom {{service}}',
      delete_content: 'Izbriši sve podatke',
      delete_warning: 'Izbrisat će se sve što je uvezeno iz ove usluge. To se ne može poništiti.',
    },
  },
};

/**
 * SMM and PBF stay as international abbreviations, and the _info texts are where they are
 * explained, but BMI becomes the Croatian ITM, so labels and explanations must change together. In
 * the segment text 100 % means the standard value for the user's height and sex, so 110 % is a
 * tenth above standard, not a share of the body. The weight control text ties (+) to gaining and
 * (-) to losing. The units lb, st and kg are symbols and need no translation.
 */
export const homeMeasurements: Section<'home'>['measurements'] = {
  inbody_result_title: 'InBody rezultat',
  inbody_score: 'InBody ocjena',
  of_100_points: '/100 bodova',
  inbody_id: 'InBody ID:',
  segmental_analysis: 'Segmentalna analiza',
  segmental_analysis_info:
    'Analiza nemasne mase pokazuje kako je ona raspoređena po rukama, nogama i trupu. Tako možeš uočiti razlike ' +
    'između lijeve i desne strane ili gornjeg i donjeg dijela tijela.\n\n' +
    'Analiza masti pokazuje kako je tjelesna mast raspoređena po istim dijelovima. 100 % je standardna vrijednost za ' +
    'tvoju visinu i spol.',
  muscle_fat_analysis: 'Analiza mišića i masti',
  muscle_fat_analysis_info:
    'Uspoređuje tvoju težinu, masu skeletnih mišića (SMM) i masu tjelesne masti s normalnim rasponima. Tri trake ' +
    'zajedno pokazuju omjer mišića i masti.',
  obesity_analysis: 'Analiza pretilosti',
  obesity_analysis_info:
    'ITM se temelji samo na visini i težini. Postotak tjelesne masti (PBF) pokazuje koliki dio težine čini mast, što ' +
    'više govori o sastavu tijela.',
  body_composition_history: 'Povijest sastava tijela',
  body_composition_history_info:
    'Pokazuje kako su se tvoja težina, mišićna masa i tjelesna mast mijenjale od mjerenja do mjerenja. Za najbolju ' +
    'usporedbu mjeri se u isto doba dana.',
  visceral_fat_level: 'Razina visceralne masti',
  visceral_fat_level_info: 'Procjena masti oko trbušnih organa. Razina ispod 10 smatra se zdravom.',
  weight_control: 'Kontrola težine',
  weight_control_info: 'Predlaže koliko masti i mišića treba dobiti (+) ili izgubiti (-) za uravnotežen sastav tijela.',
  lean_analysis: 'Nemasna masa',
  fat_analysis: 'Masna masa',
  left: 'LIJEVO',
  right: 'DESNO',
  weight: 'Težina',
  smm: 'SMM',
  body_fat_mass: 'Masa tjelesne masti',
  kg_parenthesis: '(kg)',
  bmi: 'ITM',
  pbf: 'PBF',
  body_mass_index: 'Indeks tjelesne mase',
  percent_body_fat: 'Postotak tjelesne masti',
  weight_kg: 'Težina (kg)',
  smm_kg: 'Masa skeletnih mišića (kg)',
  pbf_percent: 'Postotak tjelesne masti (%)',
  target_weight: 'Ciljna težina',
  fat_control: 'Kontrola masti',
  muscle_control: 'Kontrola mišića',
  pounds: 'lb',
  stones: 'st',
  kg: 'kg',
  value_descriptor: {
    under: 'Ispod',
    normal: 'Normalno',
    over: 'Iznad',
    low: 'Nisko',
  },
};
