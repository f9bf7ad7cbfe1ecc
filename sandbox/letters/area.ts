import type { Area } from '../core/area';
import { letterGraphql, seedLetters } from './letters';

/** The letters of a program, and the news. */
export const lettersArea: Area = { seed: seedLetters, graphql: { chain: letterGraphql } };
