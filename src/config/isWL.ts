import { device } from '@/platform/device';
import { type Brand, editionOf, matchesBrand } from './editions';

export const getWL = (): string => device.bundleId.toLowerCase();

/** The only way for code to ask which edition it runs in. */
export const isWL = (brand: Brand | '' | undefined): boolean => matchesBrand(getWL(), brand);

/** Undefined when the bundle identifier belongs to no edition; the app then only says so. */
export const edition = editionOf(getWL());
