import { brand } from '@/config/style';

export interface BarLook {
  /** For a bar over a picture: no background, and white contents. */
  transparent?: boolean;
  contentColor?: string;
}

export const barTint = ({ transparent, contentColor }: BarLook, opaque: string = brand.colors.text.dark): string =>
  contentColor ?? (transparent ? '#FFF' : opaque);
