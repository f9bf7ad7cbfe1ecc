import type { Area } from '../core/area';
import { seedJournal } from './journal';
import { letterGraphql, seedLetters } from './letters';
import { seedLetterProducts, seedLettersPrograms } from './programs';

/** The programs of the letters edition, the letters that go with them, and the member's journal. */
export const lettersArea: Area = {
  seed(db) {
    seedLettersPrograms(db);
    seedLetterProducts(db);
    seedLetters(db);
    seedJournal(db);
  },
  graphql: { chain: letterGraphql },
};
