import { cuts as portraitCuts } from './drawings';

/** Drawn on a head that faces right, with its middle at zero. */
const cuts = {
  short: 'M12-8C13-23-15-26-17-7-18 2-15 8-11 9L-7-1Q4-2 12-8z',
  bun: 'M12-8C13-23-15-26-17-7-18 2-14 9-10 8L-7-1Q4-2 12-8zM-13-15a8 8 0 1 0-13-6 8 8 0 0 0 13 6z',
  tail: 'M12-8C13-23-15-26-17-7-18 2-14 9-10 8L-7-1Q4-2 12-8zM-14-12C-34-14-26 14-38 24-20 26-12 10-12-2z',
  bob: 'M12-8C14-25-18-27-19-5-19 6-22 14-18 20-10 22-4 16-5 4L-4-2Q6-3 12-8z',
  curls: 'M13-8a8 8 0 0 0-7-14 10 10 0 0 0-17-1 9 9 0 0 0-9 12 9 9 0 0 0 3 15 8 8 0 0 0 9 5L-7-1Q4-2 13-8z',
  beard: 'M12 7C13 16 7 21 0 20-8 19-11 12-12 2H-8C-6 9 3 11 12 7zM12-8C13-23-15-26-17-7-18 2-15 8-11 9L-7-1Q4-2 12-8z',
  scarf: 'M13-9C11-26-19-26-19-3-19 12-21 24-10 27Q4 28 4 17C-3 11-3-3 13-9z',
} as const;

const { female, male } = portraitCuts;

/** The same hair from the front: behind the head, and before it. */
const fronts: Record<keyof typeof cuts, readonly [string, string]> = {
  short: male[0],
  bun: female[2],
  tail: ['M128 54C170 40 158 100 172 130 140 134 126 100 128 54z', female[0][1]],
  bob: female[0],
  curls: male[2],
  beard: male[1],
  scarf: [
    'M55 92a45 50 0 0 1 90 0q2 50 24 66-69 24-138 0 22-16 24-66z',
    'M57 92a43 50 0 0 1 86 0q2 32-10 52-33 16-66 0-12-20-10-52zM71 95a29 37 0 0 0 58 0 29 37 0 0 0-58 0z',
  ],
};

export interface Look {
  skin: string;
  hair: string;
  cut: string;
  front: readonly [behind: string, before: string];
  top: string;
  legs: string;
  /** Bare from the knees down. */
  shorts?: boolean;
  /** Down to the wrists. */
  sleeves?: boolean;
  /** How broad they are; 1 unless given. */
  build?: number;
}

const look = (
  skin: string,
  hair: string,
  cut: keyof typeof cuts,
  top: string,
  legs: string,
  shorts = false,
  build = 1,
): Look => ({
  ...{ skin, hair, top, legs, shorts, build },
  cut: cuts[cut],
  front: fronts[cut],
});

const WHITE = '#eef0ea';

/** Members of the demo's gyms. */
export const looks = [
  look('#e3a77c', '#3a2418', 'bun', '#e8553f', '#2b3556'),
  look('#8a5636', '#1d1512', 'curls', '#f2b544', '#23404f', false, 1.25),
  look('#f0c3a0', '#b8652f', 'beard', '#2f7f86', '#27304a', true),
  look('#c98a5c', '#2f5f73', 'scarf', '#3f7f93', '#233248'),
  look('#efc2a2', '#d9d6d0', 'short', '#4a6fa5', '#2c3550', true, 1.2),
  look('#6f4429', '#17110f', 'short', WHITE, '#c4503a', true),
  look('#f2cbab', '#d8a548', 'tail', '#3d8c74', '#2a2f4c'),
  look('#d9a074', '#1f1a1c', 'bob', '#d8688a', '#30365a'),
] as const;

/** The same member, in a shirt that shows before a white wall. */
export const colored = (look: Look): Look => (look.top === WHITE ? { ...look, top: '#7f6fc8' } : look);

/** The same member, dressed for the snow. */
export const warm = (look: Look): Look => ({ ...look, shorts: false, sleeves: true });
