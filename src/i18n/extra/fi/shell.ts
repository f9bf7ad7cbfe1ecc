/*
 * Finnish texts for going back, casting, unread notices and failing pages.
 */
import type { shell as english } from '../en/shell';

/**
 * Only the load failure mentions the connection; the other says the rest still works.
 */
export const shell: typeof english = {
  go_back: 'Palaa takaisin',
  load_failed_title: 'Sivun lataus epäonnistui',
  load_failed_text: 'Tarkista yhteytesi ja yritä uudelleen.',
  screen_threw_title: 'Tällä sivulla meni jotain pieleen',
  screen_threw_text: 'Muu sovellus toimii yhä. Yritä uudelleen tai palaa myöhemmin.',
  unread: '{{title}}, uusia ilmoituksia',
  cast: 'Suoratoista näytölle',
};
