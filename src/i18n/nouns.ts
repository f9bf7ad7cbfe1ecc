import { currentLocale } from './strings';

/** A noun that was written as a heading, for use after other words. German keeps its capital. */
export const nounInSentence = (noun: string): string => (currentLocale() === 'de' ? noun : noun.toLowerCase());
