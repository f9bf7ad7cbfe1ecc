/*
 * Keeps the members' letters and serves them over GraphQL. A letter belongs to one member and one
 * order, has up to four parts, and is filled in by updates until it is sent. Asking for a letter
 * can create it, so that query also writes to db.letters. The resolvers work on the stored objects
 * directly, and changes to a letter pass through ownLetter, which ties it to the signed-in member.
 */
import type { LetterParts, LetterRecord } from '@/api/letters/records';
import type { GraphqlContext, GraphqlPart } from '../core/area';
import { type Db, day, nextId, now } from '../core/db';
import { found } from '../core/refusal';
import { DEMO_ID } from '../user/members';
import { demoLetterOrders as orders } from './demoIds';
import { demoTexts } from './demoTexts';

interface HeldLetter extends LetterRecord {
  userId: number;
  sentAt: string | null;
  createdAt: string;
  updatedAt: string;
}

declare module '../core/db' {
  interface Db {
    letters: HeldLetter[];
  }
}

function addLetter(
  db: Db,
  userId: number,
  orderId: number,
  texts: readonly string[] = [],
  createdAt = now(db).toISOString(),
) {
  // Parts without a text become null, so a letter has all four keys from the start. A fifth text
  // would be dropped.
  const [part1 = null, part2 = null, part3 = null, part4 = null] = texts;
  const parts = { part1, part2, part3, part4 };
  const letter = {
    id: nextId(db),
    userId,
    orderId,
    ...parts,
    isSent: false,
    sentAt: null,
    createdAt,
    updatedAt: createdAt,
  };
  db.letters.push(letter);
  // This is the stored object, not a copy: seedLetters marks the autumn letter as sent through it.
  return letter;
}

/**
 * Covers three states: autumn is complete and was sent 35 days after it was begun, spring is
 * complete but unsent, and running has two of its four parts.
 */
export function seedLetters(db: Db): void {
  db.letters = [];
  const add = (orderId: number, daysAgo: number, texts: readonly string[]) =>
    addLetter(db, DEMO_ID, orderId, texts, `${day(db, -daysAgo)}T18:30:00.000Z`);
  const autumn = add(orders.autumn, 400, demoTexts.autumn);
  Object.assign(autumn, { isSent: true, sentAt: `${day(db, -365)}T18:30:00.000Z` });
  add(orders.spring, 200, demoTexts.spring);
  add(orders.running, 15, demoTexts.running);
}

/** Every program but a course comes with a letter, which is there as soon as someone asks for it. */
function letterOf({ db, me: { user } }: GraphqlContext, orderId: number): HeldLetter | undefined {
  const held = db.letters.find((letter) => letter.userId === user.id && letter.orderId === orderId);
  const program = db.programs.find(({ userId, data }) => userId === user.id && data.id === orderId);
  // A held letter wins even if the member has no such program, which is how the letters of ended
  // programs stay readable. Otherwise an empty one is stored, so a second call finds it and does
  // not add another. A course or an unknown order gives undefined.
  return held ?? (program && program.data.type !== 'course' ? addLetter(db, user.id, orderId) : undefined);
}

/**
 * A letter of another member counts as not found, just like an id that does not exist.
 */
const ownLetter = ({ db, me }: GraphqlContext, letterId: number) =>
  found(
    db.letters.find(({ id, userId }) => id === letterId && userId === me.user.id),
    'letter',
  );

/**
 * The checks run in a fixed order, and the first that fails decides the message. They come back as
 * a result with success false, while a missing letter goes through found instead. An empty string
 * counts as an empty part, the same as null. Sending itself just sets the flag and the time.
 */
function sendLetter(letterId: number, receiverEmail: string, context: GraphqlContext) {
  const letter = ownLetter(context, letterId);
  const refused = (errorMessage: string) => ({ success: false, errorMessage });
  if (!receiverEmail.includes('@')) return refused('There is nobody to send the letter to.');
  if (letter.isSent) return refused('The letter has been shared already.');
  if (!(letter.part1 && letter.part2 && letter.part3 && letter.part4)) return refused('Some parts are still empty.');
  Object.assign(letter, { isSent: true, sentAt: now(context.db).toISOString() });
  return { success: true, errorMessage: null };
}

export const letterGraphql: GraphqlPart = {
  typeDefs: `
    type Letter {
      id: Int! orderId: Int! part1: String part2: String part3: String part4: String isSent: Boolean!
      sentAt: String updatedAt: String! createdAt: String!
    }
    type ListedLetter { part1: String part2: String part3: String part4: String }
    input LetterInput { part1: String part2: String part3: String part4: String }
    type LetterWriter {
      id: Int! userName: String firstName: String lastName: String domain: String email: String image: String
    }
    type LetterSent { success: Boolean! errorMessage: String }
    extend type Query { getLetter(orderId: Int): Letter listLetters: [ListedLetter!] getUser(userId: Int!): LetterWriter }
    extend type Mutation {
      updateLetter(letterId: Int!, input: LetterInput!): Letter
      sendLetter(letterId: Int!, receiverEmail: String!): LetterSent
    }`,
  guessed: 'extend type ListedLetter { orderId: Int! }',
  resolvers: {
    Query: {
      getLetter: (_: unknown, { orderId }: { orderId: number }, context: GraphqlContext) => letterOf(context, orderId),
      // Hands over whole stored letters; the schema decides which fields a client can ask for.
      listLetters: (_parent: unknown, _args: unknown, { db, me }: GraphqlContext) =>
        db.letters.filter(({ userId }) => userId === me.user.id),
      // Answers for the signed-in member alone, and copies three names to the spelling that the
      // schema uses.
      getUser: (_: unknown, { userId }: { userId: number }, { me: { user } }: GraphqlContext) =>
        userId === user.id
          ? { ...user, userName: user.username, firstName: user.firstname, lastName: user.lastname }
          : undefined,
    },
    Mutation: {
      // Parts left out of the input keep their text, while an explicit null clears one.
      // LetterInput has no fields but the four parts, so owner and sent state cannot be set this
      // way.
      updateLetter: (
        _: unknown,
        { letterId, input }: { letterId: number; input: LetterParts },
        context: GraphqlContext,
      ) => Object.assign(ownLetter(context, letterId), input, { updatedAt: now(context.db).toISOString() }),
      sendLetter: (
        _: unknown,
        { letterId, receiverEmail }: { letterId: number; receiverEmail: string },
        context: GraphqlContext,
      ) => sendLetter(letterId, receiverEmail, context),
    },
  },
};
