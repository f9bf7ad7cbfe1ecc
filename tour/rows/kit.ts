/*
 * Builds the tour rows for pages of shared interface parts. `page` turns a name, a text and a
 * loader into a row, and the loaders import their module only when called, so building the array
 * loads no page.
 */
import type { ComponentType } from 'react';
import type { TourRow } from '../types';

/**
 * Fixes the edition to 'pelno'. `name` and `shows` are both strings, so swapping them passes the
 * type check.
 */
const page = (name: string, shows: string, component: () => Promise<ComponentType>): TourRow => ({
  name,
  edition: 'pelno',
  shows,
  component,
});
const lists = () => import('../kit/ListsPage');
/**
 * `genericHeaderPage` is a factory and must be called, with or without an argument; the other
 * exports used from this module are components and are passed on uncalled.
 */
const headers = () => import('../kit/HeaderPages');

export const kit: TourRow[] = [
  page('kit-buttons', 'Sizes and states', async () => (await import('../kit/ButtonsPage')).ButtonsPage),
  page('kit-fields', 'Filled', async () => (await import('../kit/FieldsPage')).FieldsPage),
  page('kit-rows', 'Cards and rows', async () => (await import('../kit/RowsPage')).RowsPage),
  page('kit-charts', 'Minutes per day', async () => (await import('../kit/ChartsPage')).ChartsPage),
  page('kit-bars', 'Top bars', async () => (await import('../kit/BarsPage')).BarsPage),
  page('kit-lists', 'Refreshes: 0', async () => (await lists()).listsPage('paged')),
  page('kit-list-empty', 'No friends yet', async () => (await lists()).listsPage('empty')),
  page('kit-list-failed', 'Could not load', async () => (await lists()).listsPage('failed')),
  page('kit-list-sections', 'Yesterday', async () => (await lists()).listsPage('sections')),
  page('kit-header', 'Full body strength', async () => (await headers()).genericHeaderPage('gym_background')),
  page('kit-header-plain', 'Full body strength', async () => (await headers()).genericHeaderPage()),
  page('kit-header-slots', 'Harbour gym', async () => (await headers()).ParallaxHeaderPage),
  page('kit-header-fading', 'Stage 1', async () => (await headers()).FadingPage),
  page('kit-header-tabs', 'Class 1', async () => (await headers()).CollapsingTabsPage),
  page('kit-front-page', 'Class 1', async () => (await headers()).FrontPagePage),
];
