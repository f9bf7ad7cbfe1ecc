import { ownValue } from '@/lib/records';
import { listOf, maybe, number, readShape, type Shape } from '../shape';
import type { LiveMission } from './live';
import type { AchievementTier, Reward } from './records';

/** What the platform's older socket tells, by the name of the event. */
interface OlderEvents {
  level: { levelUp?: boolean; level?: number; xpGain?: number; rewards: Reward[] };
  'character-stepProgressed': { update: { pointChange: number } };
  /** The member has reached the next level. */
  'character-stepChanged': { update: { rewardsForStepChange: Reward[] } };
  /** Tiers count from 1. */
  'achievement-tierCompleted': {
    update: { tierCompleted?: number; rewardsForCompletion: Reward[] };
    newState: { tiers: (AchievementTier | undefined)[] };
  };
  notification: { module: string; rewards: Reward[] };
  mission: { completed?: boolean; reward?: number };
  'mission-missionCompleted': {
    newState: { currentMission: LiveMission };
    /** What has completed it. A first one of the type "opt_in" is the joining. */
    sourceEvents: { eventType?: string }[];
  };
}

type Name = keyof OlderEvents;

export type OlderEvent = { [Each in Name]: { name: Each; data: OlderEvents[Each] } }[Name];

const rewards = maybe(listOf({ currency: 'text', amount: number }), []);

const shapes: { [Each in Name]: Shape<OlderEvents[Each]> } = {
  level: { level: maybe(number), xpGain: maybe(number), rewards },
  'character-stepProgressed': { update: { pointChange: number } },
  'character-stepChanged': { update: maybe({ rewardsForStepChange: rewards }, { rewardsForStepChange: [] }) },
  'achievement-tierCompleted': {
    update: maybe({ tierCompleted: maybe(number), rewardsForCompletion: rewards }, { rewardsForCompletion: [] }),
    newState: maybe({ tiers: listOf(maybe({ title: 'text' })) }, { tiers: [] }),
  },
  notification: { module: 'text', rewards },
  mission: { reward: maybe(number) },
  'mission-missionCompleted': {
    newState: { currentMission: { title: 'text' } },
    sourceEvents: maybe(listOf('record'), []),
  },
};

/** Nothing for an event of another name, or one that lacks what it should tell. */
export function readOlderEvent(name: string, sent: unknown): OlderEvent | undefined {
  const shape = ownValue<Shape>(shapes, name);
  const data = shape && readShape(sent, shape);
  return data ? ({ name, data } as OlderEvent) : undefined;
}
