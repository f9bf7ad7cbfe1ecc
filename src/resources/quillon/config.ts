/*
 * Gives quillon three tabs and the notation type `image` alone, without the base's list.
 */
import { type EditionConfig, tab } from '../__base/config';

export const quillon: EditionConfig = {
  config: {
    customStack: 'letters',
    tabs: [tab('qn_home'), tab('qn_articles'), tab('qn_store')],
    enabledNotationTypes: 'image',
  },
};
