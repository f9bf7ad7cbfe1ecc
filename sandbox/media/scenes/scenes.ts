/*
 * Turns a scene name and a seed into a complete SVG document. Names are either whole scenes,
 * looked up in one table merged from the scene modules, or staged ones, handed to staged. A few
 * table entries choose among other drawings and pass the same random source on.
 */
import { seededRandom } from '../../core/db';
import { inHalls } from './halls';
import { lifting } from './lifting';
import { outdoors } from './outdoors';
import { onPaths } from './paths';
import { rooms } from './rooms';
import { type Draw, pick } from './stage';
import { isStaged, type Staged, staged } from './staged';
import { things } from './things';

const { hills, lake, forest, park } = outdoors;
const lifts = ['hinge', 'row', 'lunge', 'frontsquat'] as const;

const scenes = {
  ...outdoors,
  ...rooms,
  ...things,
  ...lifting,
  ...inHalls,
  ...onPaths,
  outdoors: (random) => pick<Draw>(random, [hills, lake, forest, park])(random),
  // Replaces the gym spread in from rooms, because later keys win. All three staged names are
  // built before the outer pick, so each call picks three lifts even if rooms.gym is chosen.
  gym: (random) =>
    pick(random, [
      rooms.gym,
      ...(['loft', 'club', 'garage'] as const).map((place) => staged(`${place}-${pick(random, lifts)}`)),
    ])(random),
  class: (random) =>
    pick(random, [
      rooms.hall,
      staged('studio-squat'),
      staged('club-lunge'),
      staged('studio-birddog'),
      staged('mirrors-squat'),
    ])(random),
  yoga: (random) =>
    pick(random, [
      rooms.hall,
      staged('studio-warrior'),
      staged('loft-warrior'),
      staged('studio-birddog'),
      staged('chalet-bridge'),
    ])(random),
} satisfies Record<string, Draw>;

type Whole = keyof typeof scenes;
export type Scene = Whole | Staged;

const isWhole = (name: string): name is Whole => Object.hasOwn(scenes, name);

export const isScene = (name: string): name is Scene => isWhole(name) || isStaged(name);

/** Always the same for the same seed. Every other whole scene is seen from the other side. */
export function drawScene(scene: Scene, seed: string): string {
  const random = seededRandom(seed);
  // The mirror maps x to 1200 - x, so 100 becomes 1100. For staged scenes the check stops before
  // random() is called, leaving the first number to the drawing.
  const turn = isWhole(scene) && random() < 0.5 ? ' transform="matrix(-1 0 0 1 1200 0)"' : '';
  const draw = isWhole(scene) ? scenes[scene] : staged(scene);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="800" viewBox="0 0 1200 800"><g${turn}>${draw(random)}</g></svg>`;
}
