/*
 * Croatian labels for general interface controls and for empty or failed loading states.
 */
import type { kit as english } from '../en/kit';

/**
 * load_failed_hint has the same wording as load_failed_text in shell.ts.
 */
export const kit: typeof english = {
  back: 'Natrag',
  previous: 'Prethodno',
  more: 'Više radnji',
  menu: 'Izbornik',
  loading: 'Učitavanje',
  refresh: 'Osvježi',
  clear_search: 'Očisti pretragu',
  filters: 'Filtri',
  empty: 'Ovdje još nema ničega',
  load_failed: 'Učitavanje nije uspjelo',
  load_failed_hint: 'Provjeri vezu i pokušaj ponovno.',
};
