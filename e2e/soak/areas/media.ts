import type { AreaSoak } from '../area';

export const media: AreaSoak = {
  spinning: [
    // A video waits for its host, which is asked again at each drawing.
    /^GET services\/vimeo\/videos\//,
  ],
};
