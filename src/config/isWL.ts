import { device } from '@/platform/device';
import { brandTest, editionOf } from './editions';

export const getWL = (): string => device.bundleId.toLowerCase();

/** The only way for code to ask which edition it runs in. */
export const isWL = brandTest(getWL());

/** Undefined when the bundle identifier belongs to no edition; the app then only says so. */
export const edition = editionOf(getWL());
