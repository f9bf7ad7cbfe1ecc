/*
 * Sets telmark's four tabs, the shop titled by `news.title`; `telmarkGlobal` spreads this object.
 */
import { type EditionConfig, tab } from '../__base/config';

export const telmark: EditionConfig = {
  config: {
    tabs: [tab('training'), tab('shop', { title: 'news.title' }), tab('social'), tab('challenges')],
    legacyFacebookLogin: false,
    legacyFacebookSignup: false,
  },
};
