/*
 * Ties the editions' ids to their looks, from which style.ts builds the running edition's brand;
 * the contrast test calls every entry instead. The Record over EditionId makes the compiler refuse
 * a table that lacks an edition or names an unknown one.
 */
import type { Look } from '@/resources/__base/style';
import { brekko } from '@/resources/brekko/style';
import { fendra } from '@/resources/fendra/style';
import { kelstad } from '@/resources/kelstad/style';
import { kovanta } from '@/resources/kovanta/style';
import { marvo } from '@/resources/marvo/style';
import { morvanta } from '@/resources/morvanta/style';
import { olvika } from '@/resources/olvika/style';
import { ostavo } from '@/resources/ostavo/style';
import { pelno } from '@/resources/pelno/style';
import { quillon } from '@/resources/quillon/style';
import { sorvik } from '@/resources/sorvik/style';
import { telmark } from '@/resources/telmark/style';
import { telmarkGlobal } from '@/resources/telmark-global/style';
import { torvane } from '@/resources/torvane/style';
import { vollaro } from '@/resources/vollaro/style';
import { yolmi } from '@/resources/yolmi/style';
import { zenvik } from '@/resources/zenvik/style';
import type { EditionId } from './editions';

/** Functions, so that only the running edition's file is ever run. */
export const looks: Record<EditionId, () => Look> = {
  // The imported name is read inside the arrow, so it is not touched until the entry is called;
  // putting the value straight into the table would read it as soon as the table is built.
  pelno: () => pelno,
  marvo: () => marvo,
  fendra: () => fendra,
  sorvik: () => sorvik,
  kelstad: () => kelstad,
  brekko: () => brekko,
  vollaro: () => vollaro,
  torvane: () => torvane,
  morvanta: () => morvanta,
  ostavo: () => ostavo,
  telmark: () => telmark,
  'telmark-global': () => telmarkGlobal,
  zenvik: () => zenvik,
  yolmi: () => yolmi,
  olvika: () => olvika,
  kovanta: () => kovanta,
  quillon: () => quillon,
};
