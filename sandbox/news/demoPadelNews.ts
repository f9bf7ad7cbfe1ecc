/*
 * Holds the complete news list of the padel edition, which storiesOf in demoNews.ts returns alone,
 * without gym news or an extra story around it.
 */
import { photo, photoOf } from '../media/addresses';
import type { Story } from './stories';

/**
 * The order is the order of publication, newest first: publish dates the first of the seven one
 * day back and the last 25 (1 + 24 + 0). Picture ids follow from the place too. With a firstId of
 * 1, the two pictures of the first story get 10 and 11, and the one of the second story gets 20.
 * That leaves room for ten pictures in each story before the ids run into those of the next. A
 * story may have no pictures, as the one about lost bags shows.
 */
export const padelNews: readonly Story[] = [
  {
    title: 'Two new courts, and no more rain',
    text:
      'Courts seven and eight are ready, under a roof and with lights that do not hum. Book them from today, for play from Friday.\n\n' +
      'The first hundred hours are half price. Rackets and balls are at the desk.',
    pictures: [photo('court', 'news-courts'), photo('court', 'news-outdoor-court')],
    about: [['group', 'Padel after work']],
  },
  {
    title: 'The Thursday ladder has room for you',
    text:
      'Play one match a week against a pair of your own level. Win, and you climb a step. Lose, and you buy the coffee.\n\n' +
      'Sign up alone or as a pair until Sunday: ladder@example.com.',
    pictures: [photo('together', 'news-ladder')],
  },
  {
    title: 'Play the glass, not against it',
    text:
      'The ball comes off the back wall, and you have all the time in the world. Carlos Vega shows four situations, and where to stand in each.\n\n' +
      'Read it before your next match. Your partner will notice.',
    pictures: [photo('book', 'news-glass')],
    about: [['product', 'Play the glass']],
  },
  {
    title: 'Juniors on Saturdays',
    text:
      'From seven to fourteen, with small rackets and soft balls. Parents may watch from the café, and only from there.\n\n' +
      'The spring term has twelve Saturdays. The first one is free.',
    pictures: [photo('court', 'news-juniors')],
  },
  {
    title: 'Strong enough for a third set',
    text: 'Most points in the third set are lost in the legs. Twice a week, twenty minutes, no equipment: that is all it takes to still be there at five all.',
    pictures: [photo('lounge-squat', 'news-third-set')],
    about: [['product', 'Living-room legs']],
  },
  {
    title: 'Lost: one bag, found: nine',
    text: 'The shelf beside the changing rooms is full again. Whatever is still there at the end of the month goes to the juniors.',
    pictures: [],
  },
  {
    title: 'Open house on the first of the month',
    text: 'Never played? Come as you are. We lend you a racket, explain the rules in five minutes, and put you on a court with three others who have just heard them too.',
    pictures: [photoOf('news-open-house', 'outdoors')],
  },
];
