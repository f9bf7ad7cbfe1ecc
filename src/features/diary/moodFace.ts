import type { ImageName } from '@/config/style';
import { clamp } from '@/lib/numbers';

/** The face of a feeling from 0, the best, to 10. There are ten faces, so 0 shares the first. */
export const moodFace = (value: number): ImageName => `mood_${clamp(Math.round(value) || 1, 1, 10)}` as ImageName;
