import { seededRandom } from '../../core/db';
import { outdoors } from './outdoors';
import { rooms } from './rooms';
import { type Draw, pick } from './stage';
import { things } from './things';

const { hills, lake, forest, park } = outdoors;
const { gym, weights } = rooms;

const scenes = {
  ...outdoors,
  ...rooms,
  ...things,
  outdoors: (random) => pick<Draw>(random, [hills, lake, forest, park])(random),
  gym: (random) => pick<Draw>(random, [gym, gym, weights])(random),
} satisfies Record<string, Draw>;

export type Scene = keyof typeof scenes;

export const isScene = (name: string): name is Scene => Object.hasOwn(scenes, name);

/** Always the same for the same seed, and every other one from the other side. */
export function drawScene(scene: Scene, seed: string): string {
  const random = seededRandom(seed);
  const turn = random() < 0.5 ? ' transform="matrix(-1 0 0 1 1200 0)"' : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="800" viewBox="0 0 1200 800"><g${turn}>${scenes[scene](random)}</g></svg>`;
}
