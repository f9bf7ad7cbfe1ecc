/*
 * Picks the news stories for a set of editions. Two of the editions bring a complete list from
 * another module, and that list is returned as it is. Otherwise the shared gym news is used, with
 * at most one extra story in front. Position matters here, because publish in stories.ts derives
 * the id, date and time of a story from its index. The lists are module constants and are handed
 * out without a copy, so whoever receives one must not write to it.
 */
import { photo, photoOf } from '../media/addresses';
import { articles } from './demoArticles';
import { padelNews } from './demoPadelNews';
import type { Story } from './stories';

/**
 * Ordered newest first, since publish counts the days back from index 0: the first story is dated
 * one day back, the second six (1 + 4 + 1), the third eleven (1 + 8 + 2). A story put in the
 * middle moves every later one to a higher id and an older date. Both an empty pictures list and a
 * missing about are allowed; publish turns them into empty lists. The titles in about are plain
 * strings that the compiler checks against nothing, so a renamed group or product has to be
 * renamed here too.
 */
const gymNews: readonly Story[] = [
  {
    title: 'The new strength floor is open',
    text:
      'Eight racks, two platforms and a wall of dumbbells that finally goes past fifty kilos: the strength floor has doubled in size, and it smells of new rubber.\n\n' +
      'Never held a barbell? Our coaches are on the floor from five to seven every weekday this month. They show you the five lifts that matter, and it costs you nothing but an evening.\n\n' +
      'Bring a friend on Saturday. Guests train free all day.',
    pictures: [photo('racks', 'news-floor'), photo('loft-squat', 'news-racks'), photo('club-press', 'news-press')],
    about: [
      ['product', 'Strong in eight weeks'],
      ['group', 'Barbell club'],
    ],
  },
  {
    title: 'Twelve workouts before the month is out',
    text:
      'Three a week is all it takes. Log every workout, follow how the others are doing, and cheer on whoever is one behind.\n\n' +
      'Whatever gets you moving counts, in the gym or out of it. Everyone who makes it to twelve meets for breakfast on the last Sunday, and breakfast is on us.',
    pictures: [photo('track-lunge', 'news-twelve')],
    about: [['challenge', 'Twelve workouts in four weeks']],
  },
  {
    title: 'Early birds: we now open at half past five',
    text:
      'You asked, and the morning crew said yes. From Monday the doors open at 05:30 on weekdays, with coffee at the desk from six.\n\n' +
      'Weekends stay as they are: eight to eight, and a little slower.',
    pictures: [photoOf('news-early', 'outdoors')],
  },
  {
    title: 'Meet Nora, who will teach you to like deadlifts',
    text:
      '"Most people are stronger than they think, and stiffer than they admit." Nora Falk has coached beginners for eleven years, and joins us this week.\n\n' +
      'Ask her anything at the desk on Thursday, or let her write your plan. She answers within a day, and she has seen every excuse.',
    pictures: [photo('loft-hinge', 'coach-nora')],
    about: [['subscription', 'A coach in your pocket']],
  },
  {
    title: 'Run with us on Thursdays',
    text:
      'We meet outside the entrance at 18:00, rain or shine, and are back for a stretch at seven. There is a group for those who chat, and one for those who would rather not.\n\n' +
      'The route is between four and eight kilometres. Nobody has ever been left behind. Questions? Write to run@example.com.',
    pictures: [photo('street', 'news-run')],
    about: [
      ['group', 'Morning runners'],
      ['playlist', 'Thursday tempo'],
    ],
  },
  {
    title: 'Sunday yoga is back, with candles',
    text:
      'An hour of slow movement, low light and no talking. Mats are there, and so are blankets, since half of you fall asleep at the end.\n\n' +
      'Sundays at 19:00 in the quiet room.',
    pictures: [photo('calm', 'news-yoga')],
  },
  {
    title: 'What to eat before you train',
    text:
      'Two hours before: a proper meal. One hour before: a banana, or toast with something sweet. Ten minutes before: nothing, however tempting.\n\n' +
      'And afterwards? Whatever was for dinner anyway, and a glass of water.',
    pictures: [photo('kitchen', 'news-food')],
  },
  {
    title: 'Please bring your own padlock',
    text:
      'The old lockers have been replaced by ones that close. They take any padlock, and there are a few to borrow at the desk.\n\n' +
      'What is left overnight is kept for two weeks. We currently look after eleven single socks.',
    pictures: [],
  },
  {
    title: 'A first visit without the nerves',
    text:
      'Everybody was new once. On the first Tuesday of each month we show you around: how the machines work, where to begin, and which showers are warm.\n\n' +
      'Forty-five minutes, at most six people, and nobody in a headset. Sign up at the desk.',
    pictures: [photoOf('news-first')],
  },
  {
    title: 'Thirty days, one kilometre of swimming',
    text: 'Forty lengths without a break sounds like a lot, until you have done eight. Join the challenge, swim a little further every time, and do not hold on to the wall.',
    pictures: [photo('pool', 'news-swim')],
    about: [['challenge', 'One kilometre without a break']],
  },
  {
    title: 'You planted 400 trees',
    text:
      'For every hundred workouts that you logged this year, we planted a tree. There were forty thousand of them. Workouts, that is.\n\n' +
      'We went to look: they are small, wet and very alive.',
    pictures: [photoOf('news-trees', 'outdoors')],
  },
  {
    title: 'Closed on Midsummer, open on all other days',
    text: 'We take one day off a year, and that is it. Go outside, eat strawberries, and lift somebody you like.',
    pictures: [photo('together', 'news-summer')],
  },
];

/** What stands first in an edition that has more to tell than a gym. */
const ownNews: Partial<Record<string, Story>> = {
  marvo: {
    title: 'Your centre is run by people like you',
    text:
      'More than two thousand volunteers open the doors, water the plants and teach the classes at the Marvo centres. Right now we are looking for two hundred more.\n\n' +
      'You get a free course, a warm jacket and colleagues between 16 and 84. Ask at your centre, or write to volunteer@example.com.',
    pictures: [photoOf('news-volunteers', 'outdoors'), photoOf('news-centre')],
    about: [['group', 'The club']],
  },
  brekko: {
    title: 'How are you, really?',
    text:
      'Come by for a health check that takes half an hour: blood pressure, balance, grip strength, and a talk about sleep. No scales unless you ask for them.\n\n' +
      'It is part of your membership, once a year. Book a time at the desk, and wear whatever you came in.',
    pictures: [photo('calm', 'news-check')],
    about: [['challenge', 'A little every day']],
  },
  fendra: {
    title: 'Sixty classes a day, and one that is new',
    text:
      'Functional Circuit has moved into a room of its own at Harbour: twelve stations, forty-five minutes, and music that you can hear from the tram.\n\n' +
      'Book up to eight days ahead. Whoever cannot make it gives the place back in time, and the next in line says thanks.',
    pictures: [photo('studio-swing', 'news-circuit')],
    about: [['challenge', 'Twelve workouts in four weeks']],
  },
  kelstad: {
    title: 'Train with a view',
    text:
      'The new treadmills on the top floor look straight at the mountains. Nobody has fallen off yet, but somebody has missed their stop.\n\n' +
      'Up there you also find mats, bands and a corner where phones are asked to sleep.',
    pictures: [photoOf('news-view', 'outdoors')],
    about: [['group', 'Morning runners']],
  },
  ostavo: {
    title: 'Nine dinners that are ready in twenty minutes',
    text:
      'Lentils, eggs, fish from the freezer: this week we cook with what is already in the kitchen. Nine new recipes, each with a shopping list for two or four.\n\n' +
      'You find them under Recipes, next to the sourdough that we still believe in.',
    pictures: [photo('kitchen', 'news-dinners')],
    about: [['group', 'The club']],
  },
  kovanta: {
    title: 'Three new courses start on Monday',
    text:
      'Stronger legs, a calmer back, or food without rules: pick one, and train with a group that begins on the same day as you.\n\n' +
      'A coach posts every morning and answers in the chat. The first week is on us.',
    pictures: [photo('meadow-squat', 'news-courses')],
    about: [['product', 'Harbour bootcamp']],
  },
  morvanta: {
    title: 'Learn something this week',
    text:
      'Training is a skill, and skills are learnt. Every Wednesday we publish a short lesson: ten minutes to read, and one thing to try in your next session.\n\n' +
      'This week: why easy days make hard days possible.',
    pictures: [photo('book', 'news-learn')],
    about: [['product', 'Why easy weeks work']],
  },
};

/**
 * The order of the checks is the order of precedence, and the first that fits decides. An empty
 * list of editions, or one with no id that is known here, falls through to the plain gym news.
 * Where the editions stand in the list matters only for the extra story, not for the two complete
 * lists.
 */
export function storiesOf(editions: readonly string[]): readonly Story[] {
  // Comes first, so a list that holds both quillon and vollaro gets the articles. Neither the gym
  // news nor an extra story is mixed in.
  if (editions.includes('quillon')) return articles;
  // Padel news replaces the gym news altogether. It returns before ownNews is looked at, so
  // ['marvo', 'vollaro'] gives the padel stories without the one about volunteers.
  if (editions.includes('vollaro')) return padelNews;
  // An id without an entry maps to undefined, and findLast(Boolean) passes over those from the
  // end. The last edition with a story of its own therefore wins: ['marvo', 'brekko'] gives the
  // health check of brekko, while ['marvo', 'other'] still gives the story of marvo. If none has
  // one, own is undefined.
  const own = editions.map((id) => ownNews[id]).findLast(Boolean);
  // The spread builds a new array, so the shared gymNews keeps its twelve stories however often
  // this runs. The extra story takes index 0 and pushes the others down by one: once published,
  // the strength floor has the id firstId + 1 instead of firstId, and is dated six days back
  // instead of one.
  return own ? [own, ...gymNews] : gymNews;
}
