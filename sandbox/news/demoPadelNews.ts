import { photoOf } from '../media/addresses';
import { cover } from '../shop/covers';
import type { Story } from './stories';

export const padelNews: readonly Story[] = [
  {
    title: 'Two new courts, and no more rain',
    text:
      'Courts seven and eight are ready, under a roof and with lights that do not hum. Book them from today, for play from Friday.\n\n' +
      'The first hundred hours are half price. Rackets and balls are at the desk.',
    pictures: [cover('court', '#1D5FA8', 'news-courts'), cover('court', '#2E7D4F', 'news-outdoor-court')],
    about: [['group', 'Padel after work']],
  },
  {
    title: 'The Thursday ladder has room for you',
    text:
      'Play one match a week against a pair of your own level. Win, and you climb a step. Lose, and you buy the coffee.\n\n' +
      'Sign up alone or as a pair until Sunday: ladder@example.com.',
    pictures: [cover('court', '#A8432B', 'news-ladder')],
  },
  {
    title: 'Play the glass, not against it',
    text:
      'The ball comes off the back wall, and you have all the time in the world. Carlos Vega shows four situations, and where to stand in each.\n\n' +
      'Read it before your next match. Your partner will notice.',
    pictures: [cover('book', '#123C5A', 'news-glass')],
    about: [['product', 'Play the glass']],
  },
  {
    title: 'Juniors on Saturdays',
    text:
      'From seven to fourteen, with small rackets and soft balls. Parents may watch from the café, and only from there.\n\n' +
      'The spring term has twelve Saturdays. The first one is free.',
    pictures: [cover('court', '#B07A1E', 'news-juniors')],
  },
  {
    title: 'Strong enough for a third set',
    text: 'Most points in the third set are lost in the legs. Twice a week, twenty minutes, no equipment: that is all it takes to still be there at five all.',
    pictures: [cover('lunge', '#5B4B8A', 'news-third-set')],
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
