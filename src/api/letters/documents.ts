import { gql, type TypedDocumentNode } from '@apollo/client';
import {
  type LetterOrdersReply,
  type LetterParts,
  type LetterRecord,
  type LetterReply,
  type LettersReply,
  letterFields,
  letterQuery,
} from './records';

// The letters are served by the client without a name.

export const GET_LETTER: TypedDocumentNode<LetterReply, { orderId: number }> = gql(letterQuery);

export const LIST_LETTERS: TypedDocumentNode<LettersReply, Record<string, never>> = gql`
  query ListLetters { listLetters { part1 part2 part3 part4 } }
`;

/**
 * Which programs the listed letters go with. A service that doesn't tell refuses the whole document, so the letters
 * themselves don't depend on it.
 */
export const LIST_LETTER_ORDERS: TypedDocumentNode<LetterOrdersReply, Record<string, never>> = gql`
  query ListLetterOrders { listLetters @connection(key: "orders") { part1 part2 part3 part4 orderId } }
`;

export const UPDATE_LETTER: TypedDocumentNode<
  { updateLetter: LetterRecord },
  { letterId: number; input: LetterParts }
> = gql`
  mutation UpdateLetter($letterId: Int!, $input: LetterInput!) {
    updateLetter(letterId: $letterId, input: $input) { ${letterFields} }
  }
`;

export const SEND_LETTER: TypedDocumentNode<
  { sendLetter: { success: boolean; errorMessage: string | null } },
  { letterId: number; receiverEmail: string }
> = gql`
  mutation SendLetter($letterId: Int!, $receiverEmail: String!) {
    sendLetter(letterId: $letterId, receiverEmail: $receiverEmail) { success errorMessage }
  }
`;
