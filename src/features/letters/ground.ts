import { brand } from '@/config/style';
import { mix } from '@/lib/color';

/** Of what is open on the letters edition's home, and of its letter. White stands out against it. */
export const openGround = mix(brand.colors.white, brand.colors.primary, 0.2);
