import { type EditionConfig, tab } from '../__base/config';
import { fendra } from '../fendra/config';

/** Fendra's sister chain, with the discover tab in place of the online store. */
export const kelstad: EditionConfig = {
  ...fendra,
  config: {
    ...fendra.config,
    tabs: fendra.config.tabs?.map((entry) => (entry.key === 'fendrastore' ? tab('discover') : entry)),
  },
};
