/*
 * Builds the challenges that the sandbox starts with, as drafts that newChallenge completes with
 * defaults. There are three groups: those open to join, those the demo member takes part in, and
 * company challenges with teams. Dates are offsets from the current day, or from this week's
 * Monday for companies, so each challenge is pending, active or ended as intended on the day of
 * seeding. They are stored as plain dates and do not move afterwards. Participants are written
 * straight into the records, without join, so seeding neither admits anyone to a group nor adds
 * anything to the stream.
 */
import { demoProgramIds } from '../coaching/demoIds';
import { type Db, day } from '../core/db';
import { badge } from '../gamification/pictures';
import { activityNamed } from '../logging/activities';
import { photoOf } from '../media/addresses';
import { feedChallenges } from '../social/demoFeed';
import { demoSocialIds } from '../social/demoIds';
import { firstDayOf, shifted } from '../statistics/periods';
import { crowdIds } from '../user/crowd';
import { DEMO_ID } from '../user/members';
import type { Challenge, Participant } from './challenges';
import { demoChallengeIds as ids } from './demoIds';

/**
 * The picked fields are those that newChallenge has no default for. Leaving out any other required
 * field of Challenge is fine, since the default fills it.
 */
type Draft = Partial<Challenge> & Pick<Challenge, 'id' | 'title' | 'description' | 'badge' | 'start' | 'end'>;

/**
 * The default rules, and one array shared by every challenge that does not copy it. Changing it in
 * place through one challenge would change the others.
 */
const fairPlay = ['Log every session yourself.', 'Only what you log during the challenge counts.'];

/**
 * The draft is spread last, so what it sets wins over the defaults. A key that is present but
 * undefined wins too, and would remove the default. The empty lists are created on each call, so
 * no two challenges share participants or comments through them. The habit challenge, for
 * instance, sets only a goal of 12 and gets its type and the measure 'workouts' from here, which
 * makes it twelve workouts.
 */
export const newChallenge = (draft: Draft): Challenge => ({
  type: 'challenge',
  rules: fairPlay,
  measure: 'workouts',
  asksFor: [],
  suggested: [],
  participants: [],
  comments: [],
  teams: [],
  sections: [],
  ...draft,
});

/**
 * Makes new participant objects on each call, so that the same user can be in several challenges
 * with separate progress.
 */
const lively = (...userIds: number[]): Participant[] => userIds.map((userId) => ({ userId, isLively: true }));

/** With more than three rules, the third stands above the choice of activities. */
const choiceRules = [...fairPlay, 'Choose the activities that you want to count.', 'Be kind: every step is a step.'];

/**
 * Takes title, description and picture in that order from the feed's own data, so a card and the
 * challenge it leads to keep the same words. The picture becomes the badge.
 */
function feedChallenge([title, description, picture]: readonly [string, string, string]) {
  return { title, description, badge: picture };
}

/** What the demo member's friends do, and can be joined. */
const openChallenges = (db: Db): Draft[] => [
  {
    id: ids.distance,
    ...feedChallenge(feedChallenges.goal),
    type: 'goal',
    start: day(db, -18),
    end: day(db, 12),
    measure: 'distance',
    goal: 100,
    rules: choiceRules,
    asksFor: ['activities'],
    suggested: ['Running', 'Walking', 'Hiking'],
    participants: lively(7, 8, 3, 12, ...crowdIds.slice(0, 20)),
  },
  {
    id: ids.pullUp,
    ...feedChallenge(feedChallenges.textgoal),
    type: 'textgoal',
    start: day(db, -20),
    end: day(db, 40),
    rules: ['Chin over the bar, arms straight at the bottom.'],
    asksFor: ['start_date'],
    participants: [{ userId: 5, achievedOn: day(db, -3) }, { userId: 9 }, { userId: 10 }],
  },
  {
    id: ids.habit,
    ...feedChallenge(feedChallenges.challenge),
    header: photoOf('twelve-workouts'),
    start: day(db, -9),
    end: day(db, 18),
    goal: 12,
    rules: [...fairPlay, 'A workout lasts at least twenty minutes.'],
    groupId: demoSocialIds.habit,
    // Few days are left to catch up with the first of them.
    participants: [3, 4, 7].map((userId) => ({ userId })),
  },
  {
    id: ids.outdoors,
    ...feedChallenge(feedChallenges.outdoors),
    header: photoOf('fresh-air', 'outdoors'),
    start: day(db, -4),
    end: day(db, 24),
    measure: 'minutes',
    rules: choiceRules,
    asksFor: ['start_date', 'activities'],
    suggested: ['Running', 'Cycling'],
    participants: lively(10, 11, 4),
  },
];

/** Where the demo member takes part: one for each way that a challenge can stand. */
const ownChallenges = (db: Db): Draft[] => [
  {
    id: ids.daily,
    title: 'A little every day',
    description: 'Ten minutes or two hours: what counts is that you do not break the chain.',
    badge: badge('flame'),
    header: photoOf('every-day', 'outdoors'),
    start: day(db, -45),
    end: day(db, 320),
    isOngoing: true,
    measure: 'minutes',
    rules: choiceRules,
    asksFor: ['activities'],
    participants: [
      {
        userId: DEMO_ID,
        activities: ['Running', 'Strength training', 'Yoga'].flatMap((name) => activityNamed(name).id ?? []),
      },
      ...lively(3, 5, 6, 8, 9),
    ],
    comments: [
      { id: 661, userId: 5, comment: 'Day one. Who is in?', date: `${day(db, -45)} 07:12:00` },
      { id: 662, userId: 8, comment: 'In! Stairs count, right?', date: `${day(db, -45)} 08:40:00` },
      { id: 663, userId: DEMO_ID, comment: 'If they make you breathe, they count.', date: `${day(db, -44)} 19:05:00` },
      { id: 664, userId: 3, comment: 'Six weeks without a gap. Proud of us.', date: `${day(db, -2)} 20:31:00` },
    ],
  },
  {
    id: ids.swim,
    type: 'textgoal',
    title: 'One kilometre without a break',
    description: 'Forty lengths, any stroke. Take it slowly, and do not hold on to the wall.',
    badge: badge('heart'),
    start: day(db, -12),
    end: day(db, 30),
    rules: ['Turning at the wall is fine, resting there is not.'],
    participants: [{ userId: DEMO_ID }, { userId: 7, achievedOn: day(db, -1) }, { userId: 11 }],
  },
  {
    id: ids.tenK,
    title: 'Ten weeks to ten kilometres',
    description: 'Three runs a week, and a race together at the end.',
    badge: badge('star'),
    header: photoOf('ten-kilometres'),
    start: day(db, 5),
    end: day(db, 74),
    measure: 'distance',
    rules: fairPlay,
    participants: [{ userId: DEMO_ID }, ...lively(3, 4)],
  },
  {
    id: ids.ended,
    title: 'Thirty days of moving',
    description: 'A month of minutes, together with friends.',
    badge: badge('heart'),
    start: day(db, -85),
    end: day(db, -56),
    measure: 'minutes',
    rules: fairPlay,
    participants: [{ userId: DEMO_ID }, ...lively(4, 6, 9, 10)],
  },
  {
    id: ids.achieved,
    type: 'textgoal',
    title: 'Hold a handstand',
    description: 'Five seconds, away from the wall.',
    badge: badge('dumbbell'),
    start: day(db, -70),
    end: day(db, 20),
    participants: [{ userId: DEMO_ID, achievedOn: day(db, -21) }, { userId: 9 }],
  },
  {
    id: ids.completed,
    type: 'goal',
    title: 'Eight workouts in four weeks',
    description: 'Two a week, and a habit is born.',
    badge: badge('star'),
    start: day(db, -50),
    end: day(db, -23),
    goal: 8,
    participants: [{ userId: DEMO_ID }, ...lively(3, 7)],
  },
  {
    id: ids.failed,
    type: 'goal',
    title: '500 km in a month',
    description: 'Run, ride or ski. It sounded like a good idea at the time.',
    badge: badge('mountain'),
    start: day(db, -55),
    end: day(db, -26),
    measure: 'distance',
    goal: 500,
    participants: [{ userId: DEMO_ID }, { userId: 7, isLively: true }],
  },
];

/**
 * Teams take these from the start and begin again after the eighth. Divisions start at the fourth
 * and do not wrap, so a sixth division would have no colour, which the type allows.
 */
const colors = ['#B4472E', '#1F6F8B', '#6B4FA0', '#2E7D4F', '#A23B72', '#8A5A00', '#35589A', '#7A3E3E'];

/** Teams by their divisions, with everybody spread over them in turn. The demo member is in the first. */
function teamsFor(id: number, divisions: Record<string, string[]>, people: Participant[]) {
  // Section ids are the challenge id with one more digit: 651 gives 6510, 6511 and 6512. That
  // leaves room for ten divisions, as an eleventh would get 6520, the first id of challenge 652.
  const sections = Object.keys(divisions).map((name, index) => ({
    id: id * 10 + index,
    name,
    color: colors[index + 3],
  }));
  // The division index here has to match the one used for the sections above. It does, because
  // Object.keys and Object.values list in the same order. The second map counts teams across all
  // divisions, so ids run on without a gap: the first of 'Old town' is 65104, after the four of
  // Harbour. A challenge has room for a hundred teams before its ids meet those of the next.
  const teams = Object.values(divisions)
    .flatMap((names, index) => names.map((name) => ({ name, sectionId: id * 10 + index })))
    .map((team, index) => ({ ...team, id: id * 100 + index, color: colors[index % colors.length] ?? '' }));
  // Deals people out like cards: with eleven teams, persons 0, 11 and 22 share the first one. This
  // is why the demo member has to stand first in the list of people. Team sizes differ by one at
  // most.
  const participants = people.map((person, index) => ({ ...person, teamId: teams[index % teams.length]?.id }));
  // The keys are named as in Challenge, so the result can be spread straight into a draft.
  return { sections, teams, participants };
}

/**
 * Being constant keeps the type a literal, which Draft needs, but also makes the rules read-only.
 * Each challenge therefore spreads them into an array of its own.
 */
const atWork = {
  type: 'company_challenge',
  rules: [
    'Everyone has the same goal, and a new week begins every Monday.',
    'Each weekly goal that you reach gives your team a star.',
    'Anything that you log counts.',
  ],
} as const;

/**
 * Every challenge here starts on a Monday and ends on a Sunday, because goals are counted by the
 * week.
 */
function companyChallenges(db: Db): Draft[] {
  // Monday of the current week, whichever weekday the sandbox is seeded on.
  const monday = firstDayOf.week(day(db));
  // Counts in whole weeks from this Monday, with an end day that still belongs to the challenge;
  // hence the minus one. weeks(-4, 8) starts 28 days before this Monday and ends 27 days after it,
  // on a Sunday.
  const weeks = (from: number, count: number) => ({
    start: shifted(monday, 7 * from),
    end: shifted(monday, 7 * (from + count) - 1),
  });
  // The week offsets decide the phase: the first two are running, the third starts in two weeks,
  // and the last ended before this week. The demo member is put into the first and the last only,
  // which leaves the other two to be entered with a team.
  return [
    {
      ...atWork,
      id: ids.journey,
      title: 'Across Europe',
      description: 'From Stockholm to Barcelona, on the weekly goals of the whole company.',
      badge: badge('mountain'),
      header: photoOf('across-europe', 'outdoors'),
      ...weeks(-4, 8),
      rules: [...atWork.rules],
      measure: 'minutes',
      goal: 240,
      isJourney: true,
      groupId: demoSocialIds.city,
      programId: demoProgramIds.challenge,
      ...teamsFor(
        ids.journey,
        {
          Harbour: ['Night Shift', 'Tugboats', 'Lighthouse', 'Dry Dock'],
          'Old town': ['Cobblestones', 'Bell Tower', 'Market Square', 'Clockmakers'],
          Hillside: ['Switchbacks', 'Tree Line', 'Summit Club'],
        },
        [{ userId: DEMO_ID }, ...lively(3, 4, 5, 6, 7, 8, 9, 10, 12, 13, ...crowdIds.slice(0, 116))],
      ),
      comments: [
        { id: 671, userId: 6, comment: 'Paris by Friday?', date: `${day(db, -1)} 12:10:00` },
        { id: 672, userId: 3, comment: 'Only if the Tugboats wake up.', date: `${day(db, -1)} 12:14:00` },
      ],
    },
    {
      ...atWork,
      id: ids.spring,
      title: 'Step into spring',
      description: 'Six weeks of steps, from the first buds to the first swim.',
      badge: badge('heart'),
      header: photoOf('step-into-spring', 'outdoors'),
      ...weeks(-2, 6),
      rules: [...atWork.rules],
      measure: 'steps',
      goal: 50_000,
      groupId: demoSocialIds.spring,
      ...teamsFor(
        ids.spring,
        { Mornings: ['Early Birds', 'First Coffee', 'Sunrise Crew'], Evenings: ['Night Owls', 'Last Train'] },
        lively(4, 6, 9, 11, 14, ...crowdIds.slice(120, 165)),
      ),
    },
    {
      ...atWork,
      id: ids.relay,
      title: 'Midsummer relay',
      description: 'Four weeks, five teams and one baton.',
      badge: badge('star'),
      header: photoOf('relay', 'outdoors'),
      ...weeks(2, 4),
      rules: [...atWork.rules],
      measure: 'minutes',
      goal: 150,
      ...teamsFor(ids.relay, { Everyone: ['Team Baton', 'Team Whistle'] }, lively(4, 6, ...crowdIds.slice(60, 80))),
    },
    {
      ...atWork,
      id: ids.winter,
      title: 'Warm in any weather',
      description: 'Grey weeks are easier together.',
      badge: badge('flame'),
      ...weeks(-16, 6),
      rules: [...atWork.rules],
      measure: 'minutes',
      goal: 150,
      ...teamsFor(ids.winter, { Everyone: ['Woolly Socks', 'Ice Breakers'] }, [
        { userId: DEMO_ID },
        ...lively(3, 5, 8, ...crowdIds.slice(80, 100)),
      ]),
    },
  ];
}

/**
 * Everything passes through newChallenge, so that code reading db.challenges can count on the
 * lists being there, even when they are empty.
 */
export const seedChallenges = (db: Db): Challenge[] =>
  [...openChallenges(db), ...ownChallenges(db), ...companyChallenges(db)].map(newChallenge);
