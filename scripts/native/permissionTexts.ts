/*
 * Holds the sentences that iOS shows when it asks the member for a permission, in each language of
 * the app, and hands them out under the keys of iOS's Info.plist. A caller gives the app's name,
 * what the app can do and one language, and gets a plain record for that language. The sentences
 * are stored once under short names of their own, and only permissionTexts knows which iOS key
 * takes which. So a wording changes in the table, while a new permission needs a name, a sentence
 * in each language and a key.
 */
import type { Language } from '../../src/config/languages';

/**
 * The table below is a Record over these names and over Language, so the compiler asks for each
 * sentence in each language, and refuses a name that is not listed here. The names are not those
 * of iOS: calendar and reminders each serve two of its keys. The sentences for scan and door never
 * name the app and begin as a continuation, such as "It also", so they make sense only behind
 * camera and location. The others hold {name} exactly once, though not always at the start, as
 * facebook shows.
 */
type Text =
  | 'camera'
  | 'scan'
  | 'photos'
  | 'savePhotos'
  | 'sound'
  | 'location'
  | 'door'
  | 'calendar'
  | 'reminders'
  | 'steps'
  | 'healthData'
  | 'casting'
  | 'facebook';

/** Why iOS asks the member for something. `scan` and `door` follow `camera` and `location` where the app opens doors. */
const texts: Record<Language, Record<Text, string>> = {
  en: {
    camera: '{name} uses the camera for the photos that you add to your diary, posts and profile.',
    scan: "It also scans the code at your gym's door.",
    photos: '{name} shows your photos so that you can add them to your diary, posts and profile.',
    savePhotos: '{name} saves a picture to your photos when you choose so.',
    sound: '{name} records sound only with a video that you take for a web page.',
    location: '{name} shows you where you are on a map.',
    door: "It also opens your gym's door when you stand before it.",
    calendar: '{name} adds the workouts and classes that you choose to your calendar.',
    reminders: '{name} does not use your reminders.',
    steps: '{name} adds your steps to your diary.',
    healthData: '{name} does not change your health data.',
    casting: '{name} looks in your network for devices that can play videos.',
    facebook: 'Facebook needs this to sign you in to {name}. Otherwise, use your e-mail.',
  },
  sv: {
    camera: '{name} använder kameran för bilderna som du lägger till i din dagbok, i inlägg och i din profil.',
    scan: 'Appen skannar också koden vid dörren till ditt gym.',
    photos: '{name} visar dina bilder så att du kan lägga till dem i din dagbok, i inlägg och i din profil.',
    savePhotos: '{name} sparar en bild bland dina bilder när du väljer det.',
    sound: '{name} spelar bara in ljud till en video som du filmar för en webbsida.',
    location: '{name} visar var du är på en karta.',
    door: 'Appen öppnar också dörren till ditt gym när du står framför den.',
    calendar: '{name} lägger till passen och klasserna som du väljer i din kalender.',
    reminders: '{name} använder inte dina påminnelser.',
    steps: '{name} lägger till dina steg i din dagbok.',
    healthData: '{name} ändrar inte dina hälsodata.',
    casting: '{name} letar i ditt nätverk efter enheter som kan spela upp videor.',
    facebook: 'Facebook behöver detta för att logga in dig i {name}. Annars kan du använda din e-post.',
  },
  da: {
    camera: '{name} bruger kameraet til de billeder, du føjer til din dagbog, dine opslag og din profil.',
    scan: 'Appen scanner også koden ved døren til dit center.',
    photos: '{name} viser dine billeder, så du kan føje dem til din dagbog, dine opslag og din profil.',
    savePhotos: '{name} gemmer et billede blandt dine billeder, når du vælger det.',
    sound: '{name} optager kun lyd til en video, som du optager til en webside.',
    location: '{name} viser på et kort, hvor du er.',
    door: 'Appen åbner også døren til dit center, når du står foran den.',
    calendar: '{name} føjer de træninger og hold, du vælger, til din kalender.',
    reminders: '{name} bruger ikke dine påmindelser.',
    steps: '{name} føjer dine skridt til din dagbog.',
    healthData: '{name} ændrer ikke dine sundhedsdata.',
    casting: '{name} leder på dit netværk efter enheder, der kan afspille videoer.',
    facebook: 'Facebook skal bruge dette for at logge dig ind i {name}. Ellers kan du bruge din e-mail.',
  },
  de: {
    camera: '{name} nutzt die Kamera für Fotos, die du zu Tagebuch, Beiträgen und Profil hinzufügst.',
    scan: 'Die App scannt damit auch den Code an der Tür deines Studios.',
    photos: '{name} zeigt deine Fotos, damit du sie zu Tagebuch, Beiträgen und Profil hinzufügen kannst.',
    savePhotos: '{name} sichert ein Bild in deinen Fotos, wenn du das wählst.',
    sound: '{name} nimmt nur Ton auf, wenn du ein Video für eine Webseite drehst.',
    location: '{name} zeigt dir auf einer Karte, wo du bist.',
    door: 'Die App öffnet auch die Tür deines Studios, wenn du davor stehst.',
    calendar: '{name} trägt die Trainings und Kurse, die du auswählst, in deinen Kalender ein.',
    reminders: '{name} nutzt deine Erinnerungen nicht.',
    steps: '{name} trägt deine Schritte in dein Tagebuch ein.',
    healthData: '{name} ändert deine Gesundheitsdaten nicht.',
    casting: '{name} sucht in deinem Netzwerk nach Geräten, die Videos abspielen können.',
    facebook: 'Facebook braucht das, um dich bei {name} anzumelden. Sonst kannst du deine E-Mail-Adresse nutzen.',
  },
  nb: {
    camera: '{name} bruker kameraet til bildene du legger til i dagboken, innleggene og profilen din.',
    scan: 'Appen skanner også koden ved døren til senteret ditt.',
    photos: '{name} viser bildene dine, så du kan legge dem til i dagboken, innleggene og profilen din.',
    savePhotos: '{name} lagrer et bilde blant bildene dine når du velger det.',
    sound: '{name} tar bare opp lyd til en video du filmer for en nettside.',
    location: '{name} viser deg på et kart hvor du er.',
    door: 'Appen åpner også døren til senteret ditt når du står foran den.',
    calendar: '{name} legger øktene og timene du velger, til i kalenderen din.',
    reminders: '{name} bruker ikke påminnelsene dine.',
    steps: '{name} legger skrittene dine til i dagboken.',
    healthData: '{name} endrer ikke helsedataene dine.',
    casting: '{name} leter i nettverket ditt etter enheter som kan spille av videoer.',
    facebook: 'Facebook trenger dette for å logge deg inn i {name}. Ellers kan du bruke e-postadressen din.',
  },
  hr: {
    camera: '{name} koristi kameru za fotografije koje dodaješ u dnevnik, objave i profil.',
    scan: 'Aplikacija skenira i kod na vratima tvoje teretane.',
    photos: '{name} prikazuje tvoje fotografije kako bi ih bilo moguće dodati u dnevnik, objave i profil.',
    savePhotos: '{name} sprema sliku među tvoje fotografije kad to odabereš.',
    sound: '{name} snima zvuk samo uz videozapis koji snimiš za web-stranicu.',
    location: '{name} ti na karti pokazuje gdje se nalaziš.',
    door: 'Aplikacija otvara i vrata tvoje teretane kad stojiš ispred njih.',
    calendar: '{name} dodaje treninge i satove koje odabereš u tvoj kalendar.',
    reminders: '{name} ne koristi tvoje podsjetnike.',
    steps: '{name} dodaje tvoje korake u dnevnik.',
    healthData: '{name} ne mijenja tvoje zdravstvene podatke.',
    casting: '{name} u tvojoj mreži traži uređaje koji mogu reproducirati videozapise.',
    facebook: 'Facebook to treba kako bi te prijavio u aplikaciju {name}. Inače možeš koristiti e-poštu.',
  },
  fi: {
    camera: '{name} käyttää kameraa kuviin, joita lisäät päiväkirjaasi, julkaisuihisi ja profiiliisi.',
    scan: 'Sovellus lukee kameralla myös kuntosalisi ovella olevan koodin.',
    photos: '{name} näyttää kuvasi, jotta voit lisätä niitä päiväkirjaasi, julkaisuihisi ja profiiliisi.',
    savePhotos: '{name} tallentaa kuvan kuviisi, kun valitset niin.',
    sound: '{name} tallentaa ääntä vain videoon, jonka kuvaat verkkosivua varten.',
    location: '{name} näyttää kartalla, missä olet.',
    door: 'Sovellus myös avaa kuntosalisi oven, kun seisot sen edessä.',
    calendar: '{name} lisää valitsemasi treenit ja tunnit kalenteriisi.',
    reminders: '{name} ei käytä muistutuksiasi.',
    steps: '{name} lisää askeleesi päiväkirjaasi.',
    healthData: '{name} ei muuta terveystietojasi.',
    casting: '{name} etsii verkostasi laitteita, jotka voivat toistaa videoita.',
    facebook: 'Facebook tarvitsee tätä kirjatakseen sinut palveluun {name}. Muuten voit käyttää sähköpostiosoitettasi.',
  },
};

/** The texts under the names that iOS has for them. */
export function permissionTexts(
  app: { name: string; opensDoors: boolean; hasFacebook: boolean },
  language: Language,
): Record<string, string> {
  // Looks up each part in the one language, puts in the app's name and joins the sentences with a
  // space, in the order given. For an app named Fjord, location and door in English give "Fjord
  // shows you where you are on a map. It also opens your gym's door when you stand before it."
  // Replacing with a string changes only the first {name} of a sentence, so a translation that
  // held it twice would show the second one to the member as it stands.
  const say = (...parts: Text[]) => parts.map((part) => texts[language][part].replace('{name}', app.name)).join(' ');
  // Twelve keys are there for each app, and the one for tracking makes thirteen. Without Facebook,
  // spreading false adds nothing, so that key is missing rather than empty. withoutFacebookAtStart
  // also takes a hasFacebook and, when it is false, keeps the tracking module out of the pods, so
  // both need the same answer: a linked module without its text would leave iOS nothing to show.
  // Calendars and reminders stand under two keys each, because newer systems ask for full access
  // under a name of its own, and both must say the same.
  return {
    NSCameraUsageDescription: app.opensDoors ? say('camera', 'scan') : say('camera'),
    NSPhotoLibraryUsageDescription: say('photos'),
    // For what web pages offer. Without the text, iOS would end the app.
    NSPhotoLibraryAddUsageDescription: say('savePhotos'),
    NSMicrophoneUsageDescription: say('sound'),
    NSLocationWhenInUseUsageDescription: app.opensDoors ? say('location', 'door') : say('location'),
    NSCalendarsUsageDescription: say('calendar'),
    NSCalendarsFullAccessUsageDescription: say('calendar'),
    NSHealthShareUsageDescription: say('steps'),
    NSLocalNetworkUsageDescription: say('casting'),
    ...(app.hasFacebook && { NSUserTrackingUsageDescription: say('facebook') }),
    // The app does neither, but the modules are linked with both, and the store asks for a text.
    NSRemindersUsageDescription: say('reminders'),
    NSRemindersFullAccessUsageDescription: say('reminders'),
    NSHealthUpdateUsageDescription: say('healthData'),
  };
}
