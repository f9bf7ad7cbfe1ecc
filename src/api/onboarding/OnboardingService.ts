/*
 * Describes the requests that load the questionnaire's options and post the chosen ids back,
 * wrapped in `setup`.
 */
import { path } from '../encoding';
import { command, request } from '../request';
import { type FiltrationSetup, type FiltrationsRecord, filtrationsShape } from './records';

export const OnboardingService = {
  loadFiltrations: () =>
    request<FiltrationsRecord>('GET_FILTRATIONS', 'get', path`v3/filtration`, { shape: filtrationsShape }),

  postFiltrations: (setup: FiltrationSetup) =>
    command('POST_FILTRATIONS', 'post', path`v3/user/me/filtration`, { form: { setup } }),
};
