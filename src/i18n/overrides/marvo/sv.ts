/*
 * Gives Marvo's Swedish wording for sign-up, login, the introduction, the shop, the log, support
 * and booking. Here the member belongs to a "förening", where the Norwegian and English texts
 * mainly speak of a center, so the wording cannot be carried over word for word. The support
 * address and content mailbox are taken from the settings when the module is evaluated, which
 * keeps them the same across Marvo's languages. Labels and the messages that quote them are
 * separate strings, so nothing but care keeps them in step.
 */
import { settings } from '@/config/settings';
import type { Override } from '@/i18n/types';

/**
 * "Träna" names the store in `store_title` and `store_name` and recurs in `to_the_store` and
 * `no_hub_store_workouts`; ”Min logg” in `program_purchased` repeats `my_training_title`.
 * `save_as_favorite` is reworded here but not in Marvo's other two languages, so its "favoritmall"
 * should stay in line with the explanation below it. The type accepts a language that leaves out
 * keys, which means a key added here raises no error for the others. The `\n` in the login and
 * receipt texts is a real line break, so the place where it falls matters when a sentence is
 * reworded.
 */
export const override = {
  tabbar: {
    gym_title: 'Hem',
    my_training_title: 'Min logg',
    store_title: 'Träna',
  },
  start: {
    sign_up_code_info: 'För att skapa ett konto behöver du koden som du har fått av din förening',
    errors: {
      12: 'Vi hittar ingen användare med den e-postadressen',
      2044: 'Koden gäller inte för den här föreningen. Kontakta din förening för hjälp med koden',
    },
    already_member: 'Medlem i Marvo',
    not_member: 'Inte medlem',
    choose_association: 'Välj förening',
    member_title: 'Välj din förening',
    no_member_title: 'Har ingen förening',
    no_member: 'Jag är inte medlem',
    login_message: 'Logga in med ditt appkonto.\nFörsta gången här? Skapa ett konto nedan.',
    login_message_brp:
      'Logga in med samma uppgifter som när du bokar pass.\nDin förening hjälper dig om du har glömt dem.',
    no_member_login: 'Logga in med din e-postadress och ditt lösenord.',
    new_member: 'Ny användare?',
    new_member_create_account: 'Skapa ett konto och börja använda appen',
    no_member_create_account: 'Skapa ett konto och träna med oss var du än är.',
  },
  shop: {
    empty_store: 'Inga produkter att visa',
    product_type: {
      course: 'Kurser & utmaningar',
      knowledge: 'Inspiration',
    },
    store_name: 'Träna',
    purchased_product: 'Aktiverad',
    program_purchased: 'Tryck på ”Min logg” för att se alla kommande aktiviteter i programmet.',
    goto_training: 'Träna nu',
  },
  empty_courses: 'Just nu finns inga kurser eller utmaningar, men fler är på väg.',
  gym: {
    news_title: 'Nyheter',
  },
  log_activity: {
    create_template_title: 'Skapa mall',
    save_as_favorite: 'Spara som favoritmall',
    save_as_favorite_explanation:
      'En favoritmall hittar du under ”Mina mallar”, där du kan genomföra eller planera den när du vill.',
    template_save_failed: 'Det gick inte att spara mallen.',
  },
  challenges: {
    to_the_store: 'Gå till Träna',
  },
  home: {
    no_hub_workouts: 'Här hittar du mallarna som du själv har skapat',
    no_hub_store_workouts: 'Här visas passen som du hämtar under Träna.',
    settings: {
      promoCodeDescription: 'Här anger du koder som ger tillgång till tjänster och innehåll',
    },
    active_program: {
      add_on: {
        knowledge: 'Inspiration',
      },
    },
    tab_types: {
      courses: 'Kurser & utmaningar',
      knowledge: 'Inspiration',
    },
    button_rest: 'Vila',
  },
  onboarding: {
    first: 'Vad roligt att du vill träna med Marvo!',
    middle: 'Svara på några snabba frågor så kan vi anpassa appen efter dig.',
    second: 'Nu kör vi!',
    push_description:
      'Vi hör av oss när det finns nya pass, kurser och utmaningar.\n\n' +
      'Du får också veta när någon peppar eller kommenterar din träning.\n\n' +
      'Du kan stänga av notiserna när du vill i telefonens inställningar.',
    done_description: 'Nu är du redo att träna med oss, var och när du vill.',
  },
  support: {
    center: 'Frågor om ditt medlemskap eller din förening',
    contact: 'Kontakta din förening',
    center_support_url: settings.centerSupportUrl,
    content: 'Frågor om innehållet',
    content_mail: settings.contentEmail,
    technical: 'Teknisk support',
    mail: 'Mejla oss din fråga',
  },
  menu: {
    booking: 'Boka pass (Marvos bokningsapp)',
    receipt_description: 'Här visas bara köp i appen och i Marvos webbshop.\nMedlemskap i en förening ingår inte.',
  },
  booking: {
    failed_to_open_title: 'Installera Marvos bokningsapp',
    failed_to_open_desc: 'Du behöver installera Marvos bokningsapp för att kunna boka pass.',
    cancel: 'Avbryt',
    install: 'Installera',
  },
} satisfies Override;
