type Sections = Record<string, () => object>;

/** A language's texts. A section's file runs when one of its texts is first read: a start shows few of them. */
export function tableOf<Common extends object, Table extends Sections>(common: Common, sections: Table) {
  const table = { ...common };
  for (const [name, get] of Object.entries(sections)) Object.defineProperty(table, name, { get, enumerable: true });
  return table as Common & { readonly [Name in keyof Table]: ReturnType<Table[Name]> };
}
