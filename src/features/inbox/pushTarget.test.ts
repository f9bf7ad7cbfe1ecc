/*
 * Pins down how `pushTarget` reads a push: on Android from the parts of `path`, on iOS from
 * `ref_type` and `ref_id`, at the top or inside `data`.
 */
import { pushTarget } from './pushTarget';

// A numeric id comes out as text, and an unknown reaction empties the kind but keeps the id.
test.each([
  ['android', { path: '/workout/123' }, 'workout', '123'],
  ['android', { path: 'streamitem/55/comments' }, 'stream_comment', '55'],
  ['android', { path: '/streamitem/55/pepps' }, 'stream_pepp', '55'],
  ['android', { path: '/streamitem/55/other' }, '', '55'],
  ['android', { path: '/lifestyletest' }, 'lifestyletest', ''],
  ['android', { ref_type: 'workout', ref_id: 1 }, '', ''],
  ['ios', { ref_type: 'privatemessage', ref_id: 4 }, 'privatemessage', '4'],
  ['ios', { ref_type: 'privatemessage' }, 'privatemessage', ''],
  ['ios', { aps: {}, data: { ref_type: 'workout', ref_id: 9 } }, 'workout', '9'],
] as const)('on %s, %j is about "%s" %s', (os, data, kind, id) => expect(pushTarget(data, os)).toEqual({ kind, id }));

test.each([undefined, null, 'workout/1', 7])('%j is about nothing', (data) =>
  expect(pushTarget(data, 'android')).toBeUndefined(),
);
