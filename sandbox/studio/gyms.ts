/*
 * Lists the studio's gyms, numbered by position from 31 to 42.
 */
import type { Named } from '@/api/booking/records';

/**
 * A name put in earlier would move the demo member's gym, 34, off Fyrkajen.
 */
export const studioGyms: Named[] = [
  'Almvägen',
  'Björkhagen',
  'Ekudden',
  'Fyrkajen',
  'Granliden',
  'Hamnplan',
  'Klockhuset',
  'Kvarnholmen',
  'Ljungtorget',
  'Norra Ängen',
  'Pilparken',
  'Strandvik',
].map((name, index) => ({ id: 31 + index, name }));
