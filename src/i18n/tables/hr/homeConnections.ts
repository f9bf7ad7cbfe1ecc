/*
 * Provides the Croatian texts for linking outside health and fitness services, typed as the
 * connections part of the home section. They cover what can be imported, the sync switches,
 * consent, and what happens when a link or its data is removed.
 */
import type { Section } from '@/i18n/types';

/**
 * Croatian inflects names, so the default consent text places the word for "service" before
 * {{service}} and inflects that instead: Polar gives "uslugom Polar". The Fitbit and Runkeeper
 * texts inflect the name directly, which is possible because it is written out. The removal text
 * says only that imports stop, whereas delete_warning says that everything already imported is
 * erased for good; keep that difference clear when rewording.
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
