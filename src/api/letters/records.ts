import { listOf, maybe, type Shape } from '../shape';

/** The four texts of a letter. An empty one has not been written. */
export type LetterParts = Record<'part1' | 'part2' | 'part3' | 'part4', string | null>;

/** What a member writes along with a program. */
export interface LetterRecord extends LetterParts {
  id: number;
  /** The id of the program that the letter goes with. */
  orderId: number;
  /** Whether the member has shared it. */
  isSent: boolean;
}

const text = maybe('text', null);
const partsShape = { part1: text, part2: text, part3: text, part4: text } as const;

export interface LetterReply {
  /** Absent while the program has none. */
  getLetter?: LetterRecord;
}

export const letterShape: Shape<LetterReply> = { getLetter: maybe({ id: 'id', orderId: 'id', ...partsShape }) };

export interface LettersReply {
  listLetters: LetterParts[];
}

export const lettersShape: Shape<LettersReply> = { listLetters: maybe(listOf(partsShape), []) };

export interface LetterOrdersReply {
  listLetters: (LetterParts & Pick<LetterRecord, 'orderId'>)[];
}

export const letterOrdersShape: Shape<LetterOrdersReply> = {
  listLetters: maybe(listOf({ orderId: 'id', ...partsShape }), []),
};

export const letterFields = 'id orderId part1 part2 part3 part4 isSent sentAt updatedAt createdAt';

// As texts, for whoever asks before the GraphQL client has loaded.

export const letterQuery = `query GetLetter($orderId: Int) { getLetter(orderId: $orderId) { ${letterFields} } }`;

export const GET_USER_QUERY =
  'query GetUser($userId: Int!) { getUser(userId: $userId) { id userName firstName lastName domain email image } }';
