/*
 * Holds the Swedish texts that lead a new member through the first questions, from the welcome to
 * the closing message. The top level has the general texts and buttons, and each group of
 * questions has its own nested group. These groups are typed one by one after the English tree, so
 * similar groups need not share key names.
 */
import type { Section } from '@/i18n/types';

/**
 * Key names vary between the groups: goals uses header and body where interests, levels, amount
 * and equipment use heading and paragraph, and the chosen items sit under top_three in goals but
 * under chosen in interests and equipment. A path copied from one group may therefore not exist in
 * another. In steps, {{step}} is the current number and {{steps}} the total, so 2 and 5 give "Steg
 * 2 av 5". The placeholders ask for kilograms and centimetres, and the errors ask for digits, so
 * the input has to be read in those units.
 */
export const onboarding: Section<'onboarding'> = {
  welcome: 'Välkommen!',
  first: 'Vad kul att du vill följa med oss på den här resan!',
  middle: 'Några snabba frågor hjälper oss att anpassa appen efter dig och din träning.',
  second: 'Nu kör vi!',
  code_title: 'Har du en kod?',
  code_description: 'Om du har en kod aktiverar du den här.',
  code_activated: 'Aktiverade koder',
  about_you_header: 'Berätta lite om dig själv.',
  about_you_body: 'Vi använder din längd och vikt för att räkna ut ditt BMI och hur många kalorier du förbränner.',
  personal_header: 'Gör appen mer personlig',
  personal_body: 'Lägg till namn och bild så att dina vänner kan hitta dig.',
  add_profile_image: 'Lägg till bild',
  push_title: 'Varför ska jag tillåta pushnotiser?',
  push_description:
    'Vi säger till när en vän boostar eller kommenterar din träning.\n\n' +
    'Du får också veta direkt när din coach skriver eller något händer i dina grupper och utmaningar.\n\n' +
    'Du kan när som helst stänga av notiserna i telefonens inställningar.',
  allow: 'Tillåt notiser',
  skip: 'Hoppa över',
  locations_title: 'Anslut',
  locations_description:
    'Anslut ditt konto med samma e-postadress och lösenord som i vår bokningsapp, så loggas din träning ' +
    'automatiskt.\n\n' +
    'Receptionen hjälper dig gärna. Du kan också ansluta senare från din profil.',
  done_title: 'Allt klart!',
  done_description: 'Nu kan du börja utforska appen.',
  complete: 'Slutför',
  steps: 'Steg {{step}} av {{steps}}',
  placeholders: {
    birth_date: 'Födelsedag',
    weight: 'Vikt (kg)',
    length: 'Längd (cm)',
    firstName: 'Förnamn',
    lastName: 'Efternamn',
  },
  save_button: {
    next: 'Nästa',
    saving: 'Sparar...',
    save: 'Spara',
  },
  errors: {
    weight_digits: 'Ange vikten med siffror.',
    length_digits: 'Ange längden med siffror.',
  },
  location: {
    heading: 'Var tränar du helst?',
    paragraph: 'Välj en eller flera platser',
    home: 'Hemma',
    outside: 'Utomhus',
    gym: 'På gymmet',
  },
  goals: {
    header: 'Vilka är dina mål?',
    body: 'Välj de mål som är viktigast för dig.',
    top_three: {
      header: 'Dina mål',
      selection_empty: 'Du har inte valt några mål',
    },
  },
  interests: {
    heading: 'Vilken typ av träning är du intresserad av?',
    paragraph: 'Välj aktiviteter som du gillar eller vill prova.',
    chosen: {
      header: 'Dina valda intressen',
      selection_empty: 'Du har inte valt några intressen',
    },
    search: 'Sök efter en aktivitet',
  },
  levels: {
    heading: 'Hur ser din träningsnivå ut idag?',
    paragraph: 'Välj den nivå som stämmer bäst.',
  },
  amount: {
    heading: 'Berätta om din bakgrund.',
    paragraph: 'Dina svar hjälper oss att föreslå träning som passar din vecka.',
    durations: 'Hur långt får ett pass vara?',
    frequencies: 'Hur många gånger i veckan vill du träna?',
  },
  equipment: {
    heading: 'Vilken utrustning har du tillgång till?',
    paragraph: 'Välj den utrustning du kan använda.',
    chosen: {
      header: 'Din valda utrustning',
      selection_empty: 'Du har inte valt någon utrustning',
    },
    search: 'Sök efter utrustning',
  },
  generating: {
    heading: 'Vi anpassar butiken efter dina val!',
    body: 'Du kan ändra dina val när du vill.\nÖppna bara menyn med tre prickar i butiken.',
  },
};
