/*
 * Gives the Swedish wording of the same edition as the Croatian file beside it: "session" for a
 * workout and "coachade program" for a course. Its groups mirror the app's keys, and `satisfies
 * Override` has the compiler check them while the object keeps its own inferred shape. Only
 * wording that differs needs an entry, since other keys fall through to the tables beneath. The
 * lifo group carries a whole questionnaire, from the choice of country through instructions and
 * navigation to the labels of the result.
 */
import type { Override } from '@/i18n/types';

/**
 * Swedish needs just one and other, so x_workouts reads "1 session" but "0 sessioner" and "21
 * sessioner". program_info_workouts holds the bare noun, and the number must be drawn beside it.
 * The purchase text quotes "Fokus" and has to follow tabbar.my_training_title. In lifo, the long
 * texts are joined from pieces that end in a space; without it two words would run together. The
 * first tutorial text hands out 4, 3, 2 and 1, and the second allows each number once per
 * statement, so the two must agree. The graph labels belong to fixed sides: Människor is opposite
 * Uppgift, and Aktivitet opposite Eftertanke.
 */
export const override = {
  tabbar: {
    my_training_title: 'Fokus',
    store_title: 'Min kanal',
  },
  home: {
    training_title: 'TorvaneApp',
    active_programs: 'Program',
    x_workouts_imported: {
      one: 'En session importerad.',
      other: '{{count}} sessioner importerade.',
    },
    account: {
      placeholders: {
        privacy: {
          training: 'Visa mina sessioner',
        },
      },
    },
    tab_types: {
      workouts: 'Sessioner',
      courses: 'Coachade program',
    },
    active_program: {
      workout_schedule: 'Schema',
      nutrition: 'Dokument',
    },
  },
  workout: {
    perform_workout: 'Genomför session',
    skip_workout: 'Hoppa över session',
    finish_workout: 'Avsluta session',
    finish_workout_question: 'Spara sessionen?',
    about_workout: 'Om sessionen',
    save_workout: 'Spara session',
    save_workout_question: 'Vill du spara den här sessionen?',
    workout_is_done: 'Du har genomfört sessionen!',
    rate_workout: 'Vad tyckte du om sessionen?',
    resume_alert: {
      title: 'Sessionen pågår',
    },
  },
  shop: {
    storefront_tagline: 'Program, sessioner och coachade program.',
    relevant_programs: 'Bästa programmen för dig',
    relevant_courses: 'Bästa coachade programmen för dig',
    relevant_workouts: 'Bästa sessionerna för dig',
    latest_programs: 'Senaste programmen',
    latest_courses: 'Senaste coachade programmen',
    latest_workouts: 'Senaste sessionerna',
    program_info_workouts: { one: 'session', other: 'sessioner' },
    x_workouts: { one: '{{count}} session', other: '{{count}} sessioner' },
    diet_plan: 'Skriftlig vägledning',
    product_type: {
      program: 'Program',
      workout: 'Sessioner',
      course: 'Coachade program',
      ptonline: 'Coach Online',
    },
    search_result_type: {
      programs: 'Program',
      workouts: 'Sessioner',
      courses: 'Coachade program',
    },
    product_types: {
      workout: {
        title: 'Sessioner',
      },
      program: {
        title: 'Program',
      },
    },
    program_purchased: 'Tryck på ”Fokus” för att se alla kommande aktiviteter i programmet.',
  },
  social: {
    workouts: 'Sessioner',
  },
  error_catcher_text: 'Något gick fel. Tryck på OK för att ladda om appen.',
  onboarding: {
    about_you_header: 'Var befinner du dig?',
    about_you_body: 'Berätta var du befinner dig.',
  },
  lifo: {
    lifo: 'LIFO®',
    description: 'LIFO®-metoden hjälper dig att förstå din beteendestil och få ut det mesta av dina styrkor.',
    choose_country_header: 'Var befinner du dig?',
    choose_country_text: 'För att gå vidare till enkäten behöver vi veta var du befinner dig.',
    instructions_intro:
      'Den här enkäten beskriver dina styrkor och din stil, både när det går bra och när du är stressad eller hamnar i en ' +
      'konflikt. Det är inget prov, och det finns inga rätta eller felaktiga svar. Tänk på ett bestämt sammanhang, till ' +
      'exempel ditt arbete eller ditt lag, och svara som du är där just nu, inte som du skulle vilja vara.',
    instructions_tutorial_1:
      'Varje påstående har fyra möjliga avslutningar. Ge 4 till den som är mest lik dig, därefter 3 och 2, och 1 ' +
      'till den som är minst lik dig.',
    instructions_tutorial_2:
      'Använd varje siffra bara en gång per påstående, även när två avslutningar stämmer lika bra. Första intrycket ' +
      'är oftast bäst.',
    instructions_start_button: 'Starta enkäten',
    most: 'Mest',
    least: 'Minst',
    like_me: 'likt mig',
    prev: 'Föregående',
    next: 'Nästa',
    send: 'Skicka',
    survey_error: 'Kontrollera ditt svar',
    thanks: 'Tack!',
    thanks_text: 'Dina svar har sparats',
    see_result: 'Se ditt resultat',
    something_went_wrong: 'Något gick fel',
    try_again: 'Försök igen',
    go_back: 'Gå tillbaka',
    result: 'Resultat av LIFO®-enkäten',
    sg: 'Stödjande Givande (Kvalitet)',
    ct: 'Styrande Tagande (Handling)',
    ch: 'Bevarande Hållande (Förnuft)',
    ad: 'Anpassande Förhandlande (Harmoni)',
    graph_top: 'Människor',
    graph_right: 'Aktivitet',
    graph_bottom: 'Uppgift',
    graph_left: 'Eftertanke',
    table_header_favorable: 'Gynnsamma förhållanden: Föredragen blandning av egenskaper och styrkor',
    intention: 'Avsikt',
    behaviour: 'Beteende',
    effect: 'Effekt',
    sum: 'Summa=90',
  },
} satisfies Override;
