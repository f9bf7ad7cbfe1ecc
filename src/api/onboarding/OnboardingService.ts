import { path } from '../encoding';
import { command, request } from '../request';
import type { FiltrationSetup, FiltrationsRecord } from './records';

export const OnboardingService = {
  loadFiltrations: () => request<FiltrationsRecord>('GET_FILTRATIONS', 'get', path`v3/filtration`),

  postFiltrations: (setup: FiltrationSetup) =>
    command('POST_FILTRATIONS', 'post', path`v3/user/me/filtration`, { form: { setup } }),
};
