// A brand constant is a pattern that is looked for in the bundle identifier.
export const PELNO = 'pelno';
export const MARVO = 'marvo';
export const FENDRA = 'fendra';
export const SORVIK = 'sorvik';
export const KELSTAD = 'kelstad';
export const BREKKO = 'brekko';
export const VOLLARO = 'vollaro';
export const TORVANE = 'torvane';
export const MORVANTA = 'morvanta';
export const OSTAVO = 'ostavo';
export const TELMARK = 'telmark';
export const TELMARK_GLOBAL = 'telmarkglobal';
export const ZENVIK = 'zenvik';
export const YOLMI = 'yolmi';
export const OLVIKA = 'olvika';
export const KOVANTA = 'kovanta';
export const QN = 'quillon';

/** The last edition that matches wins, so Telmark Global stands after Telmark. `id` names its folder and its host. */
export const editions = [
  { id: 'pelno', brand: PELNO, name: 'Pelno' },
  { id: 'marvo', brand: MARVO, name: 'Marvo' },
  { id: 'fendra', brand: FENDRA, name: 'Fendra' },
  { id: 'sorvik', brand: SORVIK, name: 'Sorvik' },
  { id: 'kelstad', brand: KELSTAD, name: 'Kelstad' },
  { id: 'brekko', brand: BREKKO, name: 'Brekko' },
  { id: 'vollaro', brand: VOLLARO, name: 'Vollaro' },
  { id: 'torvane', brand: TORVANE, name: 'Torvane' },
  { id: 'morvanta', brand: MORVANTA, name: 'Morvanta' },
  { id: 'ostavo', brand: OSTAVO, name: 'Ostavo' },
  { id: 'telmark', brand: TELMARK, name: 'Telmark' },
  { id: 'telmark-global', brand: TELMARK_GLOBAL, name: 'Telmark Global' },
  { id: 'zenvik', brand: ZENVIK, name: 'Zenvik' },
  { id: 'yolmi', brand: YOLMI, name: 'Yolmi' },
  { id: 'olvika', brand: OLVIKA, name: 'Olvika' },
  { id: 'kovanta', brand: KOVANTA, name: 'Kovanta' },
  { id: 'quillon', brand: QN, name: 'Quillon' },
] as const;

export type Edition = (typeof editions)[number];
export type EditionId = Edition['id'];
export type Brand = Edition['brand'];

export const matchesBrand = (bundleId: string, brand: Brand | '' | undefined): boolean =>
  !!brand && new RegExp(brand).test(bundleId.toLowerCase());

export const editionOf = (bundleId: string): Edition | undefined =>
  editions.findLast(({ brand }) => matchesBrand(bundleId, brand));
