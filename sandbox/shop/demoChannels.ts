import type { ProductKind } from '@/api/shop/records';
import type { Scene } from '../media/scenes/scenes';
import { eatToTrain, matBreath, quietMind } from './channels/calm';
import { runFurther, skiFit, springReset, trailMates, twentyMinutes } from './channels/cardio';
import { coreMatters, padelLab, sixtyPlus, strongMothers } from './channels/core';
import { deskToDeadlift, harbourStudio, kettleClub, theIronRoom } from './channels/strength';

type Extras = {
  /** For a workout. */
  minutes?: number;
  weeks?: number;
  /** 1 is light. */
  level?: 1 | 2 | 3;
  needs?: readonly (keyof typeof equipment)[];
  /** In kronor; without one it is free. */
  price?: number;
  /** For a bootcamp: the days from today on which it starts and ends. */
  days?: readonly [start: number, end: number];
  isNew?: true;
};

export type ProductLine = readonly [kind: ProductKind, name: string, slogan: string, scene: Scene, extras: Extras];

export interface Channel {
  name: string;
  tagline: string;
  about: string;
  coach: readonly [firstname: string, lastname: string, gender: 'female' | 'male', presentation: string];
  topic: keyof typeof topics;
  /** What the picture of its page shows. */
  scene: Scene;
  colors: readonly [top: string, bottom: string];
  products: readonly ProductLine[];
}

/** What shops sort by, with the tags that their products carry: a kind of training, a target, and where it can be done. */
export const topics = {
  Strength: [6, 716, 402],
  'Cardio & intervals': [7, 736, 710, 401, 400],
  'Yoga & mobility': [729, 816, 400],
  'Core & balance': [817, 2, 400, 402],
  'Food & recovery': [816, 710, 400],
} as const;

export const tagNames: Partial<Record<number, string>> = {
  2: 'Get stronger',
  6: 'Strength',
  7: 'Cardio',
  400: 'Home',
  401: 'Outside',
  402: 'The gym',
  710: 'Get in shape',
  716: 'Build muscles',
  729: 'Yoga',
  736: 'HIIT',
  816: 'Flexibility',
  817: 'Core',
};

export const equipment = {
  'a barbell': 31,
  dumbbells: 32,
  'a kettlebell': 33,
  'a mat': 34,
  'a resistance band': 35,
  'running shoes': 36,
  'a racket': 37,
} as const;

/** In the order of their ids, which are counted from 1. */
export const channels: readonly Channel[] = [
  harbourStudio,
  springReset,
  theIronRoom,
  runFurther,
  matBreath,
  twentyMinutes,
  padelLab,
  strongMothers,
  deskToDeadlift,
  kettleClub,
  eatToTrain,
  trailMates,
  coreMatters,
  sixtyPlus,
  skiFit,
  quietMind,
];
