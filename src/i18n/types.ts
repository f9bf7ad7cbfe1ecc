import type { extra } from './extra/en/table';
import type { EditionTexts } from './overrides/EditionTexts';
import type { translationsEn } from './tables/en/table';

/** The short names of months and weekdays are keyed by their names in each language. */
type DateNames = { statistics: { short_days: Record<string, string>; short_months: Record<string, string> } };

type BaseTexts = typeof translationsEn & typeof extra;
type Texts = BaseTexts & EditionTexts;

/** A language's table: any part of the English tree, and nothing else. */
export type Translation = Wording<BaseTexts & DateNames>;
export type Section<Name extends keyof Translation> = NonNullable<Translation[Name]>;
export type Override = Wording<Texts>;

/** Only Croatian has a form for "few". */
type Plural = { zero?: string; one?: string; few?: string; other: string };
type IsPlural<Value> = Value extends Plural ? (keyof Value extends keyof Plural ? true : false) : false;

/** The whole of a tree, with the plural forms of any language. */
export type Whole<Tree> = Tree extends string
  ? string
  : IsPlural<Tree> extends true
    ? Plural
    : { [Key in keyof Tree]: Whole<Tree[Key]> };

/** Any part of a tree, with the plural forms of any language. */
type Wording<Tree> = Tree extends readonly unknown[] | string
  ? Tree
  : IsPlural<Tree> extends true
    ? Partial<Plural>
    : { [Key in keyof Tree]?: Wording<Tree[Key]> };

/** Every dotted path of a tree, paired with what stands there. */
type Entries<Tree, Prefix extends string = ''> = {
  [Key in keyof Tree & (string | number)]-?: NonNullable<Tree[Key]> extends infer Value
    ? Value extends string | readonly unknown[]
      ? [`${Prefix}${Key}`, Value]
      : [`${Prefix}${Key}`, IsPlural<Value> extends true ? string : Value] | Entries<Value, `${Prefix}${Key}.`>
    : never;
}[keyof Tree & (string | number)];

export type TextValues = { [Entry in Entries<Texts> as Entry[0]]: Entry[1] };

/** A key that gives one text. */
export type TextKey = { [Key in keyof TextValues]: TextValues[Key] extends string ? Key : never }[keyof TextValues];

/** A key that gives a list or a whole section. */
export type GroupKey = Exclude<keyof TextValues, TextKey>;

export type TextParams = Readonly<Record<string, string | number | null | undefined>>;
