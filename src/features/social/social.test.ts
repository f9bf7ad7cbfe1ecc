/*
 * Tables of cases for three helpers that feed cards rely on: which figures a workout shows, which
 * picture stands for it, and where a comment on it is sent.
 */
import { entryPictureUrl } from '@/api/logging/iconAddresses';
import type { FeedWorkout } from '@/api/social/records';
import { targetOf } from './commentedItem';
import { workoutFigures } from './workoutFigures';

const workout: FeedWorkout = { id: 1, activity: 'Running', icon_id: 4, date: '2026-03-02', duration_unit: 'seconds' };

// An hour reads as 60 min but 60 seconds stay seconds. A distance of 0.04 gives no figure, as it
// comes out of the conversion as 0. Zero calories read "-", while unknown ones leave the title
// alone, and the score needs `showScore`.
test.each([
  [
    { duration: 3600, distance: 10, kcal: 600 },
    { distanceUnit: 'miles' },
    'Time 60 min, Distance 6.2 mi, Calories 600',
  ],
  [{ duration: 60, distance: 0.04, kcal: 0 }, {}, 'Time 60 seconds, Calories -'],
  [{ duration: 0, score: 12 }, {}, 'Calories'],
  [{ score: 12 }, { showScore: true }, 'Pelnos 12, Calories'],
])('the figures of %j with %j', (fields, options, expected) => {
  const figures = workoutFigures({ ...workout, ...fields, intensity: 'high' }, options);
  // The joined text relies on `title` being set before `value` in each figure; empty values drop
  // out.
  const texts = figures.map((figure) => Object.values(figure).filter(Boolean).join(' '));
  expect(texts.join(', ')).toBe(`${expected}, Intensity High`);
});

// A route image goes before the header, and an empty header falls back to the picture of `icon_id`
// 4. The last address has a bare "%", which cannot be decoded and must come through as it is.
test.each([
  [{ header_url: '' }, /\/images\/hero\/icons\/4\.jpg$/],
  [{ header_url: 'own', route_image_url: null }, /^own$/],
  [{ header_url: 'own', route_image_url: 'https%3A%2F%2Fmap' }, /^https:\/\/map$/],
  [{ route_image_url: 'https://map?zoom=100%' }, /=100%$/],
])('the picture of %j', (fields, expected) => expect(entryPictureUrl({ ...workout, ...fields })).toMatch(expected));

// A workout takes the id of its inner object, group posts and images keep their own, and a task
// stays a stream item but uses the inner id.
test.each([
  [{ id: 1, type: 'workout', object: { id: 2, type: 'cardio' } }, 'workout/2'],
  [{ id: 1, type: 'group_post', object: { id: 2 } }, 'streamitem/1'],
  [{ id: 1, type: 'image', object: { id: 2 } }, 'streamitem/1'],
  [{ id: 1, type: 'task', object: { id: 2 } }, 'streamitem/2'],
  [{ type: 'injury', data: { id: 2, type: 'sick' } }, 'injury/2'],
  [{ id: 2, type: 'cardio' }, 'workout/2'],
])('comments on %j go to %s', (item, expected) => {
  const target = targetOf(item);
  expect(`${target?.kind}/${target?.id}`).toBe(expected);
});
