import { QN } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';

export const barBackground = isWL(QN) ? brand.colors.container_background : '#fff';

export interface BarLook {
  /** For a bar over a picture: no background, and white contents. */
  transparent?: boolean;
  contentColor?: string;
}

export const barTint = ({ transparent, contentColor }: BarLook, opaque: string = brand.colors.text.dark): string =>
  contentColor ?? (transparent ? '#FFF' : opaque);
