/*
 * Checks that replies with gaps in them can still be read. Each row builds a request through its
 * service, but only the shape in its `meta` is used: `readShape` applies it to a made-up result,
 * and nothing is sent.
 */
import { ActiveCoachProductService } from './coaching/ActiveCoachProductService';
import { AchievementsService } from './gamification/services';
import { ChatService } from './inbox/ChatService';
import { MeasurementsService } from './me/MeasurementsService';
import type { RequestDescriptor } from './request';
import { readShape } from './shape';
import { StatisticsService } from './statistics/StatisticsService';
import { UserService } from './user/UserService';
import { GetHubDataService } from './workouts/hubServices';

/**
 * Used directly by the coach row and, through `chat`, by the inbox row. It has no `username`, so
 * both also show that a user can do without one.
 */
const user = { id: 7, firstname: 'Lena' };
const chat = { id: 1, user, last_message: { message: 'Hi' } };
const template = { template_id: 4, name: 'Legs' };

// The last column is matched with `toMatchObject`, so further fields in what was read do no harm,
// but arrays must have the same length. That matters for the week without a value: 60, null, 90
// must become 60, 0, 90, because dropping the gap would move the later bar. In the measurement row
// the text '80.5' has to come out as the number 80.5.
test.each<[name: string, request: RequestDescriptor, result: unknown, read: object]>([
  [
    'a coach without an id',
    ActiveCoachProductService.getActiveCoachProduct(1),
    { id: 1, coach: { user } },
    { coach: { user } },
  ],
  [
    'a library without files',
    GetHubDataService.load(),
    { templates: { items: [template] }, workouts: { items: null } },
    { templates: { items: [template] }, workouts: { items: [] }, files: { items: [] } },
  ],
  ['an inbox that is only its list', ChatService.getMessageInbox(), [chat], { conversations: [chat] }],
  ['a member without a gym', UserService.getUser(), { user: { id: 1 } }, { user: { import_locations: [] } }],
  ['an empty inbox', ChatService.getMessageInbox(), { conversations: null }, { conversations: [] }],
  [
    'an achievement without a title',
    AchievementsService.getAchievements(),
    [{ tiers: [{ amount: 5 }] }],
    [{ tiers: [{ amount: 5 }] }],
  ],
  [
    'a week without a value',
    StatisticsService.getStatsPerTime('minutes', 'week'),
    { periods: [{ value: 60 }, { value: null }, { value: 90 }] },
    { periods: [{ value: 60 }, { value: 0 }, { value: 90 }] },
  ],
  [
    'a measurement without a day',
    MeasurementsService.loadMeasurement(1),
    { measures: [{ measure_id: 2, value: '80.5' }] },
    { measures: [{ measure_id: 2, value: 80.5 }] },
  ],
])('%s can be read', (_name, { meta }, result, read) =>
  expect(readShape({ result }, meta.shape)).toMatchObject({ result: read }),
);
