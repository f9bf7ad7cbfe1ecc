/*
 * Finnish labels for general controls, and texts for empty or failed loads.
 */
import type { kit as english } from '../en/kit';

/**
 * load_failed states the problem; load_failed_hint adds the advice to retry.
 */
export const kit: typeof english = {
  back: 'Takaisin',
  previous: 'Edellinen',
  more: 'Lisää toimintoja',
  menu: 'Valikko',
  loading: 'Ladataan',
  refresh: 'Päivitä',
  clear_search: 'Tyhjennä haku',
  filters: 'Suodattimet',
  empty: 'Täällä ei ole vielä mitään',
  load_failed: 'Lataus epäonnistui',
  load_failed_hint: 'Tarkista yhteys ja yritä uudelleen.',
};
