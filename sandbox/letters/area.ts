import type { Area } from '../core/area';
import { letterGraphql, seedLetters } from './letters';
import { seedFreeProgram, seedLettersPrograms } from './programs';

/** The programs of the letters edition, and the letters that go with them. */
export const lettersArea: Area = {
  seed(db) {
    seedLettersPrograms(db);
    seedFreeProgram(db);
    seedLetters(db);
  },
  graphql: { chain: letterGraphql },
};
