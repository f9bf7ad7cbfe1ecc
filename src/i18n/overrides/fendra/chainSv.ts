import type { Override } from '@/i18n/types';
import { findGymsLink } from './links';
import { questionnaire } from './questionnaire';

/** What Fendra and Kelstad both say, each under its own name. */
export const chainTexts = (chain: string) =>
  ({
    tabbar: {
      gym_title: 'Nyheter',
      store_title: 'Träning',
      gamification_title: 'Aktivera',
    },
    boost_title: 'High Five',
    single_boost: 'High Five',
    multiple_boosts: 'High Fives',
    action_boost: 'High Five',
    notations: { boosts_x: 'High Fives ({{boosts}})' },
    feed: { no_boosts: 'Inga High Fives än' },
    welcome: 'Välkommen',
    whats_new: 'Senaste nytt',
    checked_in: 'Incheckad',
    my_membership: 'Mitt medlemskap',
    calendar: 'Kalender',
    no_planned_text: 'Inga planerade pass. Boka ett pass på ditt gym eller starta ett nytt program.',
    function_not_available: 'Funktionen är inte tillgänglig',
    no_active_membership: 'Du har inget aktivt medlemskap',
    find_gyms_link: findGymsLink('se'),
    errors: {
      title: 'Hoppsan!',
      5049: 'Du behöver ett aktivt medlemskap för att kunna logga in i appen',
    },
    home: {
      training_title: 'Jag',
      active_programs_title: 'Aktiva träningsprogram',
      no_hub_workouts: 'Här hittar du passen som du har sparat som favoriter, köpt eller skapat själv',
      no_hub_store_workouts: 'Här hittar du passen som du har sparat som favoriter, köpt eller skapat själv',
      no_coach: 'Du har ingen coach eller PT just nu. Skaffa en PT eller gå med i ett bootcamp för att bli coachad.',
      sort_types: {
        store_workouts: `Från ${chain}`,
      },
      x_have_boosted: {
        other: '{{count}} High Five',
        four: 'och 1 till har gett en High Five',
        mega: 'och {{count}} andra har gett en High Five',
      },
      settings: {
        privacy: 'Personuppgiftspolicy',
        my_pages: 'Mina sidor',
        find_gym: 'Hitta gym',
        my_training_profile: 'Min träningsprofil',
      },
      active_program: {
        coach: 'PT',
        new_application: 'Väntar på PT',
        new_application_title: 'Din PT går igenom din ansökan',
        new_application_text: 'Statusen visas här när din PT har gått igenom ansökan, och frågor ställer du i chatten.',
        denied_title: 'PT:n kunde tyvärr inte hjälpa dig',
        accepted_title: 'Din PT har godkänt din ansökan. Tryck på betalknappen nedan för att komma igång.',
        questions_title: 'Frågor till din PT',
        questions_text: 'Använd chatten ovan om du vill fråga din PT något.',
      },
    },
    log_activity: {
      add_in_block_button: 'Övning',
      add_rest_button: 'Vila',
      create_template_title: 'Skapa eget pass',
    },
    shop: {
      empty_store: 'Inga produkter att visa',
      goto_shop: 'Gå till Vestrio',
      goto_training: 'Gå till Jag',
      select_program_date: 'Starta',
      send_workout: 'Skicka passet till',
      product_type: {
        ptonline: 'PT online',
      },
    },
    gym: {
      news_title: `Nyheter från ${chain}`,
      bookings: 'Boka pass',
    },
    social: {
      workout_feed: 'Träningsflöde',
    },
    challenges: {
      to_the_store: 'Till träningen',
      challenges: 'Dina utmaningar',
    },
    favorites: {
      title: 'Sparade pass',
      delete: 'Tar bort sparat pass...',
    },
    workout: {
      plan_workout: 'Planera',
      save_as_performed: 'Spara',
    },
    gamification: {
      ongoing_streak: 'Pågående streak',
    },
    start: {
      skip_button: 'Ta en titt',
      member_info: `Logga in med uppgifterna som är kopplade till ditt medlemskap hos ${chain}`,
      fields: {
        email_placeholder: ' E-post/medlems-ID',
      },
      errors: {
        5002: 'Fel e-post/medlems-ID eller lösenord',
      },
      onboarding: questionnaire({
        no_answer: 'Inget svar',
        summary: 'Sammanfattning',
        questions: {
          WHAT: `Vilken typ av träning planerar du att göra hos ${chain}?`,
          WHY: 'Vad är syftet med din träning?',
          FREQUENCY: 'Hur ofta planerar du att träna?',
          EXPERIENCE: 'Hur van är du vid att träna på gym?',
        },
        options: {
          MOBILITY: 'Rörlighetsträning',
          CARDIO: 'Konditionsträning',
          STRENGTH: 'Styrketräning',
          GROUP: 'Gruppträning',
          FOCUS: 'Specialträning för min idrott',
          OTHER: 'Annat',
          WEIGHT: 'Att nå min idealvikt',
          SHAPE: 'Att få en mer vältränad kropp',
          WELLBEING: 'Att stressa mindre och få mer energi',
          HEALTH: 'Att hålla mig frisk och förebygga skador',
          REHAB: 'Att komma tillbaka efter skada eller sjukdom',
          PERFORMANCE: 'Att prestera bättre i en annan idrott',
          NONE: 'Jag har inget särskilt mål',
          HIGH: 'Flera gånger i veckan',
          WEEKLY: 'Ungefär en gång i veckan',
          MONTHLY: 'En eller två gånger i månaden',
          LOW: 'Då och då',
          BEGINNER: 'Jag går sällan eller aldrig på gym och kan inte så mycket om övningar och utrustning',
          INTERMEDIATE: 'Jag går på gym då och då och kan en del om övningar och utrustning',
          EXPERIENCED: 'Jag går på gym regelbundet och känner mig trygg med övningar och utrustning',
        },
      }),
    },
    onboarding: {
      first: 'Vad kul att du vill utveckla din träning med oss!',
      middle: 'I de kommande stegen ber vi om lite information om dig.',
      second: 'Nu kör vi!',
      about_you_header: 'Berätta mer om dig själv!',
      about_you_body: 'Vi behöver det här för att räkna ut kalorier och BMI, men du kan hoppa över steget om du vill.',
      personal_header: 'Gör appen till din!',
      personal_body: 'Med namn och bild blir din profil personlig och lättare för vänner att hitta.',
      push_title: 'Tillåt pushnotiser för en bättre upplevelse!',
      push_description:
        'Håll koll på dina bokningar, dina utmaningar, High Fives från vänner och nyheter från ditt gym.',
      done_title: 'Toppen, allt är klart!',
      done_description: 'Nu kan du börja utforska appen!',
    },
    doorValidation: {
      title: 'Skanna för att öppna',
      qrtitle: 'Visa QR-kod',
      description: 'Skanna QR-koden för att låsa upp dörren',
      validating: 'Kontrollerar ditt medlemskap...',
      access_granted: 'Välkommen in!',
      retry: 'Försök igen',
      errors: {
        incorrect_qr_code: 'QR-koden är inte giltig, använd en annan!',
        no_gps_permission: 'Du behöver tillåta platstjänster!',
        gps_disabled: 'GPS är avstängd, slå på den för att kunna öppna dörren',
        gps_permissions_revoked: 'Åtkomsten till platstjänster har återkallats',
        no_camera_access: 'Appen har inte tillgång till kameran',
        unable_start_settings: 'Det gick inte att öppna inställningarna',
        age_error: 'Du måste ha fyllt 15 år för att få komma in på den här klubben utan en vuxen',
      },
    },
  }) satisfies Override;
