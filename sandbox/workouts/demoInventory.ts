/*
 * Fills the sandbox db with the demo member's templates, plans, knowledge texts and a nutrition
 * file, plus one template of another member. Templates go in first, because planTemplate looks
 * them up by id and ends in notFound without them. Templates and plans get fixed ids, so that
 * other code can refer to the same records.
 */
import { type Db, day } from '../core/db';
import { photoOf } from '../media/addresses';
import { audioFile } from '../media/videoRecords';
import { DEMO_ID } from '../user/members';
import { DEMO_PROGRAM_ID, demoPlanIds, demoTemplateIds } from './demoIds';
import { demoTemplates } from './demoTemplates';
import { addTemplate, type Knowledge, planTemplate } from './templates';

const MAJA = 3;

/**
 * A template with an order counts as bought: ownTemplate skips it, so the member cannot change it,
 * and the inventory lists it under workouts. Names left out here get undefined and are the owner's
 * own.
 */
const orders: Partial<Record<keyof typeof demoTemplateIds, number>> = {
  intervals: 751,
  videoClass: 752,
  coached: DEMO_PROGRAM_ID,
};

const knowledge: Knowledge[] = [
  {
    id: 761,
    title: 'How heavy is heavy enough?',
    header_url: photoOf('heavy'),
    description:
      'Pick a weight that leaves **two good repetitions** in the tank. When all your sets feel easier than that, add the smallest step.',
  },
  {
    id: 762,
    title: 'Winding down after training',
    header_url: photoOf('evening'),
    description: 'Breathe in for four counts and out for six. A few calm minutes start your recovery.',
    media: [{ id: 7621, type: 'audio', title: 'Cool-down breathing', data: { url: audioFile } }],
  },
];

export function seedInventory(db: Db): void {
  db.templates = [];
  for (const [name, id] of Object.entries(demoTemplateIds) as [keyof typeof demoTemplateIds, number][]) {
    addTemplate(db, name === 'friends' ? MAJA : DEMO_ID, demoTemplates[name], id, orders[name]);
  }
  planTemplate(db, DEMO_ID, demoTemplateIds.fullBody, day(db), demoPlanIds.fullBody);
  planTemplate(db, DEMO_ID, demoTemplateIds.intervals, day(db, 2), demoPlanIds.intervals);

  db.knowledge = knowledge.map((data) => ({ userId: DEMO_ID, data }));
  const file = { template_id: 771, name: 'Eating for strength', image: photoOf('Eating for strength'), seconds: 0 };
  db.files = [{ userId: DEMO_ID, item: { ...file, type: 'nutrition', order_id: DEMO_PROGRAM_ID } }];
}
