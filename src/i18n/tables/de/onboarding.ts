/*
 * Supplies the German wording for introducing a new user to the app, from the greeting through
 * personal details, permissions and training preferences to the closing texts. It uses the same
 * keys as the Danish onboarding table, so a key path used for one language also finds its text in
 * the other. Users are addressed with the informal "du" throughout, and new strings need the same
 * tone. Apart from the step counter, the texts are fixed.
 */
import type { Section } from '@/i18n/types';

/**
 * For step 3 of 8, the steps text becomes "Schritt 3 von 8"; both marker names stay in English.
 * The keys locations_title and locations_description concern linking a booking account, while the
 * similarly named location group asks where the user likes to train. The value of second is in
 * double quotes because it contains an apostrophe, which would end a single-quoted string. In
 * push_description, \n\n separates three paragraphs, whereas the single \n in generating.body only
 * starts a new line. The selection_empty texts stand in for a list when nothing was chosen, so
 * each names its own subject: goals, interests or equipment.
 */
export const onboarding: Section<'onboarding'> = {
  welcome: 'Willkommen!',
  first: 'Schön, dass du auf dieser Reise dabei bist!',
  middle: 'Mit ein paar kurzen Fragen passen wir die App an dich und dein Training an.',
  second: "Auf geht's!",
  code_title: 'Hast du einen Code?',
  code_description: 'Wenn du einen Code hast, aktiviere ihn hier.',
  code_activated: 'Aktivierte Codes',
  about_you_header: 'Erzähl uns ein wenig von dir.',
  about_you_body: 'Aus Größe und Gewicht berechnen wir deinen BMI und deinen Kalorienverbrauch.',
  personal_header: 'Mach deine App persönlicher',
  personal_body: 'Füge deinen Namen und ein Bild hinzu, damit deine Freunde dich finden.',
  add_profile_image: 'Bild hinzufügen',
  push_title: 'Warum sollte ich Push-Mitteilungen erlauben?',
  push_description:
    'Wir sagen dir Bescheid, wenn Freunde dich anfeuern oder dein Training kommentieren.\n\n' +
    'Außerdem erfährst du sofort, wenn dein Coach schreibt oder sich in deinen Gruppen und Challenges etwas tut.\n\n' +
    'Du kannst Mitteilungen jederzeit in den Einstellungen deines Handys ausschalten.',
  allow: 'Mitteilungen erlauben',
  skip: 'Überspringen',
  locations_title: 'Verbinden',
  locations_description:
    'Verbinde dein Konto mit der E-Mail-Adresse und dem Passwort aus unserer Buchungs-App, dann wird dein Training ' +
    'automatisch eingetragen.\n\n' +
    'Am Empfang helfen wir dir gern. Du kannst die Verbindung auch später in deinem Profil einrichten.',
  done_title: 'Alles erledigt!',
  done_description: 'Jetzt kannst du die App entdecken.',
  complete: 'Abschließen',
  steps: 'Schritt {{step}} von {{steps}}',
  placeholders: {
    birth_date: 'Geburtstag',
    weight: 'Gewicht (kg)',
    length: 'Größe (cm)',
    firstName: 'Vorname',
    lastName: 'Nachname',
  },
  save_button: {
    next: 'Weiter',
    saving: 'Wird gespeichert...',
    save: 'Speichern',
  },
  errors: {
    weight_digits: 'Gib das Gewicht in Ziffern ein.',
    length_digits: 'Gib die Größe in Ziffern ein.',
  },
  location: {
    heading: 'Wo trainierst du gern?',
    paragraph: 'Wähle einen oder mehrere Orte',
    home: 'Zu Hause',
    outside: 'Draußen',
    gym: 'Im Studio',
  },
  goals: {
    header: 'Was sind deine Ziele?',
    body: 'Wähle die Ziele, die dir am wichtigsten sind.',
    top_three: {
      header: 'Deine Ziele',
      selection_empty: 'Du hast keine Ziele ausgewählt',
    },
  },
  interests: {
    heading: 'Welche Art von Training interessiert dich?',
    paragraph: 'Wähle Aktivitäten, die dir Spaß machen oder die du ausprobieren möchtest.',
    chosen: {
      header: 'Deine Interessen',
      selection_empty: 'Du hast keine Interessen ausgewählt',
    },
    search: 'Aktivität suchen',
  },
  levels: {
    heading: 'Wie fit bist du im Moment?',
    paragraph: 'Wähle die Stufe, die am besten zu dir passt.',
  },
  amount: {
    heading: 'Erzähl uns von deinem Trainingsalltag.',
    paragraph: 'Mit deinen Antworten schlagen wir dir Training vor, das in deine Woche passt.',
    durations: 'Wie lange darf ein Workout dauern?',
    frequencies: 'Wie oft pro Woche möchtest du trainieren?',
  },
  equipment: {
    heading: 'Welche Ausrüstung steht dir zur Verfügung?',
    paragraph: 'Wähle alles, womit du trainieren kannst.',
    chosen: {
      header: 'Deine Ausrüstung',
      selection_empty: 'Du hast keine Ausrüstung ausgewählt',
    },
    search: 'Ausrüstung suchen',
  },
  generating: {
    heading: 'Wir richten den Shop nach deinen Wünschen ein!',
    body: 'Du kannst deine Auswahl jederzeit ändern.\nÖffne dazu das Drei-Punkte-Menü im Shop.',
  },
};
