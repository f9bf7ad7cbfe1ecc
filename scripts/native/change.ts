/** Replaces a part of a generated file. Whoever brings a new template must look at what the part was changed for. */
export function change(source: string, from: string, to: string): string {
  if (!source.includes(from)) throw new Error(`The project has no "${from.trim()}", which scripts/native/ changes`);
  return source.replace(from, () => to);
}
