/*
 * Holds the German wording of the Fendra edition as one nested record. Unlike the English and
 * Swedish chain texts, which take the chain's name as a parameter, it writes Fendra into the
 * sentences, so it serves that one chain. Most entries are plain strings that lookup reads by
 * dotted key and fills with parameters. The two links and the onboarding questions are computed
 * once, when the module loads: the links from the country code 'de', the questions by
 * questionnaire from texts keyed by code. Those codes match the ones in the English and Swedish
 * texts and must stay untranslated.
 */
import type { Override } from '@/i18n/types';
import { findGymsLink, memberPagesLink } from './links';
import { questionnaire } from './questionnaire';

/**
 * Number keys become string property names, so the key errors.5049 finds its text after lookup
 * splits it at the dots. Reading home.x_have_boosted.mega with count 12 gives "und 12 weitere
 * haben ein High Five gegeben", while the text under four has its 1 written out and takes no
 * number. The >username< in tutorial.shop_text does not have the {{name}} form, so lookup leaves
 * it as it stands. goto_training quotes "Ich" from home.training_title, and the two have to change
 * together. satisfies checks the record against Override without widening its type, so the keys
 * present here stay known.
 */
export const override = {
  tabbar: {
    gym_title: 'News',
    store_title: 'Training',
    gamification_title: 'Aktivieren',
  },
  boost_title: 'High Five',
  single_boost: 'High Five',
  multiple_boosts: 'High Fives',
  action_boost: 'High Five',
  notations: { boosts_x: 'High Fives ({{boosts}})' },
  feed: { no_boosts: 'Noch keine High Fives' },
  overview: 'Übersicht',
  recent_activities: 'Letzte Aktivitäten',
  no_activities_text: 'Du hast noch keine Aktivitäten eingetragen.',
  welcome: 'Willkommen',
  whats_new: 'Das ist neu',
  checked_in: 'Eingecheckt',
  my_membership: 'Meine Mitgliedschaft',
  calendar: 'Kalender',
  no_planned_text: 'Keine Workouts geplant. Buche einen Kurs in deinem Studio oder starte ein neues Programm.',
  function_not_available: 'Funktion nicht verfügbar',
  no_active_membership: 'Du hast keine aktive Mitgliedschaft',
  my_fendra_pages_link: memberPagesLink('de'),
  find_gyms_link: findGymsLink('de'),
  errors: {
    title: 'Hoppla!',
    5049: 'Du brauchst eine aktive Mitgliedschaft, um dich in der App anzumelden',
  },
  home: {
    training_title: 'Ich',
    active_programs_title: 'Aktive Trainingspläne',
    empty_home_text: 'Hier ist noch nichts. Buche einen Kurs bei Fendra oder trage ein Workout ein und leg los!',
    no_hub_workouts:
      'Hier findest du die Workouts, die du als Favoriten gespeichert, gekauft oder selbst erstellt hast',
    no_hub_store_workouts:
      'Hier findest du die Workouts, die du als Favoriten gespeichert, gekauft oder selbst erstellt hast',
    no_coach:
      'Du hast gerade keinen Coach oder PT. Hol dir einen PT oder mach bei einem Bootcamp mit, um gecoacht zu werden.',
    sort_types: {
      store_workouts: 'Von Fendra',
    },
    x_have_boosted: {
      other: '{{count}}× High Five',
      four: 'und 1 weitere Person haben ein High Five gegeben',
      mega: 'und {{count}} weitere haben ein High Five gegeben',
    },
    settings: {
      my_pages: 'Mein Bereich',
      find_gym: 'Studio finden',
      my_training_profile: 'Mein Trainingsprofil',
    },
    active_program: {
      coach: 'PT',
      new_application: 'Warten auf PT',
      new_application_title: 'Dein PT prüft deine Anfrage',
      new_application_text:
        'Sobald dein PT die Anfrage geprüft hat, siehst du hier den Status, und Fragen kannst du im Chat stellen.',
      denied_title: 'Der PT konnte dir leider nicht helfen',
      accepted_title: 'Dein PT hat deine Anfrage angenommen. Tippe unten auf Bezahlen, um loszulegen.',
      questions_title: 'Fragen an deinen PT',
      questions_text: 'Wenn du deinen PT etwas fragen möchtest, nutze den Chat oben.',
    },
  },
  log_activity: {
    add_in_block_button: 'Übung',
    add_rest_button: 'Pause',
  },
  social: { workout_feed: 'Workout-Feed' },
  shop: {
    empty_store: 'Keine Produkte vorhanden',
    goto_shop: 'Zu Vestrio',
    goto_training: 'Zum Bereich „Ich“',
    select_program_date: 'Starten',
    send_workout: 'Workout senden an',
  },
  gym: {
    news_title: 'Neues von Fendra',
    bookings: 'Kurs buchen',
  },
  challenges: {
    to_the_store: 'Zum Training',
  },
  favorites: {
    title: 'Gespeicherte Kurse',
    delete: 'Wird entfernt...',
  },
  workout: {
    plan_workout: 'Planen',
    save_as_performed: 'Speichern',
  },
  tutorial: {
    shop_text:
      'Hallo >username<!\n\nHier findest du Trainingspläne und Workouts von Fendra. Such dir aus, was zu dir passt.',
    social_text:
      'Gemeinsam macht Training mehr Spaß!\n\n' +
      'Folge deinen Freunden, gib ihnen ein High Five und gründe eigene Gruppen.',
    challenges_text:
      'Bereit für eine Challenge?\n\nMach hier mit oder erstelle deine eigene und lade deine Trainingspartner ein.',
    mission_text:
      'Willkommen bei deinen Fendra-Missionen!\n\nWähle eine Mission und erreiche ein Ziel nach dem anderen.',
  },
  start: {
    member_info: 'Melde dich mit den Daten deiner Fendra-Mitgliedschaft an',
    errors: {
      5002: 'E-Mail/Mitgliedsnummer oder Passwort ist falsch',
    },
    onboarding: questionnaire({
      no_answer: 'Keine Antwort',
      summary: 'Zusammenfassung',
      questions: {
        WHAT: 'Welche Art von Training planst du bei Fendra?',
        WHY: 'Was möchtest du mit deinem Training erreichen?',
        FREQUENCY: 'Wie oft möchtest du trainieren?',
        EXPERIENCE: 'Wie viel Erfahrung hast du mit dem Training im Studio?',
      },
      options: {
        MOBILITY: 'Beweglichkeitstraining',
        CARDIO: 'Ausdauertraining',
        STRENGTH: 'Krafttraining',
        GROUP: 'Gruppenkurse',
        FOCUS: 'Gezieltes Training für meine Sportart',
        OTHER: 'Etwas anderes',
        WEIGHT: 'Mein Wunschgewicht erreichen',
        SHAPE: 'Fitter aussehen',
        WELLBEING: 'Weniger Stress und mehr Energie',
        HEALTH: 'Gesund bleiben und Verletzungen vorbeugen',
        REHAB: 'Nach einer Verletzung oder Krankheit wieder fit werden',
        PERFORMANCE: 'In einer anderen Sportart besser werden',
        NONE: 'Ich habe kein bestimmtes Ziel',
        HIGH: 'Mehrmals pro Woche',
        WEEKLY: 'Etwa einmal pro Woche',
        MONTHLY: 'Ein- bis zweimal im Monat',
        LOW: 'Ab und zu',
        BEGINNER: 'Ich gehe selten oder nie ins Studio und kenne mich mit Übungen und Geräten kaum aus',
        INTERMEDIATE: 'Ich gehe ab und zu ins Studio und kenne einige Übungen und Geräte',
        EXPERIENCED: 'Ich gehe regelmäßig ins Studio und fühle mich mit Übungen und Geräten sicher',
      },
    }),
  },
  onboarding: {
    first: 'Schön, dass du dein Training mit uns weiterbringen möchtest!',
    middle: 'In den nächsten Schritten fragen wir dich nach ein paar Angaben.',
    second: "Los geht's!",
    skip: 'Später',
    about_you_header: 'Erzähl uns mehr über dich!',
    about_you_body: 'Damit berechnen wir Kalorien und BMI, du kannst den Schritt aber auch überspringen.',
    personal_header: 'Mach die App zu deiner!',
    personal_body: 'Mit Name und Bild wird dein Profil persönlich und für Freunde leichter zu finden.',
    push_title: 'Erlaube Push-Mitteilungen und hol mehr aus der App heraus!',
    push_description: 'Behalte Buchungen, Challenges, High Fives von Freunden und Neues aus deinem Studio im Blick.',
    done_title: 'Super, alles erledigt!',
    done_description: 'Jetzt kannst du die App entdecken!',
  },
  doorValidation: {
    title: 'Scannen und öffnen',
    qrtitle: 'QR-Code anzeigen',
    description: 'Scanne den QR-Code, um die Tür zu öffnen',
    validating: 'Deine Mitgliedschaft wird geprüft...',
    access_granted: 'Komm rein!',
    retry: 'Erneut versuchen',
    errors: {
      incorrect_qr_code: 'Der QR-Code ist ungültig, bitte verwende einen anderen!',
      no_gps_permission: 'Du musst die Ortungsdienste erlauben!',
      gps_disabled: 'GPS ist ausgeschaltet. Schalte es ein, um die Tür zu öffnen',
      gps_permissions_revoked: 'Der Zugriff auf die Ortungsdienste wurde entzogen',
      no_camera_access: 'Die App hat keinen Zugriff auf die Kamera',
      unable_start_settings: 'Die Einstellungen konnten nicht geöffnet werden',
      age_error: 'Du musst mindestens 15 Jahre alt sein, um dieses Studio ohne Begleitung zu betreten',
    },
  },
} satisfies Override;
