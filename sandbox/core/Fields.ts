/*
 * Gives handlers typed values out of a request's text fields, so that they need no checks of their
 * own. The typed readers for numbers, days and JSON go through `text`, and so share its refusal of
 * a missing field.
 */
import { refuse } from './refusal';

/** A query, a form or a path's variables. A required field that is missing or malformed refuses the request. */
export class Fields {
  private readonly values: Map<string, string>;

  constructor(entries: Iterable<[string, string]>) {
    // When a name comes twice, the last value wins.
    this.values = new Map(entries);
  }

  has(name: string): boolean {
    return this.values.has(name);
  }

  optional(name: string): string | undefined {
    return this.values.get(name);
  }

  text(name: string): string {
    // `||` rather than `??`, so an empty text counts as missing.
    return this.optional(name) || refuse(400, 1, `"${name}" is missing`);
  }

  number(name: string, fallback?: number): number {
    // The fallback stands in for an absent field only; one that is present but empty is refused.
    if (fallback !== undefined && !this.has(name)) return fallback;
    const value = Number(this.text(name));
    return Number.isFinite(value) ? value : refuse(400, 1, `"${name}" is not a number`);
  }

  flag(name: string): boolean {
    const value = this.optional(name) ?? 'false';
    return ['true', 'false'].includes(value) ? value === 'true' : refuse(400, 1, `"${name}" is not true or false`);
  }

  day(name: string): string {
    const value = this.text(name);
    return /^\d{4}-\d\d-\d\d$/.test(value) ? value : refuse(400, 1, `"${name}" is not a day`);
  }

  json<T>(name: string, fallback?: T): T {
    if (fallback !== undefined && !this.has(name)) return fallback;
    const text = this.text(name);
    try {
      return JSON.parse(text);
    } catch {
      return refuse(400, 1, `"${name}" is not JSON`);
    }
  }
}
