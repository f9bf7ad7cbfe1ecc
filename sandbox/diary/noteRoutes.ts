/*
 * Saves the simple kinds of entry, lists three of them and imports step counts. `saveRoutes` gives
 * each kind the same pair of routes, one to add and one to change, and the kind supplies only the
 * function that reads its fields from the request. What is saved goes through `addEntry` or
 * straight into the held data, and `present` shapes the answer.
 */
import type { InjuryKind, NotationDataByType, NotationType } from '@/api/diary/records';
import type { Api, Call } from '../core/area';
import { now, timestamp } from '../core/db';
import { found, refuse } from '../core/refusal';
import { storeUpload } from '../media/addresses';
import { addEntry, entriesOf, ownEntry } from './entries';
import { keptPictures, pictureRecord } from './pictures';
import { present } from './present';

const injuryKinds: Record<string, InjuryKind> = { i: 'injury', r: 'rest', s: 'sick' };

/** POST v3/<type> adds an entry and POST v3/<type>/<id> changes one. `read` takes the fields from the request. */
function saveRoutes<Type extends NotationType>(
  api: Api,
  type: Type,
  read: (call: Call, held?: NotationDataByType[Type]) => NotationDataByType[Type],
): void {
  // The readers set neither id nor status, so `addEntry` numbers the entry and marks it as
  // performed.
  api.post(`v3/${type}`, (call) => {
    const { db, me } = call;
    return present(db, addEntry(db, me.user.id, type, read(call)), me.user.id).data;
  });
  api.post(`v3/${type}/:id{[0-9]+}`, (call) => {
    const entry = ownEntry(call.db, call.me.user.id, type, call.params.number('id'));
    // Ownership is checked before anything is read. The fields are laid over the same data object,
    // so the id, the status and whatever the reader leaves out survive the change.
    Object.assign(entry.data, read(call, entry.data));
    return present(call.db, entry, call.me.user.id).data;
  });
}

/**
 * Rounds to two decimals: 72.456 becomes 7245.6, then 7246, then 72.46.
 */
const readValue = ({ form }: Call) => ({
  value: Math.round(form.number('value') * 100) / 100,
  date: form.day('date'),
  description: form.optional('description') ?? '',
});

const newestFirst = ({ db, me }: Call, type: NotationType) =>
  entriesOf(db, me.user.id)
    .filter((entry) => entry.type === type)
    .map((entry) => present(db, entry, me.user.id).data)
    .reverse();

/** The kinds of entry that are saved as a few plain fields. */
export function noteRoutes(api: Api): void {
  saveRoutes(api, 'weight', readValue);
  saveRoutes(api, 'steps', readValue);
  saveRoutes(api, 'feeling', ({ query }) => ({ date: query.day('date'), value: query.number('value') }));

  saveRoutes(api, 'padelrank', ({ form }) => ({
    rank: form.number('rank'),
    date: form.day('date'),
    comment: form.optional('comment') ?? '',
  }));

  saveRoutes(api, 'injury', ({ query }) => {
    const type = found(injuryKinds[query.text('type')], 'kind of absence');
    const [start_date, end_date] = [query.day('start_date'), query.day('end_date')];
    // Both ends count: the 3rd to the 5th is 2 + 1 = 3 days, and a single day is 1. An end one day
    // before the start gives 0 and is refused.
    const days = (Date.parse(end_date) - Date.parse(start_date)) / 86_400_000 + 1;
    if (days < 1) refuse(400, 1, 'The period ends before it starts');
    const description = query.optional('description') ?? '';
    // `date` repeats the first day because sorting and the lists go by `date`, whatever the kind.
    return { type, value: type, date: start_date, start_date, end_date, days, description };
  });

  // On a change, `held` is the entry as it stands: its creation time stays, and a private picture
  // remains private even if the form no longer says so. Pictures that were kept come before new
  // ones.
  saveRoutes(api, 'image', ({ db, form }, held) => {
    const added = form.json<{ base64_string: string }[]>('images');
    return {
      date: form.day('date'),
      created_at: held?.created_at ?? timestamp(now(db)),
      title: form.optional('title') ?? '',
      description: form.optional('description') ?? '',
      access: form.optional('access') === 'private' ? 'private' : held?.access,
      images: [
        ...keptPictures(held, form),
        ...added.map(({ base64_string }) => pictureRecord(db, storeUpload(db, base64_string))),
      ],
    };
  });

  api.get('v3/weight', (call) => ({ weight_notations: newestFirst(call, 'weight') }));
  api.get('v3/steps', (call) => ({ step_notations: newestFirst(call, 'steps') }));
  api.get('v3/padelrank', (call) => ({ padelrank_notations: newestFirst(call, 'padelrank') }));

  // A day is matched by date and import source together. Sending the same day again overwrites the
  // earlier import instead of adding a second entry, and steps saved through the form, which carry
  // no source, are left alone.
  api.post('v3/steps/applehealth', ({ db, me, form }) => {
    for (const { date, steps } of form.json<{ date: string; steps: number }[]>('data')) {
      const imported = { date, value: steps, import_source: 'apple_health' };
      const held = entriesOf(db, me.user.id).find(
        ({ data }) => data.date === date && data.import_source === imported.import_source,
      );
      if (held) Object.assign(held.data, imported);
      else addEntry(db, me.user.id, 'steps', imported);
    }
  });
}
