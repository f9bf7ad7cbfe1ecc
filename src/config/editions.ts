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

interface Row {
  /** Names its folder and its host. */
  id: string;
  brand: string;
  name: string;
  /** The brand whose behaviour, texts and needs are also this edition's. */
  takesAfter?: string;
}

/** The last edition that matches wins, so Telmark Global stands after Telmark. */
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
  { id: 'telmark-global', brand: TELMARK_GLOBAL, name: 'Telmark Global', takesAfter: TELMARK },
  { id: 'zenvik', brand: ZENVIK, name: 'Zenvik' },
  { id: 'yolmi', brand: YOLMI, name: 'Yolmi' },
  { id: 'olvika', brand: OLVIKA, name: 'Olvika' },
  { id: 'kovanta', brand: KOVANTA, name: 'Kovanta' },
  { id: 'quillon', brand: QN, name: 'Quillon' },
] as const satisfies readonly Row[];

export type Edition = (typeof editions)[number];
export type EditionId = Edition['id'];
export type Brand = Edition['brand'];

const hasWord = (text: string, brand: string) => new RegExp(brand).test(text.toLowerCase());

export const editionOf = (bundleId: string): Edition | undefined =>
  editions.findLast(({ brand }) => hasWord(bundleId, brand));

/** An edition, after all that it takes after: the first original comes first. */
export function lineOf(edition: Edition | undefined): Edition[] {
  if (!edition) return [];
  const { takesAfter }: Row = edition;
  return [...lineOf(editions.find(({ brand }) => brand === takesAfter)), edition];
}

/** The editions that an identifier names besides its own line. With any, the app would be a mixture of them. */
export function othersNamedIn(bundleId: string): Edition[] {
  const line = lineOf(editionOf(bundleId));
  return editions.filter((edition) => hasWord(bundleId, edition.brand) && !line.includes(edition));
}

/** A row for each edition. One that takes after another may do without. */
export type EditionTable<Value> = Partial<Record<EditionId, Value>> &
  Record<Exclude<Edition, { takesAfter: string }>['id'], Value>;

/** What a table has for an edition, or else for the nearest that it takes after. */
export const inLine = <Value>(table: Partial<Record<EditionId, Value>>, edition?: Edition): Value | undefined =>
  lineOf(edition)
    .map(({ id }) => table[id])
    .findLast((own) => own !== undefined);

/** Tells which brands an identifier answers to: those that it names, and those that its edition takes after. */
export function brandTest(bundleId: string) {
  const names = [bundleId, ...lineOf(editionOf(bundleId)).map(({ brand }) => brand)].join(' ');
  return (brand: Brand | '' | undefined): boolean => !!brand && hasWord(names, brand);
}
