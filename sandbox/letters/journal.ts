/*
 * Writes the demo member's private journal by combining fixed titles and thoughts with arithmetic
 * on a counter. Nothing is random, so each run gives the same posts, dated relative to today. The
 * two lists have different lengths, 12 and 14, so their pairings shift from post to post, and no
 * two of the 69 posts share both title and text.
 */
import { type Db, day } from '../core/db';
import { addEntry } from '../diary/entries';
import { DEMO_ID } from '../user/members';

const titles = [
  'A slow morning',
  'What I am grateful for',
  'Rain on the roof',
  'Things I did not say',
  'Nothing on the list',
  'The long way home',
  'Tea instead of coffee',
  'A letter to nobody',
  'Eight hours of sleep!',
  'Mum called',
  'Small victories',
  'Back at the lake',
];

const thoughts = [
  'I woke up before the alarm and stayed in bed anyway, just to listen.',
  'Three good things: the soup, the light in the kitchen, and that nobody needed me after seven.',
  'I noticed that I hold my breath when I read my mail. So I read it outside, and breathed.',
  'The shoulders are the first to know. They were up by my ears again after the meeting.',
  'I said no today, and the world went on turning.',
  'We walked around the lake without talking much, which was the best part of it.',
  'I keep thinking about what Nora wrote: it does not have to be good, it has to be yours.',
  'Ten minutes of nothing. It felt like an hour at first, and then it was over.',
  'I was short with the children at breakfast. I told them that I was sorry, and they had forgotten it already.',
  'Tomorrow I want to leave the phone in the hall when I come home.',
  'I read the first part of my letter again. It sounds like someone I would like to know.',
  'The bakery has cardamom buns on Thursdays. This is important.',
  'Not a good day. But I moved, I ate, I wrote this. That counts.',
  'I slept through the night for the first time in weeks.',
];

const POSTS = 69;

/** Together with a picture from the diary, seventy posts of the demo member. */
export function seedJournal(db: Db): void {
  // Counts down so that the oldest post, 136 days back, is added first.
  for (let turn = POSTS - 1; turn >= 0; turn -= 1) {
    // Each third post moves one day closer to today, which makes the rhythm uneven: turns 0 to 5
    // fall 0, 1, 4, 6, 7 and 10 days back.
    const date = day(db, turn % 3 === 1 ? 1 - turn * 2 : -turn * 2);
    // One to four thoughts in a row, wrapping at the end of the list. Turn 5 gives two, starting
    // at 20 % 14, so those at index 6 and 7.
    const lines = Array.from({ length: 1 + (turn % 4) }, (_, index) => thoughts[(turn * 4 + index) % thoughts.length]);
    addEntry(db, DEMO_ID, 'image', {
      date,
      created_at: `${date} 0${6 + (turn % 3)}:${10 + (turn % 50)}:00`,
      title: titles[turn % titles.length],
      description: lines.join('\n\n'),
      access: 'private',
      images: [],
    });
  }
}
