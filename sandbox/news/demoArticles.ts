/*
 * Holds the texts of the demo's articles as plain data, with no logic of its own. Each entry has a
 * title, a text and a list of pictures, whose addresses are made by photo and photoOf when the
 * module loads. None of them says what it is about, so that field has to stay optional in Story.
 */
import { photo, photoOf } from '../media/addresses';
import type { Story } from './stories';

/**
 * A blank line, written as \n\n, separates paragraphs within a text. The two helpers take their
 * arguments in opposite order: photo has the "news-" name second, photoOf has it first. Each of
 * those names occurs once, even where two articles share a kind such as "book". The list of
 * pictures may be empty, as in the last entry, so whoever shows an article can't count on a first
 * picture.
 */
export const articles: readonly Story[] = [
  {
    title: 'Write badly first',
    text:
      'The blank page is not waiting for a good sentence. It is waiting for any sentence. Write one that you would never show to anyone, and the next one has something to lean on.\n\n' +
      'Set a clock to ten minutes. Do not stop, do not correct, and do not read it until tomorrow.',
    pictures: [photo('book', 'news-blank')],
  },
  {
    title: 'Why a letter, and not a list',
    text:
      'A list tells you what to do. A letter tells somebody who you are, even when that somebody is you in ten years.\n\n' +
      'People who write about what matters to them sleep better, argue less, and remember more of their week. It does not have to be long. It has to be yours.',
    pictures: [photo('calm', 'news-letter')],
  },
  {
    title: 'A walk is half the work',
    text: 'Stuck on the second part? Leave the phone at home and walk until you have stopped rehearsing. Most of our members find the missing line between the third and the fourth kilometre.',
    pictures: [photoOf('news-walk', 'outdoors')],
  },
  {
    title: 'Four questions for a slow Sunday',
    text:
      'What did I do this week that nobody saw? Whom did I think of, without telling them? What would I do again? What am I carrying that is not mine?\n\n' +
      'Pick one. Answer it in your journal, and leave the others for next Sunday.',
    pictures: [photo('kitchen', 'news-sunday')],
  },
  {
    title: 'Ingrid, 71: "I wrote to my sister"',
    text: '"We had not spoken for nine years. I did not know what the letter was going to be about until I had written her name at the top of it. She rang me the day after it arrived, and neither of us mentioned the letter."',
    pictures: [photoOf('news-ingrid', 'outdoors')],
  },
  {
    title: 'How to read your own letter',
    text: 'Aloud, once, and standing up. Mark the sentence where your voice changes. That is what the letter is about, and the rest may be shorter.',
    pictures: [photo('book', 'news-aloud')],
  },
  {
    title: 'Small habits that survive a bad week',
    text:
      'One line a day beats a page on Saturdays. Keep the journal where you keep the coffee, and write before the first cup is empty.\n\n' +
      'If you miss a day, write "I missed a day". That counts.',
    pictures: [photo('calm', 'news-habits')],
  },
  {
    title: 'Join the live hour',
    text: 'Every Wednesday at 19:00 we read a few letters together and answer what you have asked. Bring a question, or only your ears. You will find the link in your inbox on the same day, and help at hello@example.com.',
    pictures: [],
  },
];
