import type { EditionConfig } from '../__base/config';

/** The maker's own edition is the base as it stands. */
export const pelno: EditionConfig = {
  config: {},
};
