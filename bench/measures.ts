/*
 * Sets what the benchmark measures and how much each figure may be. A row ties a limit and its
 * unit to a take function, which gets the lab and resolves to the reading that is held against
 * that limit. Rows counted in times compare two runs with each other, so they depend less on the
 * machine's speed than plain durations would. The phone's diary, views and modules rows draw on
 * one shared run.
 */
import type { Measure } from './measure';
import { countdownEvents } from './measures/countdown';
import { heapGrowth } from './measures/heap';
import { listGrowth, openedGrowth } from './measures/lists';
import { phoneDiary, phoneModules, phoneStart, phoneViews } from './measures/phone';
import { accountGrowth, diaryScripts, diaryStart, signedOutStart } from './measures/start';
import { tickGrowth } from './measures/tick';
import { typingWrites } from './measures/typing';

/**
 * A value equal to its limit still passes. With a limit of 1.2, a list that holds 500 elements at
 * 100 rows may hold 600 at 1,000 rows, while one that drew every row would come near 10 times as
 * many. A limit of 0 forbids even a single event. listGrowth is called while this table is built
 * and gives back the function that measures; the other rows name such a function directly.
 */
export const measures: Measure[] = [
  {
    name: 'start',
    title: 'Cold start to the start screen, against the empty app',
    limit: 2.1,
    unit: 'times',
    take: signedOutStart,
  },
  {
    name: 'diary',
    title: 'Cold start to the saved diary, network stalled, against the empty app',
    limit: 3,
    unit: 'times',
    take: diaryStart,
  },
  {
    name: 'phone-start',
    title: "A phone's processor time to the start screen, against the empty app",
    limit: 5.5,
    unit: 'times',
    take: phoneStart,
  },
  {
    name: 'phone-diary',
    title: "A phone's processor time to the saved diary, against the empty app",
    limit: 8.5,
    unit: 'times',
    take: phoneDiary,
  },
  {
    name: 'phone-views',
    title: 'Native views in the first frame of that diary',
    limit: 180,
    unit: 'views',
    take: phoneViews,
  },
  { name: 'phone-modules', title: 'Modules that have run by then', limit: 805, unit: 'modules', take: phoneModules },
  { name: 'scripts', title: 'JavaScript fetched up to that diary, gzip', limit: 485, unit: 'KB', take: diaryScripts },
  {
    name: 'account',
    title: 'Start to the saved diary with two years of it, against a new account',
    limit: 1.3,
    unit: 'times',
    take: accountGrowth,
  },
  { name: 'tick', title: 'Ticking a set among 200, against among 10', limit: 1.2, unit: 'times', take: tickGrowth },
  {
    name: 'opened',
    title: 'Elements on a screen that opens with 1,000 rows, against one with 20',
    limit: 1.5,
    unit: 'times',
    take: openedGrowth,
  },
  {
    name: 'feed',
    title: 'Elements in a feed of 1,000, against one of 100',
    limit: 1.2,
    unit: 'times',
    take: listGrowth('feed'),
  },
  {
    name: 'category',
    title: 'Elements in a shop category of 1,000, against one of 100',
    limit: 1.2,
    unit: 'times',
    take: listGrowth('category'),
  },
  {
    name: 'members',
    title: 'Elements in a group of 1,000 members, against one of 100',
    limit: 1.2,
    unit: 'times',
    take: listGrowth('members'),
  },
  {
    name: 'chat',
    title: 'Elements in a chat of 1,000 messages, against one of 100',
    limit: 1.2,
    unit: 'times',
    take: listGrowth('chat'),
  },
  {
    name: 'typing',
    title: 'Storage writes while typing a message and a search',
    limit: 0,
    unit: 'events',
    take: typingWrites,
  },
  {
    name: 'countdown',
    title: 'Storage writes and redraws outside a running timer',
    limit: 0,
    unit: 'events',
    take: countdownEvents,
  },
  { name: 'heap', title: 'Heap after 50 workouts, against after 5', limit: 1.2, unit: 'times', take: heapGrowth },
];
