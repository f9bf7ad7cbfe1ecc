import type { shell as english } from '../en/shell';

export const shell: typeof english = {
  not_built_title: 'Ei vielä saatavilla',
  not_built_text: 'Tämä sovelluksen osa ei ole käytettävissä tässä versiossa.',
  go_back: 'Palaa takaisin',
  load_failed_title: 'Sivun lataus epäonnistui',
  load_failed_text: 'Tarkista yhteytesi ja yritä uudelleen.',
  screen_threw_title: 'Tällä sivulla meni jotain pieleen',
  screen_threw_text: 'Muu sovellus toimii yhä. Yritä uudelleen tai palaa myöhemmin.',
  unread: '{{title}}, uusia ilmoituksia',
  cast: 'Suoratoista näytölle',
};
