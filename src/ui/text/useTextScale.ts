import { useWindowDimensions } from 'react-native';

/** How much larger than designed the member reads, for a size that a text has to fit. */
export const useTextScale = (): number => Math.max(1, useWindowDimensions().fontScale);
