/*
 * Gives the Croatian wording that one edition puts in place of the app's general texts: a workout
 * becomes a "sesija" and a course a "vođeni program". The object is plain data in nested groups,
 * and the path through the groups is the key by which a text is read, as in shop.x_workouts. It is
 * sparse, so keys it leaves out take their text from the tables it is laid over. Where a text
 * depends on a count, the forms one, few and other are chosen by the Croatian rules in plurals.ts.
 */
import type { Override } from '@/i18n/types';

/**
 * With a few form present, croatianForm picks from the last digits: x_workouts reads "3 sesije",
 * "5 sesija" and "12 sesija", and 21 goes with one as "21 sesija". The text for one in
 * x_workouts_imported has no {{count}}, so it suits exactly 1; adding few there would send 21 to
 * it as well. program_purchased quotes the tab title "Fokus", so it has to change together with
 * tabbar.my_training_title. "Sesije" stands under home.tab_types, under social and in three shop
 * groups, so a new word must be put in all five places.
 */
export const override = {
  tabbar: {
    my_training_title: 'Fokus',
    store_title: 'Moj kanal',
  },
  home: {
    training_title: 'TorvaneApp',
    active_programs: 'Programi',
    x_workouts_imported: {
      one: 'Uvezena je jedna sesija.',
      other: 'Uvezeno sesija: {{count}}.',
    },
    account: {
      placeholders: {
        privacy: {
          training: 'Prikaži moje sesije',
        },
      },
    },
    tab_types: {
      workouts: 'Sesije',
      courses: 'Vođeni programi',
    },
    active_program: {
      workout_schedule: 'Raspored',
      nutrition: 'Dokument',
    },
  },
  workout: {
    perform_workout: 'Odradi sesiju',
    skip_workout: 'Preskoči sesiju',
    finish_workout: 'Završi sesiju',
    finish_workout_question: 'Spremiti sesiju?',
    about_workout: 'O sesiji',
    save_workout: 'Spremi sesiju',
    save_workout_question: 'Želiš li spremiti ovu sesiju?',
    workout_is_done: 'Sesija je završena!',
    rate_workout: 'Kako ti se svidjela ova sesija?',
    resume_alert: {
      title: 'Ova je sesija u tijeku',
    },
  },
  shop: {
    storefront_tagline: 'Programi, sesije i vođeni programi.',
    relevant_programs: 'Najbolji programi za tebe',
    relevant_courses: 'Najbolji vođeni programi za tebe',
    relevant_workouts: 'Najbolje sesije za tebe',
    latest_programs: 'Najnoviji programi',
    latest_courses: 'Najnoviji vođeni programi',
    latest_workouts: 'Najnovije sesije',
    program_info_workouts: { one: 'sesija', few: 'sesije', other: 'sesija' },
    x_workouts: { one: '{{count}} sesija', few: '{{count}} sesije', other: '{{count}} sesija' },
    diet_plan: 'Pisane smjernice',
    product_type: {
      program: 'Program',
      workout: 'Sesije',
      course: 'Vođeni programi',
      ptonline: 'Coach Online',
    },
    search_result_type: {
      programs: 'Programi',
      workouts: 'Sesije',
      courses: 'Vođeni programi',
    },
    product_types: {
      workout: {
        title: 'Sesije',
      },
      program: {
        title: 'Programi',
      },
    },
    program_purchased: 'Dodirni „Fokus” i pogledaj sve nadolazeće aktivnosti iz ovog programa.',
  },
  social: {
    workouts: 'Sesije',
  },
  error_catcher_text: 'Nešto je pošlo po zlu. Pritisni „U redu” za ponovno učitavanje aplikacije.',
  onboarding: {
    about_you_header: 'Gdje se nalaziš?',
    about_you_body: 'Reci nam gdje se nalaziš.',
  },
  lifo: {
    lifo: 'LIFO®',
    description: 'Metoda LIFO® pomaže ti razumjeti svoj stil ponašanja i najbolje iskoristiti svoje snage.',
    choose_country_header: 'Gdje se nalaziš?',
    choose_country_text: 'Za nastavak na upitnik moramo znati gdje se nalaziš.',
    instructions_intro:
      'Ovaj upitnik opisuje tvoje snage i tvoj stil, i kad sve ide dobro i kad te pritisne stres ili sukob. Nije ispit i ' +
      'nema točnih ni netočnih odgovora. Misli na jedno okruženje, na primjer na svoj posao ili tim, i odgovaraj prema ' +
      'tome kako se u njemu sada ponašaš, a ne kako misliš da bi trebalo.',
    instructions_tutorial_1:
      'Svaka tvrdnja ima četiri moguća završetka. Dodijeli 4 onome koji te najbolje opisuje, zatim 3 i 2, a 1 onome ' +
      'koji te najslabije opisuje.',
    instructions_tutorial_2:
      'Svaki broj upotrijebi samo jednom po tvrdnji, čak i kad ti se dva završetka čine jednako bliskima. Prvi je ' +
      'dojam obično najbolji.',
    instructions_start_button: 'Započni upitnik',
    most: 'Najviše',
    least: 'Najmanje',
    like_me: 'nalik meni',
    prev: 'Prethodno',
    next: 'Sljedeće',
    send: 'Pošalji',
    survey_error: 'Provjeri svoj odgovor',
    thanks: 'Hvala!',
    thanks_text: 'Tvoji su odgovori spremljeni',
    see_result: 'Pogledaj rezultat',
    something_went_wrong: 'Nešto je pošlo po zlu',
    try_again: 'Pokušaj ponovno',
    go_back: 'Natrag',
    result: 'Rezultati upitnika LIFO®',
    sg: 'Podržavanje i davanje (Izvrsnost)',
    ct: 'Kontroliranje i preuzimanje (Akcija)',
    ch: 'Čuvanje i zadržavanje (Razum)',
    ad: 'Prilagođavanje i dogovaranje (Sklad)',
    graph_top: 'Ljudi',
    graph_right: 'Aktivnost',
    graph_bottom: 'Zadatak',
    graph_left: 'Promišljanje',
    table_header_favorable: 'Povoljni uvjeti: Preferirana kombinacija osobina i snaga',
    intention: 'Namjera',
    behaviour: 'Ponašanje',
    effect: 'Učinak',
    sum: 'Zbroj=90',
  },
} satisfies Override;
