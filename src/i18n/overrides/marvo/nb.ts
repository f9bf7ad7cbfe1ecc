/*
 * Gives Marvo's Norwegian wording, covering the path from sign-up and login through the
 * introduction to the shop, the log, support and booking. Keys that speak of an association are
 * worded as "senter", the term used throughout these texts. The support address and the content
 * mailbox come from the settings and are read once, when the module is evaluated. Compared with
 * the English wording, this one adds the introduction texts, a label for knowledge products and a
 * button text for going to training.
 */
import { settings } from '@/config/settings';
import type { Override } from '@/i18n/types';

/**
 * "Tren" is the store's name in `store_title`, `store_name`, `to_the_store` and
 * `no_hub_store_workouts`, and «Min logg» in `program_purchased` must match `my_training_title`.
 * «Mine maler» is quoted as well, but its label is not set here, so check the label itself before
 * rewording. "Kurs og utfordringer" and "Inspirasjon" each appear under both `product_type` and
 * `tab_types`, where the course key is singular in one and plural in the other. In
 * `push_description` each `\n\n` leaves a blank line, giving three paragraphs from one string;
 * dropping one would run two of them together.
 */
export const override = {
  tabbar: {
    gym_title: 'Hjem',
    my_training_title: 'Min logg',
    store_title: 'Tren',
  },
  start: {
    sign_up_code_info: 'For å opprette en konto trenger du koden du har fått av senteret ditt',
    errors: {
      12: 'Vi finner ingen bruker med denne e-postadressen',
      2044: 'Koden gjelder ikke for dette senteret. Kontakt senteret ditt for å få hjelp med koden',
    },
    already_member: 'Medlem hos Marvo',
    not_member: 'Ikke medlem',
    choose_association: 'Velg senter',
    member_title: 'Velg senteret ditt',
    no_member_title: 'Har ikke et senter',
    no_member: 'Jeg er ikke medlem',
    login_message: 'Logg inn med appkontoen din.\nFørste gang her? Opprett en konto nedenfor.',
    login_message_brp:
      'Logg inn med de samme opplysningene som når du booker timer.\nSenteret ditt hjelper deg hvis du har glemt dem.',
    no_member_login: 'Logg inn med e-postadressen og passordet ditt.',
    new_member: 'Ny bruker?',
    new_member_create_account: 'Opprett en konto og begynn å bruke appen',
    no_member_create_account: 'Opprett en konto og tren med oss uansett hvor du er.',
  },
  shop: {
    empty_store: 'Ingen produkter å vise',
    product_type: {
      course: 'Kurs og utfordringer',
      knowledge: 'Inspirasjon',
    },
    store_name: 'Tren',
    purchased_product: 'Aktivert',
    program_purchased: 'Trykk på «Min logg» for å se alle kommende aktiviteter i programmet.',
    goto_training: 'Tren nå',
  },
  empty_courses: 'Det er ingen kurs eller utfordringer akkurat nå, men flere er på vei.',
  gym: {
    news_title: 'Nyheter',
  },
  log_activity: {
    create_template_title: 'Opprett mal',
    save_as_favorite_explanation:
      'En favorittmal finner du under «Mine maler», der du kan gjennomføre eller planlegge den når du vil.',
    template_save_failed: 'Kunne ikke lagre malen.',
  },
  challenges: {
    to_the_store: 'Gå til Tren',
  },
  home: {
    no_hub_workouts: 'Her finner du malene du har laget selv',
    no_hub_store_workouts: 'Økter du henter under Tren, vises her.',
    settings: {
      promoCodeDescription: 'Her skriver du inn koder som gir tilgang til tjenester og innhold',
    },
    active_program: {
      add_on: {
        knowledge: 'Inspirasjon',
      },
    },
    tab_types: {
      courses: 'Kurs og utfordringer',
      knowledge: 'Inspirasjon',
    },
    button_rest: 'Hvile',
  },
  onboarding: {
    first: 'Så gøy at du vil trene med Marvo!',
    middle: 'Svar på noen raske spørsmål, så kan vi tilpasse appen til deg.',
    second: 'Da setter vi i gang!',
    push_description:
      'Vi sier fra når det kommer nye økter, kurs og utfordringer.\n\n' +
      'Du får også vite når noen heier på deg eller kommenterer treningen din.\n\n' +
      'Du kan slå av varslene når som helst i innstillingene på telefonen.',
    done_description: 'Nå er du klar til å trene med oss, hvor og når du vil.',
  },
  support: {
    center: 'Spørsmål om medlemskapet eller senteret ditt',
    contact: 'Kontakt senteret ditt',
    center_support_url: settings.centerSupportUrl,
    content: 'Spørsmål om innholdet',
    content_mail: settings.contentEmail,
    technical: 'Teknisk støtte',
    mail: 'Send oss spørsmålet ditt på e-post',
  },
  menu: {
    booking: 'Book timer (Marvos bookingapp)',
    receipt_description: 'Her vises bare kjøp i appen og i Marvos nettbutikk.\nMedlemskap på et senter er ikke med.',
  },
  booking: {
    failed_to_open_title: 'Installer Marvos bookingapp',
    failed_to_open_desc: 'Du må installere Marvos bookingapp for å kunne booke en time.',
    cancel: 'Avbryt',
    install: 'Installer',
  },
} satisfies Override;
