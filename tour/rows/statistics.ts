import type { TourRow } from '../types';

const overview = { route: 'trainingStart', params: { screen: 'Statistics' } } as const;

export const statistics: TourRow[] = [
  { ...overview, name: 'statistics', edition: 'pelno', shows: 'Top 3 activities' },
  { ...overview, name: 'statistics-empty', edition: 'pelno', who: 'new', shows: 'Top 3 activities' },
  { ...overview, name: 'statistics-morvanta', edition: 'morvanta', shows: 'Top 3 learning activities' },
  { ...overview, name: 'statistics-fendra', edition: 'fendra', shows: 'Check-ins' },
  { name: 'statistics-settings', edition: 'torvane', route: 'statistics_settings', shows: 'Hidden' },
];
