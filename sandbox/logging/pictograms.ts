/**
 * Holds the line drawings of the icons as SVG path data, and derives from their order the numbers
 * by which icons are known. Circles are built from two half arcs, since a single arc that ends
 * where it starts draws nothing: centre 12, 12 with radius 9 starts at 3, 12, goes 18 to the right
 * and 18 back. The table of strokes is the one source; the names, their type and the ids all come
 * from it.
 */
const ring = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`;
/**
 * The pen is left at the left edge of the circle, so what follows has to begin with its own M, or
 * a line would run from there.
 */
const head = (x: number, y: number) => ring(x, y, 1.3);

/** Strokes on a grid of 24 by 24. An icon's id is its place here, counted from 1. */
const strokes = {
  run: `${head(15.5, 4)}M6.5 10l3.5-2.5 3.5 1 2 3 3.5 1M13.5 8.5l-3 5.5 4 2.5-1 5M10.5 14l-2 3.5H4`,
  walk: `${head(13, 3.5)}M8 12.5v-3l4-2 2 3.5 3.5 1.5M12 7.5l-1 6.5 3.5 3 .5 4.5M11 14l-1 4-2.5 3.5`,
  bike: `${head(15, 4.5)}${ring(5.5, 17, 3.5)}${ring(18.5, 17, 3.5)}M12 18v-4l-3-2.5 4-3.5 2 3h3`,
  // The fourth, since the app shows the picture of icon 4 for every booked class.
  yoga: `${head(12, 4)}M12 8v8M3.5 14l4-1.5L9.5 8h5l2 4.5 4 1.5M12 16l-7 2.5L16 21M12 16l7 2.5L8 21`,
  dumbbell: 'M8 12h8M5 7h3v10H5zM16 7h3v10h-3zM2 10v4M22 10v4',
  kettlebell: 'M8.5 10L7 5.5Q7 3 9.5 3h5Q17 3 17 5.5L15.5 10M8.5 21a6.5 6.5 0 1 1 7 0z',
  pulse: 'M12 20.5C6 16 3 12.5 3 9a4.7 4.7 0 0 1 9-2 4.7 4.7 0 0 1 9 2c0 3.5-3 7-9 11.5M6.5 12h3l1.5-2 2 4.5 1.5-2.5h3',
  swim: `${head(17.5, 10)}M3 18q2.25-2 4.5 0t4.5 0 4.5 0 4.5 0M5 14l7-3.5-2.5-3L14 5M12 10.5l2.5 3.5`,
  dance: `${head(12, 4)}M5 4l3 4.5h8l3 3.5M12 8.5l-.5 5.5-2 7.5M11.5 14l5 1.5-1 5`,
  racket: `${ring(14, 9, 6)}${head(19, 19.5)}M9.7 13.3L3 20M12 7h.1M16 7h.1M12 11h.1M16 11h.1`,
  football: `${ring(12, 12, 9)}M12 8l3.8 2.8-1.4 4.4H9.6l-1.4-4.4zM12 8V3M15.8 10.8l4.7-1.6M14.4 15.2l2.9 4M9.6 15.2l-2.9 4M8.2 10.8L3.5 9.2`,
  ball: `${ring(12, 12, 9)}M3 12h18M12 3v18M5.6 5.6q5 6.4 0 12.8M18.4 5.6q-5 6.4 0 12.8`,
  stick: `${ring(18.5, 18.5, 2)}M18 3L10.5 17.5H4V21h7.5L20 4`,
  golf: 'M11 18V3l7 3.5-7 3.5M7 16c-7 2-2 5 5 5s11-3 4-5',
  mountain: `${ring(18, 5.5, 1.8)}M2 20L9 7l4.5 8.5L16 12l6 8z`,
  snow: 'M12 2.5v19M3.8 7.2l16.4 9.6M3.8 16.8l16.4-9.6M9.5 4L12 6.5 14.5 4M9.5 20l2.5-2.5 2.5 2.5',
  row: `${head(9, 5.5)}M2 16h20l-3 4H5zM8 9l2 7M8 9l6 2M17 7L9 22`,
  glove: 'M8 17C5 14 5 3 12 3s7 6 6 10l-2 4zM8 17v4h8v-4M6.5 10c3-1 5 0 5 3',
  timer: `${ring(12, 13.5, 7.5)}M12 13.5l3-3M9.5 2.5h5M12 2.5V6`,
  stairs: 'M3 20h5v-5h5v-5h5V5h3',
  scale: 'M6 4h12q2 0 2 2v12q0 2-2 2H6q-2 0-2-2V6q0-2 2-2M8 9q4-3.5 8 0M12 12l1-3',
  face: `${ring(12, 12, 9)}M8.5 14.5q3.5 3.5 7 0M9 9.5v.5M15 9.5v.5`,
  cross: 'M9 3h6v6h6v6h-6v6H9v-6H3V9h6z',
  tape: 'M2.5 8h19v8h-19zM7 8v4M12 8v3M17 8v4',
  checklist: 'M8 5H5v16h14V5h-3M8 3h8v4H8zM9 14l2 2 4-4',
  camera: `${ring(12, 13, 3.2)}M3 7h4l2-3h6l2 3h4v13H3z`,
  book: 'M12 7q-3-3-9-2.5v14q6-.5 9 2 3-2.5 9-2v-14Q15 4 12 7v13.5',
};

/**
 * Taken from the table's keys, so a misspelt name fails to compile.
 */
export type Pictogram = keyof typeof strokes;

/**
 * Object.keys gives names like these in the order in which they are written, and the ids depend on
 * that.
 */
export const pictograms = Object.keys(strokes) as Pictogram[];

/**
 * "run" is 1, "yoga" 4 and "stairs" 20. Moving a drawing changes its id and that of its
 * neighbours.
 */
export const iconId = (name: Pictogram): number => pictograms.indexOf(name) + 1;

/**
 * The width is in units of the grid, which is shown four times enlarged: 1.8 comes out as 7.2
 * pixels, and 1.2 as 4.8.
 */
export const drawPictogram = (name: Pictogram, width = 1.8): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 24 24"><path d="${strokes[name]}" fill="none" stroke="#1c2430" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/></svg>`;

/**
 * Only forms the address; whether the id has a picture is settled when it is requested.
 */
export const heroPicture = (id: number) => `/media/images/hero/icons/${id}.jpg`;
