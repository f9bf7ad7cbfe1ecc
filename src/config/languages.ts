export const languages = ['sv', 'da', 'de', 'nb', 'en', 'hr', 'fi'] as const;

export type Language = (typeof languages)[number];

/** The first of the member's language tags that the app speaks, else English. */
export function bestLanguage(tags: readonly string[]): Language {
  for (const tag of tags) {
    const [code] = tag.toLowerCase().split(/[-_]/);
    // Some devices call Norwegian bokmål by the name of the language as a whole.
    const match = languages.find((language) => language === (code === 'no' ? 'nb' : code));
    if (match) return match;
  }
  return 'en';
}
