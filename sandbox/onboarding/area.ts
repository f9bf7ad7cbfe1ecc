/*
 * Keeps named text values for each member, read and written through one path. The seed creates the
 * list that both routes work on.
 */
import type { Area } from '../core/area';
import { DEMO_ID } from '../user/members';

declare module '../core/db' {
  interface Db {
    /** What the gym chain keeps on each member, by name. */
    memberAttributes: { memberId: number; name: string; value: string }[];
  }
}

const demoAnswers = [
  { question: 'WHAT', answer: 'STRENGTH' },
  { question: 'WHY', answer: 'WELLBEING' },
  { question: 'FREQUENCY', answer: 'WEEKLY' },
  { question: 'EXPERIENCE', answer: 'INTERMEDIATE' },
];

export const onboardingArea: Area = {
  seed(db) {
    // Values are plain text, so the answers are stored as one JSON string.
    db.memberAttributes = [{ memberId: DEMO_ID, name: 'survey_result', value: JSON.stringify(demoAnswers) }];
  },

  api(api) {
    api.get('v3/fendra/user/attribute', ({ db, me, query }) => {
      const wanted = query.text('name');
      const held = db.memberAttributes.find(({ memberId, name }) => memberId === me.user.id && name === wanted);
      // Undefined when the member has no value of that name.
      return { attribute_value: held?.value };
    });

    api.post('v3/fendra/user/attribute', ({ db, me, query }) => {
      const added = { memberId: me.user.id, name: query.text('name'), value: query.text('value') };
      // Drops the earlier value of the same member and name. Left in, it would stand first, and
      // the find above would go on returning it.
      const others = db.memberAttributes.filter(
        ({ memberId, name }) => memberId !== added.memberId || name !== added.name,
      );
      db.memberAttributes = [...others, added];
    });
  },
};
