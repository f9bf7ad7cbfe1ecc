import { icons } from '@/resources/__base/icons';
import { isIllustration } from '@/resources/__base/illustrations';
import { baseLook, createStyle, type ImageName } from '@/resources/__base/style';
import { edition } from './isWL';
import { looks } from './looks';

export type { ImageName };

/** The running edition's colours, text styles, shared styles, pictures and sounds. */
export const brand = createStyle(edition ? looks[edition.id]() : baseLook);

/** For names that are put together at run time or come from a service. */
export const isImageName = (name: string): name is ImageName => Object.hasOwn(icons, name) || isIllustration(name);
